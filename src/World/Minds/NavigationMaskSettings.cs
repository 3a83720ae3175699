namespace Fairground.World;

/// <summary>The kinds of ground that a team can walk on. No game uses it yet.</summary>
public sealed class NavigationMaskSettings
{
    public string Name { get; set; } = "";

    public int Team { get; set; }

    public LayerMask Mask { get; set; } = Layers.Ground;
}
