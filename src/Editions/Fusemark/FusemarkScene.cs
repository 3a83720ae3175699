/*
 * Builds the scene from the profile, the interface with its effects canvas, and a camera.
 */
namespace Fairground.Fusemark;

/// <summary>The whole game is interface: one scene.</summary>
static class FusemarkScene
{
    /// <summary>
    /// Fusemark.FirstScene names this same path, so change both together.
    /// </summary>
    [Template("Scenes/Fusemark")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfileFusemark() },
        new SceneObject("UI")
        {
            new Canvas(),
            new UIMain(),
            new SceneObject("Effects") { new Canvas { Order = FieldOrder.Effects }, FieldEffects.All }.Filling(),
        },
        new SceneObject("Camera") { new Camera() },
    };
}
