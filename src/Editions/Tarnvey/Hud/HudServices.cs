/*
 * Makes one object that carries the services of a match; each entry of the awards ties a statistic
 * to its experience and credits, and the detector on the child "Pointer" has a mask of just two
 * layers.
 */
namespace Fairground.Tarnvey;

/// <summary>What counts and pays while one plays, and what the windows of a match ask.</summary>
static class HudServices
{
    /// <summary>
    /// Public, so that whoever names this reward elsewhere can take the figure the awards use.
    /// </summary>
    public const int ExperienceOfFrag = 150;

    public static SceneObject Make() => new("Hud")
    {
        new Statistics(),
        new Awards
        {
            Parameters =
            {
                new(StatisticParameter.Battles, Experience: 200, Credits: 6000),
                new(StatisticParameter.Frags, ExperienceOfFrag, Credits: 5000),
                new(StatisticParameter.Victories, Experience: 250, Credits: 8000),
                new(StatisticParameter.Accuracy, Experience: 3, Credits: 50),
                new(StatisticParameter.Distance, Experience: 1, Credits: 10),
            },
        },
        new Scoreboard(),
        new Tips(),
        new PointerLock(),
        new UseKey(),
        QuestTable.Diary,
        new SceneObject("Pointer") { new InteractiveItemDetector { Mask = World.Layers.Ground | World.Layers.Loose } },
    };
}
