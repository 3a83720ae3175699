/*
 * Lays out the whole scene as one tree: profile, UI, game controller with light, the level with
 * home and player, and the camera. The effects have a canvas of their own that lets the pointer
 * through, so that they don't block the menu.
 */
namespace Fairground.Valdren;

/// <summary>The whole game: one scene, in which stages come and go beside the tower.</summary>
static class ValdrenScene
{
    [Template("Scenes/Valdren")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfileValdren() },
        new SceneObject("UI")
        {
            new Canvas(), new UIMain(),
            new SceneObject("Effects")
            {
                new Canvas { Order = 50 }, new CanvasGroup { LetsPointerThrough = true }, MenuEffects.All,
            }.Filling(),
        },
        new SceneObject("Game") { new GameControllerValdren(), Theme.Light },
        new SceneObject("Level") { new PlayEffects(), new Ambience(), new LevelValdren(), Home.Make(), PlayerValdren.Make() },
        new SceneObject("Camera") { new CameraValdren(), new Camera() },
    };
}
