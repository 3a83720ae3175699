/*
 * Puts bots, police and townspeople into a small simulated town and checks what they do over time.
 * Crowd supplies the game, the player as Me and the units, and each test has its own. Most tests
 * let seconds pass and then look at lives or positions, while the one on wishes steps single
 * frames to catch a decision as it is made.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class BotTests : IDisposable
{
    readonly Crowd crowd = new();

    public void Dispose() => crowd.Dispose();

    [Fact]
    public void Rivals_find_each_other_around_a_wall_and_fight_until_one_is_left()
    {
        var one = crowd.Add("one", new(0, 0, 35), Weapons.AK, BotType.Insane);
        var other = crowd.Add("other", new(0, 0, 5), Weapons.AK, BotType.Insane);
        var dead = new List<UnitComponent>();
        UnitComponent.OnDeath.Add((who, _, _) => dead.Add(who));
        // Stops at the first death or after 60 seconds. Assert.Single then fails both when nobody
        // died and when both did.
        for (var i = 0; i < 60 && dead.Count == 0; i++)
            crowd.Game.Seconds(1);
        Assert.Contains(Assert.Single(dead), new[] { one, other });
    }

    [Fact]
    public void Who_hides_in_a_corner_is_looked_for()
    {
        // With a gun, full lives and full armour a passive walker wants to run, as the table of
        // wishes shows. So the player is unhurt after 15 seconds and is only attacked later.
        var loner = crowd.Add("loner", new(0, 0, 35), Weapons.AK, BotType.PassiveWalker);
        (loner.Armor, loner.MaxArmor) = (100, 100);
        crowd.Game.Seconds(15);
        Assert.Equal(100, crowd.Me.Lives);
        crowd.Game.Seconds(30);
        Assert.True(crowd.Me.Lives < 100);
    }

    [Fact]
    public void The_police_leave_people_alone_until_somebody_is_wanted()
    {
        var cop = crowd.Add("cop", new(0, 0, -45), Weapons.PolicePistol, isCop: true);
        crowd.Game.Seconds(5);
        // An aim of zero shows that the officer has not even pointed at anyone. Setting Wanted is
        // the only change before he attacks.
        Assert.Equal((100, Vector3.Zero), (crowd.Me.Lives, cop.PController!.Aim));
        GameComponent.Wanted = 1;
        crowd.Game.Seconds(8);
        Assert.True(crowd.Me.Lives < 100);
    }

    /// <summary>
    /// Columns are type, gun, lives, armour and expected wish. The passive walker heals from 99
    /// lives down, the aggressive one at 19 but no longer at 21, where having no armour comes first
    /// and a single point of it is enough to attack.
    /// </summary>
    public static TheoryData<BotType, bool, float, float, BotTarget> Wishes => new()
    {
        { BotType.PassiveWalker, false, 100, 100, BotTarget.Gun },
        { BotType.PassiveWalker, true, 99, 0, BotTarget.Heal },
        { BotType.PassiveWalker, true, 100, 99, BotTarget.Armor },
        { BotType.PassiveWalker, true, 100, 100, BotTarget.Run },
        { BotType.AggressiveWalker, false, 10, 0, BotTarget.Gun },
        { BotType.AggressiveWalker, true, 19, 0, BotTarget.Heal },
        { BotType.AggressiveWalker, true, 21, 0, BotTarget.Armor },
        { BotType.AggressiveWalker, true, 21, 1, BotTarget.Enemy },
        { BotType.Insane, false, 1, 0, BotTarget.Enemy },
        { BotType.PassiveDriver, true, 1, 0, BotTarget.Car },
        { BotType.TotalPassive, true, 1, 0, BotTarget.Run },
    };

    [Theory, MemberData(nameof(Wishes))]
    public void What_a_bot_wants_depends_on_what_he_is_like_and_on_what_he_lacks(
        BotType type, bool hasGun, float lives, float armor, BotTarget expected)
    {
        var bot = crowd.Add("bot", new(0, 0, 50), hasGun ? Weapons.Pistol : Weapons.Knife, type);
        // Somebody has to be left to fear, or nobody hides.
        (bot.Lives, bot.Armor) = (lives, armor);
        var wishes = new List<BotTarget>();
        for (var i = 0; i < 200 && wishes.Count == 0; i++)
        {
            // An impossible wish is set before each frame, so any value from 0 up was chosen in
            // that frame. Clearing the cooldown keeps it from delaying the choice.
            bot.Ai!.BotTarget = (BotTarget)(-1);
            bot.AttackCooldown = 0;
            crowd.Game.Frames(1);
            if (bot.Ai.BotTarget >= 0)
                wishes.Add(bot.Ai.BotTarget);
        }
        Assert.Equal([expected], wishes);
    }

    [Fact]
    public void Townspeople_stroll_about_and_die_of_one_hit()
    {
        var body = Resources.Load<SceneObject>(CityUnit.Path)!.Copy();
        body.Transform.Position = new(20, 0, -20);
        var controller = new TopDownPController { Team = TeamColors.Nobody };
        var (walker, brain) = (new NPCComponent { PController = controller }, new AIGangs { Neutral = true });
        body.Add(controller);
        body.Add(brain);
        controller.AI = brain;
        body.Add(walker);
        crowd.Game.Add(body);
        crowd.Game.Add(new SceneObject("Place", new(22, 0, 10)) { new NavigationComponent() });
        var farthest = 0f;
        for (var i = 0; i < 60; i++)
        {
            crowd.Game.Seconds(1);
            farthest = MathF.Max(farthest, Vector3.Distance(body.Transform.Position, new(20, 0, -20)));
        }
        // He must really walk, yet not wander off: the place to go to lies about 30 from his
        // start.
        Assert.InRange(farthest, 5, 35);
        var deaths = 0;
        NPCComponent.OnDeath.Add((_, _) => deaths++);
        // Three hits are raised but only one death is counted, so hits on somebody already dead
        // change nothing.
        foreach (var damage in new[] { 0.5f, 1, 1 })
            NPCComponent.OnDamage.Raise(walker, crowd.Me, damage);
        Assert.Equal((1, false), (deaths, body.IsActive));
    }
}
