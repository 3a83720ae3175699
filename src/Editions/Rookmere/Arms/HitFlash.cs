/*
 * Swaps the materials of the mesh drawers below its object for one shared white one and gives them
 * back after 0.09 seconds. Begin fills `parts` and OnUpdate empties it, so a list with entries
 * means that a flash is running.
 */
namespace Fairground.Rookmere;

/// <summary>Turns somebody white for a moment when he is hit.</summary>
public sealed class HitFlash : Component
{
    const float Length = 0.09f;

    static readonly Material white = new() { Look = new Look("white", "color.rgb = mix(color.rgb, vec3(1), 0.8); glow = 1;") };

    readonly List<(MeshDrawer Part, Material Usual)> parts = [];
    float left;

    /// <summary>Another hit prolongs the first.</summary>
    public void Begin()
    {
        left = Length;
        // Collecting again during a flash would store white as the usual material, and the body
        // would stay white.
        if (parts.Count > 0)
            return;
        foreach (var part in Object.GetAllBelow<MeshDrawer>())
        {
            parts.Add((part, part.Material));
            part.Material = white;
        }
    }

    protected override void OnUpdate()
    {
        if (parts.Count == 0 || (left -= Time.Delta) > 0)
            return;
        foreach (var (part, usual) in parts)
            part.Material = usual;
        parts.Clear();
    }
}
