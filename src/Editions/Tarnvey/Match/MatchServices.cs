/*
 * Puts together by hand the two objects a match runs on. Make builds the lasting one, with the
 * stand handed on to MarksmenLoader as its UnitPointBase, while Rules builds a small one for the
 * level. The weapon and bonus loaders name Message.LevelLoaded as their spawn message, so their
 * work hangs on a level and not on this call. Other code reaches some of these services through
 * StaticType, as Presence does with LocalConnector and LocalMaster, so one left out here is missed
 * only when it is looked up.
 */
namespace Fairground.Tarnvey;

/// <summary>All that leads a match. It is there from the start, and waits for one.</summary>
static class MatchServices
{
    /// <summary>
    /// Six are the player and the five bots for whom Skill has a row. Seat 6 takes index 4, the
    /// last; a seventh would be clamped to the same skill.
    /// </summary>
    const int Players = 6, SecondsToWait = 10, SecondsToPlay = 120;

    /// <param name="stand">On which the player's marksman is shown between the matches.</param>
    public static SceneObject Make(SceneObject stand) => new("Match")
    {
        new ScenesTarnvey(),
        new GameOrderLogic(),
        new GameModeContainer(),
        new GameStateHandler { PageRelations = { new(Page.Battle, Page.ExitMenu, IsBattleRelation: true) } },
        new OwnBundles(),
        new GameManager(),
        new CollidersContainer(),
        new FracturedContainer(),
        new HitPointsContainer(),
        new RespawnController(),
        new AimingTargetsContainer(),
        new ImpactFactory(),
        new InteractiveContainer(),
        new WaysContainer(),
        new NavigationSystemMesh(),
        new WeaponsLoader
        {
            AssetBundleType = AssetBundleType.Weapons,
            SpawnsParentName = "WeaponPlaces",
            SpawnMessages = [Message.LevelLoaded],
            Probability = 1,
        },
        new BonusesLoader
        {
            AssetBundleType = AssetBundleType.PickUps,
            SpawnsParentName = "BonusPlaces",
            SpawnMessages = [Message.LevelLoaded],
            Probability = 1,
        },
        new MarksmenLoader
        {
            AssetBundleType = AssetBundleType.Units,
            UnitPointBase = stand.Transform,
            CameraTemplate = Resources.Load<SceneObject>("Units/MarksmanRig"),
        },
        new UnitsContainer(),
        new BattleRankSystem { Levels = [1, 2, 3, 4] },
        new LocalDispatcher(),
        new LocalMaster(),
        new LocalConnector(),
        new AIDispatcherTarnvey(),
        new Explosions(),
        new TeamColors(),
        new TwoPurses(),
        new DuelSounds(),
    };

    /// <summary>They come and go with the level.</summary>
    public static SceneObject Rules() => new("Rules")
    {
        new GameRules { TeamDeathmatchProcessor = { MinPlayers = Players, WaitTime = SecondsToWait, GameTime = SecondsToPlay } },
    };
}
