/*
 * Holds one mesh for each tool and wraps it in a new scene object on request. FarmFigure hangs
 * that object on the right hand, so the meshes reach down from the grip along negative Y.
 */
namespace Fairground.Noxhall;

/// <summary>What people hold. It hangs from the hand, so that a raised arm points it forward.</summary>
static class Tools
{
    /// <summary>
    /// These have to stand above the meshes, which read them while the static fields are set in
    /// written order.
    /// </summary>
    static readonly Color steel = Color.Hex(0xC8D4E8), grip = Color.Hex(0x7A4A30), blood = Color.Hex(0x9A2A2A), iron = Color.Hex(0x7A8498);

    /// <summary>
    /// Built once and shared by whoever holds the tool. A new Tool value needs an entry here, or
    /// the lookup in Make throws.
    /// </summary>
    static readonly Dictionary<Tool, Mesh> meshes = new()
    {
        [Tool.Torch] = new MeshBuilder()
            .Cylinder(iron, 0.09f, 0.42f, new(0, -0.16f, 0.05f), 0.03f)
            .Cone(FarmColors.Brass, 0.15f, 0.09f, 0.16f, new(0, -0.42f, 0.05f), 0.02f)
            .Build(),
        [Tool.Cleaver] = new MeshBuilder()
            .Cylinder(grip, 0.08f, 0.5f, new(0, -0.1f, 0.05f), 0.03f)
            .Box(steel, new(0.08f, 0.95f, 0.62f), new(0, -0.78f, 0.22f), 0.03f)
            .Box(blood, new(0.09f, 0.3f, 0.3f), new(0, -1.05f, 0.38f), 0.08f)
            .Build(),
        [Tool.Hammer] = new MeshBuilder()
            .Cylinder(grip, 0.08f, 1.5f, new(0, -0.5f, 0.05f), 0.03f)
            .Box(iron, new(0.42f, 0.42f, 0.95f), new(0, -1.3f, 0.05f), 0.08f)
            .Build(),
        [Tool.Sickle] = new MeshBuilder()
            .Cylinder(grip, 0.07f, 1.5f, new(0, -0.4f, 0.05f), 0.03f)
            .Box(steel, new(0.07f, 0.2f, 0.8f), new(0, -1.15f, 0.4f), 0.03f, new(12, 0, 0))
            .Box(steel, new(0.06f, 0.16f, 0.6f), new(0, -1.03f, 0.96f), 0.03f, new(-50, 0, 0))
            .Build(),
    };

    public static SceneObject Make(Tool tool) => new("Tool") { meshes[tool] };
}
