namespace Fairground.Grovil;

/// <summary>The whole game is interface: one scene.</summary>
static class GardenScene
{
    [Template("Scenes/Grovil")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfileGrovil() },
        new SceneObject("UI") { new Canvas(), new UIMain() },
        new SceneObject("Camera") { new Camera() },
    };
}
