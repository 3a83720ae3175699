using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The name of a town, over the model that the menu shows of it.</summary>
public sealed class TownSign : UIBase
{
    /// <summary>From the middle of the town to its northern coast, as a part of its size.</summary>
    const float North = 0.64f;

    public GameConfig? GameConfig { get; set; }

    public int Number { get; set; }

    public Label Label { get; set; } = null!;

    // One can't play everywhere yet.
    protected override void OnEnable()
    {
        if (GameConfig?.TownAt(Number) is not { } town)
            return;
        Label.ShowKey(town.TownName);
        Label.Tint = town.IsOpen ? Color.White : Color.Hex(0xB9C4DE);
    }

    protected override void OnLateUpdate()
    {
        if (MainCamera is not TopDownCamera { MenuCamera: { } eye })
            return;
        foreach (var town in TownComponent.Items)
        {
            if (town.Number != Number)
                continue;
            var coast = new Vector3(0, 0, North * (town.Object.Get<BoxCollider>()?.Size.Z ?? 0));
            var seen = eye.ToViewport(town.Transform.ToWorld(coast));
            Rect.AnchoredPosition = new Vector2(seen.X, seen.Y) * (Object.Parent?.Rect?.Size ?? Vector2.Zero);
        }
    }
}
