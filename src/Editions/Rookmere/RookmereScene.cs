namespace Fairground.Rookmere;

/// <summary>What stays from match to match: the player's things, the interface and the systems. Maps come and go.</summary>
static class RookmereScene
{
    [Template("Scenes/Rookmere")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfilePellix() },
        new SceneObject("UI") { new Canvas(), new UIMain(), MatchCurtain.Make() },
        new SceneObject("Effects") { StreetEffects.Service },
        CityView.Controls(),
        CityView.Cameras(),
        new SceneObject("Game")
        {
            new GameComponent(),
            new ExpSystem(),
            new RespawnController(),
            new CollidersContainer(),
            // From a car one still sees people walk: who stopped moving his legs would glide.
            new AnimationOptimization { EnableOptimization = false },
            new GameManagerPellix(),
            new BonusesController { Bonuses = { PickupTemplates.Shoes } },
            new AIDispatcherSingle(),
            new LoadingCurtainSystem(),
            new MenuSystem(),
            new TutorialSystem(),
            TownTasks.System,
            new CitySounds(),
        },
        ViewSystems.All,
        WeaponSystems.All,
        CarSystems.All,
        MindSystems.All,
        // The last to hear of a death: by then everybody else has counted it.
        new SceneObject("Rules") { new ScoreSystem(), new GameFinishSystem { GameConfig = Numbers.Game } },
    };
}
