namespace Fairground.Fusemark;

static class FusemarkScene
{
    [Template("Scenes/Fusemark")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfileFusemark() },
        new SceneObject("UI") { new Canvas(), new UIMain() },
        new SceneObject("Camera") { new Camera() },
    };
}
