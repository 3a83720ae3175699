/*
 * Fence posts with rails and pieces of jetty, each a mesh built once and shared by the objects
 * that the methods return.
 */
namespace Fairground.Noxhall;

/// <summary>What somebody has nailed together.</summary>
static class FarmWood
{
    /// <summary>
    /// The rails are as long as a square of the plan, so neighbours join along X.
    /// </summary>
    static readonly Mesh fence = new MeshBuilder()
        .Box(FarmColors.Wood, new(0.18f, 1.3f, 0.18f), new(0, 0.6f, 0), 0.05f)
        .Box(FarmColors.Wood.Lighter(0.1f), new(1.5f, 0.16f, 0.09f), new(0, 0.95f, 0.1f), 0.03f)
        .Box(FarmColors.Wood.Lighter(0.1f), new(1.5f, 0.16f, 0.09f), new(0, 0.5f, 0.1f), 0.03f).Build();

    /// <summary>
    /// Boards lie at slightly different heights, which gives their edges light and shadow.
    /// </summary>
    static readonly Mesh planks = new MeshBuilder()
        .Box(FarmColors.Wood.Lighter(0.12f), new(0.44f, 0.12f, 1.5f), new(-0.5f, 0.02f, 0), 0.03f)
        .Box(FarmColors.Wood, new(0.44f, 0.12f, 1.5f), new(0, 0.01f, 0), 0.03f)
        .Box(FarmColors.Wood.Lighter(0.06f), new(0.44f, 0.12f, 1.5f), new(0.5f, 0.03f, 0), 0.03f)
        .Cylinder(FarmColors.Bark, 0.12f, 1.2f, new(0, -0.3f, 0.7f))
        .Cylinder(FarmColors.Bark, 0.12f, 1.2f, new(0, -0.3f, -0.7f)).Build();

    public static SceneObject Fence() => new("Fence") { fence };

    public static SceneObject Planks() => new("Planks") { planks };
}
