namespace Fairground.Tarnvey;

/// <summary>What stays from match to match: the player's things, the interface and the services.</summary>
static class TarnveyScene
{
    [Template("Scenes/Tarnvey")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfileBase(), new Profile() },
        new SceneObject("UI") { new Canvas(), new UIMain() },
        new SceneObject("Effects") { RangeEffects.Service },
        RangePlayer.Controls(),
        HudServices.Make(),
        new SceneObject("Game")
        {
            new GameComponent(),
            new GameManager(),
            new CollidersContainer(),
            new HitPointsContainer(),
            new RespawnController(),
            new AimingTargetsContainer(),
        },
        RangeYard.Make(),
        RangePlayer.Make(new(0, 0.2f, 0)),
    };
}
