/*
 * Plays the edition as a user does, by clicks and taps, and reads the outcome from the records,
 * the current page and the running battle. Begin starts the game, Fight lets bots try until one
 * wins, and Win also notes whom and what the stage has shown. GoHome and Again lead on from the
 * result and from a defeat, past any advertisement. The helpers depend on order: each expects the
 * page that the one before has left, and waits for the next to come.
 */
using System.Numerics;

namespace Fairground.Valdren.Tests;

/// <summary>All that a newcomer meets, with nothing but the pointer.</summary>
public sealed class StoryTests : IDisposable
{
    const int Stages = 12;

    /// <summary>
    /// The test framework makes a new instance for every test, so each has its own game and starts
    /// with empty sets.
    /// </summary>
    readonly TestGame game = new();
    readonly HashSet<EnemyTypeValdren> beaten = [];
    readonly HashSet<string> found = [];
    readonly HashSet<ChestType> opened = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_newcomer_wins_his_first_stage_and_sees_the_tower_begin()
    {
        Begin();
        Assert.Equal(Page.GameMode, CurrentPage);
        Win();
        Assert.Equal(Page.Result, CurrentPage);
        var gold = CommonRecords.Gold.Data!.Value;
        Assert.InRange(gold, 30, 90);
        GoHome();
        Assert.Equal((Page.Base, 1), (CurrentPage, Records.Stages.Data!.CurrentStage));
        // The first stage has brought one star, and the tower has already taken it for its first
        // floor.
        Assert.Equal((1, 0), (Records.Tower.Data!.Level, Records.Stars.Data!.Value));

        game.Restart();
        Begin();
        Assert.Equal((Page.Base, 1), (CurrentPage, Records.Stages.Data!.CurrentStage));
        Assert.Equal((1, gold), (Records.Tower.Data!.Level, CommonRecords.Gold.Data!.Value));
    }

    [Fact]
    public void Impatient_taps_on_the_way_into_the_first_stage_lead_nowhere_else()
    {
        game.Play(new Valdren());
        for (var i = 0; i < 20; i++)
        {
            game.Click(new Vector2(540, 960));
            game.Frames(5);
            // Checked after every click, because a page that opens and closes again would go
            // unnoticed at the end.
            Assert.NotEqual(Page.Tower, CurrentPage);
        }
        Assert.Equal(Page.GameMode, CurrentPage);
    }

    [Fact]
    public void Who_does_at_once_what_the_lessons_say_gets_over_the_first_hole()
    {
        Begin();
        game.Point(new Vector2(540, 900));
        Assert.True(Says("lesson_tap"));
        // One tap a second until the next lesson shows. The limit of ten ends the loop if it
        // doesn't come, and the assertion after it fails.
        for (var place = 0; place < 10 && !Says("lesson_hole"); place++)
        {
            Assert.False(Level.Battle.IsOver);
            Tap();
            game.Seconds(1);
            Assert.False(Says("lesson_tap"));
        }
        Assert.True(Says("lesson_hole"));
        // Nobody is in a hurry who does it for the first time.
        Tap();
        // Far slower than the bot, whose second tap follows after 0.17 seconds.
        game.Seconds(0.5);
        Tap();
        game.Seconds(2);
        Assert.False(Level.Battle.IsOver);
        Assert.False(Says("lesson_hole"));
    }

    [Fact]
    public void For_a_film_he_gets_up_once_in_an_attempt()
    {
        Begin();
        DieAndGetUp();
        Die();
        game.Seconds(2);
        // The second death leads straight to the end, with no further offer to continue.
        Assert.Equal(Page.Fail, CurrentPage);
    }

    [Fact]
    public void Whoever_still_taps_as_in_the_fight_doesn_t_leave_the_page_that_tells_of_its_end()
    {
        Begin();
        DieAndGetUp();
        for (var frame = 0; CurrentPage != Page.Fail && frame < 3600; frame++)
        {
            if (frame % 120 == 0)
                Tap();
            game.Frames(1);
        }
        // The first click comes as soon as the page is there and must have no effect; the same
        // click a second later must work.
        Click("Fail/fail_again", 1);
        Assert.Equal(Page.Fail, CurrentPage);
        Click("Fail/fail_again", 3);
        Assert.Equal(Page.GameMode, CurrentPage);
    }

    [Fact]
    public void The_purse_has_all_that_was_in_the_air_when_he_fell()
    {
        Begin();
        Win();
        GoHome();
        Click("Main/Start", 8);
        Die();
        // Thrown up after the death, so that these coins are still on their way when the next
        // attempt is asked for.
        Level.SpawnCollectedCoins(CommonRecords.Gold, Level.Transform.Position, 5);
        Again();
        game.Seconds(8);
        Assert.Equal(Page.GameMode, CurrentPage);
        // Compares the number on the screen with the record: a coin that reaches only one of them
        // shows up as a difference.
        Assert.Equal($"{CommonRecords.Gold.Data!.Value}", Scenes.First<PanelStates>()!.Object.GetBelow<ItemResource>()!.Value!.Text);
    }

    [Fact]
    public void After_twelve_stages_he_has_met_everybody_and_finds_it_all_again_the_next_day()
    {
        Begin();
        DieAndGetUp();
        for (var stage = 1; stage <= Stages; stage++)
        {
            if (stage == 2)
                DieAndTryAgain();
            Win();
            // Floors and price are read before he goes home, because the tower is built there.
            // With 3 floors and a price he can pay, 4 are expected afterwards; otherwise it stays
            // at 3.
            var floors = Records.Tower.Data!.Level;
            var canBuild = Records.Tower.Data.CurrentGrade!.Price.Check(BehaviourBase.Payer!);
            GoHome();
            // It grows before his eyes, not while he leaves.
            Assert.Equal(floors + (canBuild ? 1 : 0), Records.Tower.Data.Level);
            if (stage < Stages)
                Click("Main/Start", 3);
        }
        Assert.Equal(5, beaten.Count);
        Assert.NotEmpty(found);
        Assert.Equal([ChestType.Weapon, ChestType.SmallGold], opened.Order());
        Assert.InRange(Records.Tower.Data!.Level, 4, 12);

        MeetHeroes();
        // Taken before the day passes, so that the comparison below allows for nothing but the 30
        // gold of the daily bonus.
        var before = All;
        game.Skip(TimeSpan.FromDays(1));
        game.Restart();
        Begin();
        Assert.Equal(Page.DailyBonus, CurrentPage);
        Click("DailyBonus/daily_collect", 5);
        Assert.Equal(Page.Base, CurrentPage);
        Assert.Equal(before with { Gold = before.Gold + 30 }, All);
        // Each hero still has his own weapons.
        Click("Main/Heroes", 1);
        StaticType.UI.Reaction(Message.ItemClick, Records.Heroes.Data!.Items[1]);
        game.Frames(1);
        var shown = Scenes.First<ItemUnitInfo>()!.Object.GetAllBelow<ItemWeaponValdren>().Select(static card => card.WeaponIcon!.Picture);
        // Compares the pictures in their order too, not just as a set.
        Assert.Equal(WeaponTable.CarriedBy(1).Select(static weapon => weapon.GetRef<ReferenceIcon>()!.GetSprite("")), shown);
    }

    /// <summary>
    /// Stars and floors are added up, so that the sum stays 1 whether the first star is still in
    /// the purse or already built into the tower.
    /// </summary>
    [Fact]
    public void What_a_stage_has_brought_is_kept_whenever_one_leaves() => new Leaver(game, static () => new Valdren()).Check(
        static () => { },
        Fight,
        static () => (
            Records.Stages.Data!.CurrentStage,
            CommonRecords.Gold.Data!.Value,
            Records.Stars.Data!.Value + Records.Tower.Data!.Level),
        // He has picked up some gold on the way.
        static found => found is (0, _, 0));

    [Fact]
    public void Whoever_leaves_before_the_coins_have_landed_has_them_all_the_same()
    {
        Begin();
        Fight();
        // Leaves right after the victory, without the wait that Win has.
        game.Restart();
        Begin();
        Assert.Equal((1, 1), (Records.Stages.Data!.CurrentStage, Records.Stars.Data!.Value + Records.Tower.Data!.Level));
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(2);
        var before = CommonRecords.Gold.Data!.Value;
        Win();
        // What the stage itself has brought is in the record by now, so the film has to add three
        // times as much. With 50 before and 40 won, the record goes from 90 to 210.
        var won = CommonRecords.Gold.Data!.Value - before;
        // Pressed twice in a row, which must not pay twice.
        game.Click("Result/result_x4");
        Click("Result/result_x4", 7);
        Click("Advertisement/Go on", 1);
        game.Restart();
        Begin();
        Assert.Equal(before + 4 * won, CommonRecords.Gold.Data!.Value);
    }

    static Page CurrentPage => StaticType.UI.Instance<UIMain>()!.CurrentPage;

    static IEnumerable<DataUnitValdren> Heroes => Records.Heroes.Data!.Items.OfType<DataUnitValdren>().Where(hero => hero.Bought);

    /// <summary>
    /// Built anew at every reading, and compared by value, so a kept copy shows how things were at
    /// that moment.
    /// </summary>
    static (long Stage, long Floors, double Gold, int Heroes, string Worn) All => (
        Records.Stages.Data!.CurrentStage,
        Records.Tower.Data!.Level,
        CommonRecords.Gold.Data!.Value,
        Heroes.Count(),
        Records.Heroes.Data!.Current!.ReferenceId);

    static bool Says(string key) => Scenes.All<Label>().Any(label => label.Text == key.Translate());

    /// <summary>
    /// Looked up at each use, not kept, because a restart leaves an old one behind.
    /// </summary>
    static LevelValdren Level => Scenes.First<LevelValdren>()!;

    void Begin()
    {
        game.Play(new Valdren());
        game.Seconds(3);
    }

    void DieAndGetUp()
    {
        Die();
        game.Seconds(2);
        // Who closes it too early can try again.
        Click("Continue/continue_ad", 1);
        // Closing the film early gives no second life, but the offer has to remain.
        Click("Advertisement/Close", 1);
        Assert.False(Says("caption_ads_no_available"));
        // And whoever presses twice has meant one film.
        game.Click("Continue/continue_ad");
        Click("Continue/continue_ad", 7);
        Click("Go on", 1);
        Assert.Equal((Page.GameMode, false), (CurrentPage, Level.Battle.IsOver));
    }

    void DieAndTryAgain()
    {
        Die();
        Again();
        Assert.Equal((Page.GameMode, false), (CurrentPage, Level.Battle.IsOver));
    }

    void Die()
    {
        // Tap presses wherever the pointer is, so it has to be put somewhere first.
        game.Point(new Vector2(540, 900));
        // Step by step, and so into the first hole.
        while (!Level.Battle.IsOver && Level.Battle.Time < 60)
        {
            Tap();
            game.Seconds(2);
        }
        // Fails if the 60 seconds ran out with him still on his feet.
        Assert.True(Level.Battle.IsOver);
    }

    /// <summary>Within five attempts.</summary>
    void Fight()
    {
        // The number of the attempt is the bot's seed, so each new try is played differently.
        // Again runs only after a lost one.
        for (var attempt = 0; attempt < 5 && !Play(attempt); attempt++)
            Again();
        Assert.True(Level.Battle.IsWon);
    }

    void Win()
    {
        Fight();
        beaten.Add(Level.Battle.Foes[Level.Battle.BossIndex].Kind.Type);
        opened.UnionWith(Level.Battle.Foes.Where(static foe => foe is { Kind.IsChest: true, State: FoeState.Dead })
            .Select(static foe => foe.Kind.Chest));
        // Only the weapons of the hero he wears are looked at, and those of tier 0 don't count as
        // found.
        found.UnionWith(Records.Heroes.Data!.Current!.Weapons.Items.OfType<DataWeaponValdren>()
            .Where(weapon => weapon is { Available: true, Reference.Tier: > 0 }).Select(weapon => weapon.ReferenceId));
        game.Seconds(4);
        // However far the last throw went, the picture shows whom it has freed and what it has brought.
        foreach (var part in (string[])["Ally", "Prize"])
            Assert.InRange(BehaviourBase.MainCamera!.Camera.ToViewport(Level.Object.Descendant(part)!.Transform.Position).X, 0.05f, 0.95f);
    }

    bool Play(int seed)
    {
        var bot = new Bot(seed);
        // Anywhere will do.
        game.Point(new Vector2(540, 900));
        // Running out of time counts as a defeat, just as death does.
        while (!Level.Battle.IsOver && Level.Battle.Time < 200)
        {
            if (bot.Taps(Level.Battle))
                Tap();
            else
                game.Frames(1);
        }
        return Level.Battle.IsWon;
    }

    void Tap() => game.Press(Key.MouseLeft);

    // Once he may go on, then he has to begin anew.
    void Again()
    {
        // Long enough for the offer to continue to pass unanswered and make way for the page of
        // defeat.
        game.Seconds(12);
        Click("Fail/fail_again", 3);
        WatchAd();
    }

    // Now and then one comes between two attempts, and once a day the offer to be rid of them.
    void WatchAd()
    {
        if (!Scenes.All<Canvas>().Any(static canvas => canvas.Name == "Advertisement"))
            return;
        game.Seconds(5);
        Click("Advertisement/Go on", 2);
        if (CurrentPage == Page.NoAds)
            Click("NoAds/offer_later", 2);
    }

    void GoHome()
    {
        Click("Result/result_continue", 7);
        WatchAd();
        // Now and then he is asked what he thinks of the game.
        if (CurrentPage != Page.RateUs)
            return;
        game.Press(Key.Escape);
        game.Seconds(5);
    }

    // Chance sells him one, and the wheel another.
    void MeetHeroes()
    {
        Assert.Single(Heroes);
        Click("Main/Heroes", 1);
        Click("Inventory/Random", 5);
        Assert.Equal(2, Heroes.Count());
        // Whom he has just bought he wears at once.
        Assert.NotEqual("units.squire", Records.Heroes.Data!.Current!.ReferenceId);
        Click("Inventory/Wheel", 1);
        Click("Wheel/wheel_roll", 20);
        Assert.Equal(3, Heroes.Count());
        // The wheel has to name its prize: a label must show the name of one of his heroes with an
        // exclamation mark.
        Assert.Contains(Heroes, static hero => Scenes.All<Label>().Exists(label => label.Text == $"{hero.Reference!.Name.Translate()}!"));
        Click("Wheel/Leave", 1);
    }

    void Click(string path, double seconds)
    {
        game.Click(path);
        game.Seconds(seconds);
    }
}
