namespace Fairground.Valdren;

static class ValdrenScene
{
    [Template("Scenes/Valdren")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfileValdren() },
        new SceneObject("UI") { new Canvas(), new UIMain() },
        new SceneObject("Camera") { new Camera() },
    };
}
