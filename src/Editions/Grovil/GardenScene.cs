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

    /// <summary>Somebody has to notice when a bonus is over. He comes with the windows, for before there is no bonus to watch.</summary>
    [Template("UI/Parts/Base/Weather")]
    static SceneObject Weather() => [Ends(Records.Sun), Ends(Records.Rain), Ends(Records.Rainbow)];

    static TimeBonusChecker Ends(string bonus) => new() { TimeBonusId = bonus, EffectId = -1 };
}
