/*
 * Builds the scene from four objects: the profile's data, the canvas with the main interface, a
 * checker for each of three weather bonuses, and the camera.
 */
namespace Fairground.Grovil;

/// <summary>The whole game is interface: one scene.</summary>
static class GrovilScene
{
    [Template("Scenes/Grovil")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfileGrovil() },
        new SceneObject("UI") { new Canvas(), new UIMain() },
        new SceneObject("Weather") { Ends(Records.Sun), Ends(Records.Rain), Ends(Records.Rainbow) },
        new SceneObject("Camera") { new Camera() },
    };

    static TimeBonusChecker Ends(string bonus) => new() { TimeBonusId = bonus, EffectId = -1 };
}
