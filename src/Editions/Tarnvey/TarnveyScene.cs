namespace Fairground.Tarnvey;

/// <summary>
/// What stays from match to match: the player's things, the interface, the services and the town itself. The camp and what a round
/// needs are added to it, and taken away again.
/// </summary>
static class TarnveyScene
{
    [Template("Scenes/Tarnvey")]
    static SceneObject Scene()
    {
        var stand = CampLevel.UnitPoint();
        return new()
        {
            new SceneObject("Data") { new ProfileTarnvey(), new Profile { DataVersion = "1" } },
            new SceneObject("UI") { new Canvas(), new UIMain() },
            new SceneObject("Effects") { RangeEffects.Service },
            new SceneObject("Game") { new GameComponent() },
            MarksmanKeys.Controls(),
            new SceneObject("Views") { new CameraSwitcher() },
            CampServices.Make(),
            MatchServices.Make(stand),
            HudServices.Make(),
            Town.Make(),
            stand,
        };
    }
}
