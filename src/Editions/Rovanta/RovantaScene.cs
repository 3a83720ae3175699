namespace Fairground.Rovanta;

static class RovantaScene
{
    [Template("Scenes/Rovanta")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfileRovanta() },
        new SceneObject("UI") { new Canvas(), new UIMain() },
        new SceneObject("Camera") { new Camera() },
    };
}
