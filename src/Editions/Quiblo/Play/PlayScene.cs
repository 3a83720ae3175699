/*
 * Declares two object trees under template paths: the scene, and the ball that
 * GameControllerQuiblo loads by its path and copies once for all levels.
 */
namespace Fairground.Quiblo;

/// <summary>The whole game: one scene, in which levels come and go.</summary>
static class PlayScene
{
    [Template("Scenes/Quiblo")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new Files(), new ReferencesContainerBase(), new ResourcesLoader(), new ProfileQuiblo() },
        new SceneObject("UI") { new Canvas(), new UIMain() },
        new SceneObject("Game")
        {
            new GameControllerQuiblo(),
            new SceneObject("Camera") { new CameraSystemQuiblo(), new BoardCamera(), new Camera() },
        },
    };

    [Template("Prefabs/Units/unit.logic")]
    static SceneObject Ball()
    {
        // Made first, because the ball's ModelRoot must be the transform of the very object added
        // beside it.
        var model = new SceneObject("Model");
        return new() { new UnitQuiblo { ModelRoot = model.Transform }, model };
    }
}
