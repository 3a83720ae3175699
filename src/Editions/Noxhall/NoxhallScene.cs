namespace Fairground.Noxhall;

/// <summary>
/// What stays from match to match: the player's things, the interface and the systems. The lobby and the farm come and go.
/// </summary>
static class NoxhallScene
{
    [Template("Scenes/Noxhall")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new DontDestroyScript(), new ProfileNoxhall() },
        new SceneObject("UI") { new DontDestroyScript(), new Canvas(), Hub, Theme.Scheme },
        new SceneObject("Game")
        {
            new DontDestroyScript(), new GameComponent(), new SimpleScenesManager(), new Stats(), new TaskDispatcher(),
        },
        MatchSystems.All,
        ObjectiveSystems.All,
        new SceneObject("Actions") { new DontDestroyScript(), new ActionDispatcher { Actions = ManagedAction.All } },
    };

    static UIMain Hub => new()
    {
        Colors =
        {
            new("Survivor", Theme.Amber), new("Maniak", Theme.Red), new("Neutral", GameLooks.Blue),
            new("SurvivorLight", Color.Hex(0xFFE0A0)), new("ManiakLight", Color.Hex(0xFFB4A4)), new("Positive", GameLooks.Green),
            new("Negative", Theme.Red),
        },
    };
}
