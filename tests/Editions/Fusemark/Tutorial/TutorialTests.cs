/*
 * Plays the tutorial as somebody would who does what he is shown, and checks that no state of
 * ships, gold or pages leaves him stuck. ComeTo starts the game and raises the step, a test may
 * then arrange the slots, and Follow makes the one move that is asked for now. The loops around
 * Follow have a limit, so a dead end fails instead of running for ever. Situation puts slots,
 * gold, page and hand into the message.
 */
using System.Numerics;

namespace Fairground.Fusemark.Tests;

public sealed class TutorialTests : IDisposable
{
    readonly TestGame test = new();

    public void Dispose() => test.Dispose();

    [Fact]
    public void Who_follows_the_hand_plays_the_whole_tutorial()
    {
        ComeTo(0);
        var tutorial = Records.Tutorial.Data!;
        var patience = 0;
        // Step is taken before the move, so patience grows only while the tutorial stands still
        // and drops to 0 on any advance. The 600 rounds allow 120 to 300 s of pauses on one step.
        for (var step = tutorial.Step; !tutorial.IsCompleted; step = tutorial.Step)
        {
            Follow();
            // Some are faster than whoever speaks.
            test.Seconds(tutorial.Step % 2 == 0 ? 0.5 : 0.2);
            patience = tutorial.Step == step ? patience + 1 : 0;
            Assert.True(patience < 600, $"Nothing leads on from step {step}: {Situation}.");
            // Before he buys the first bonus, he looks at the ships once more.
            if (tutorial.Step == 35 && patience == 0)
                test.Click("WindowShop/shop_ships");
            if (Scenes.First<WindowShopFusemark>() is { BonusesScroller: { } bonuses })
                Assert.Equal(tutorial.Step is not (33 or 34), bonuses.Vertical);
        }
        Assert.True(Records.Units.Data!.CurrentUnit!.Level >= 6);
    }

    [Fact]
    public void Ships_that_all_differ_are_no_dead_end()
    {
        // He has merged ahead while the tutorial waits for a box, which finds no room.
        ComeTo(13);
        // The four slots get levels 1 to 4, by ids from units.ship001 to units.ship004. Nothing
        // can merge, so the hand has to show another way to free a slot.
        foreach (var (number, slot) in Records.Slots.Data!.All.Index())
            slot.SetUnit($"units.ship00{number + 1}", UnitAction.BoughtFast);
        test.Seconds(2);
        for (var i = 0; i < 60 && NextMove.IsFull; i++)
        {
            Follow();
            test.Seconds(0.5);
        }
        Assert.False(NextMove.IsFull, Situation);
    }

    [Fact]
    public void Pulling_the_window_costs_no_ship()
    {
        ComeTo(14);
        // There is no room, but the last two can merge.
        foreach (var (slot, ship) in Records.Slots.Data!.All.Zip([1, 2, 3, 3]))
            slot.SetUnit(Records.UnitId(ship), UnitAction.BoughtFast);
        test.Seconds(1);
        // Resizing must not set off speech while the player still has a move, the merge of the two
        // ships of level 3.
        test.Resize(1100, 700);
        test.Seconds(2);
        Assert.False(Scenes.First<PanelTutorial>()!.IsSpeaking, Situation);
    }

    [Fact]
    public void Nobody_is_led_to_buy_ships_for_the_bin()
    {
        ComeTo(22);
        var (tutorial, slots) = (Records.Tutorial.Data!, Records.Slots.Data!);
        slots.IncrementSlots(1);
        slots.IncrementSpawns(1);
        // Each ship replaces the one before it in the first slot, so levels 1 to 6 have all been
        // owned before the real arrangement is made.
        for (var ship = 1; ship <= 6; ship++)
            slots.All.First().SetUnit(Records.UnitId(ship), UnitAction.BoughtFast);
        // Small ones fly, and no two are alike.
        foreach (var (number, ship) in ((int[])[1, 4, 6, 5]).Index())
        {
            slots.All.ElementAt(number).SetUnit(Records.UnitId(ship), UnitAction.BoughtFast);
            slots.All.ElementAt(number).SetState(number < 3 ? UnitState.Busy : UnitState.Normal);
        }
        CommonRecords.Gold.Data!.Set(20_000);
        for (var i = 0; i < 60 && tutorial.Step == 22; i++)
        {
            Follow();
            test.Seconds(0.5);
        }
        // The step has to be passed with more than half of the 20,000 gold left, which fails if
        // the hand keeps leading to new ships.
        Assert.True(tutorial.Step > 22 && CommonRecords.Gold.Data.Value > 10_000, Situation);
    }

    [Fact]
    public void Whoever_refuses_the_first_gift_before_he_is_told_of_it_is_led_to_it_again()
    {
        ComeTo(24);
        test.Seconds(1);
        var tutorial = Records.Tutorial.Data!;
        var visitor = Scenes.First<ItemRandomBonus>()!.Rect;
        test.Click(PlaceOf(visitor));
        test.Seconds(0.2);
        // The visitor is already on the scene, but a click on it before its lesson has neither
        // effect: no page opens and the step stays.
        Assert.Equal((24, Page.Base), (tutorial.Step, BehaviourBase.UI!.CurrentPage));
        // Waiting frame by frame catches the very moment the step changes, so that the refusal
        // below comes before anything is explained.
        while (tutorial.Step == 24)
            test.Frames(1);
        test.Click(PlaceOf(visitor));
        test.Seconds(0.5);
        Assert.Equal(Page.RandomBonus, BehaviourBase.UI.CurrentPage);
        test.Press(Key.Escape);
        for (var i = 0; i < 40 && tutorial.Step < 27; i++)
        {
            test.Seconds(0.5);
            Follow();
        }
        Assert.Equal(27, tutorial.Step);
    }

    [Fact]
    public void Whoever_wants_more_than_he_can_pay_for_is_led_home_as_well()
    {
        ComeTo(35);
        CommonRecords.Premium.Data!.Set(1);
        // The second bonus opens the exchange over the shop.
        foreach (var button in (string[])["ButtonShop", "WindowShop/others", "WindowShop/Bonuses/buy", "WindowShop/Bonuses/buy"])
        {
            test.Click(button);
            test.Seconds(1);
        }
        // Four moves have to be enough to close the exchange and the shop and to reach the
        // harbour.
        for (var i = 0; i < 4 && !BehaviourBase.UI!.IsAtHome; i++)
        {
            Follow();
            test.Seconds(1);
        }
        Assert.True(BehaviourBase.UI!.IsAtHome, Situation);
    }

    [Theory]
    [InlineData(0, 37, false)]
    [InlineData(5, 37, false)]
    [InlineData(0, 12, true)]
    public void A_game_from_another_device_brings_its_own_lesson(int here, int there, bool isSpeaking)
    {
        ComeTo(there);
        // The copy is taken as JSON before the game is killed, so it plays the part of a profile
        // that was saved elsewhere at step there.
        var copy = JsonHelper.FromJSON(BehaviourBase.Profile!.GetJSON());
        // What was done in these seconds isn't saved yet.
        test.Restart(kill: true);
        ComeTo(here);
        var panel = Scenes.First<PanelTutorial>()!;
        // A lesson has to be under way first, or its end below would prove nothing.
        Assert.True(panel.IsSpeaking || panel.Hand!.Shown is not null);
        BehaviourBase.Profile!.Deserealize(copy);
        StaticType.ProfileCommon.Event(Message.ProfileLoaded);
        test.Seconds(2);
        // The panel must follow the loaded step and drop what it showed before: at 37 nobody
        // speaks, at 12 somebody does, and in neither case is the old hand left.
        Assert.Equal((isSpeaking, false), (panel.IsSpeaking, panel.Hand!.Shown is not null));
    }

    [Theory]
    [InlineData(8, true)]
    [InlineData(8, false)]
    [InlineData(22, false)]
    public void Who_follows_the_hand_is_not_left_without_a_ship_that_earns(int step, bool isFlying)
    {
        ComeTo(7);
        var slots = Records.Slots.Data!;
        for (var ship = 1; ship <= 6; ship++)
            slots.All.First().SetUnit(Records.UnitId(ship), UnitAction.BoughtFast);
        // The slots hold 4, 6, 2 and a box with level 1. The 6 is the best earner and either flies
        // already or has to be sent off by the hand.
        foreach (var (slot, ship) in slots.All.Zip([4, 6, 2, 1]))
            slot.SetUnit(Records.UnitId(ship), ship == 1 ? UnitAction.Generated : UnitAction.BoughtFast);
        if (isFlying)
            slots.All.ElementAt(1).SetState(UnitState.Busy);
        SkipTo(step);
        for (var i = 0; i < 30; i++)
        {
            test.Seconds(0.5);
            // Checked before each move, so every round judges what the previous one did. If the 6
            // flies from the start, there may be no moment without earnings.
            Assert.False(isFlying && slots.EarningInSecond == 0, Situation);
            Follow();
        }
        Assert.Contains(slots.Busy, static slot => slot.DataUnit!.Level == 6);
    }

    [Fact]
    public void The_lesson_of_the_boost_pays_for_one_of_them()
    {
        ComeTo(19);
        for (var start = 0; start < 2; start++)
        {
            test.Click("ButtonBoost");
            test.Seconds(1);
            // Opening the window gives 3 gems and step 20. Doing it again after a restart must
            // give the same 3 and not 6.
            Assert.Equal((20, 3), (Records.Tutorial.Data!.Step, CommonRecords.Gems.Data!.Value));
            test.Restart();
            test.Play(new Fusemark());
            test.Seconds(3);
        }
        test.Click("ButtonBoost");
        test.Seconds(1);
        // The lesson pays for the first boost, so 3 gems are left. The second costs the player
        // those 3.
        foreach (var left in (int[])[3, 0])
        {
            test.Click("WindowSpeedBoost/gems");
            test.Seconds(1);
            Assert.Equal(left, CommonRecords.Gems.Data!.Value);
        }
        test.Restart();
        test.Play(new Fusemark());
        test.Seconds(5);
        Assert.Equal((22, 0), (Records.Tutorial.Data!.Step, CommonRecords.Gems.Data!.Value));
    }

    /// <summary>
    /// This is worked out on every check that passes it on, not just on a failing one, so the UI
    /// and the tutorial panel must exist by then.
    /// </summary>
    static string Situation => string.Join(", ", Records.Slots.Data!.All.Select(static slot => $"{slot.DataUnit?.Level} {slot.State}"))
        + $"; gold {CommonRecords.Gold.Data!.Value}; page {BehaviourBase.UI!.CurrentPage}; "
        + $"hand {Scenes.First<PanelTutorial>()!.Hand!.Shown}";

    void ComeTo(int step)
    {
        test.Play(new Fusemark());
        test.Seconds(1);
        test.Click("PrivacyPolicy/privacy_agree");
        test.Seconds(2);
        SkipTo(step);
        test.Seconds(2);
    }

    static void SkipTo(int step)
    {
        // Steps are only ever added, so a game that is already at or past the wanted step is left
        // as it is.
        while (Records.Tutorial.Data!.Step < step)
            Records.Tutorial.Data.IncrementStep();
    }

    // What the hand shows, or a click for somebody who speaks.
    void Follow()
    {
        // What lies on top is dealt with first, because it would catch a click meant for something
        // below. Only one branch runs per call, and nothing happens if nothing is asked for. A
        // hand with a target is a drag and has to be tried before the plain tap, which would match
        // it too.
        if (Scenes.All<Transform>().Any(static thing => thing.Name == "Advertisement"))
            test.Click("Advertisement/Close");
        else if (BehaviourBase.UI!.CurrentPage == Page.RateUs)
            test.Click("RateUs/offer_later");
        else if (Scenes.First<PanelTutorial>()!.CharacterPanel!.Active)
            test.Click("Character");
        else if (Scenes.First<PanelTutorial>()!.Hand!.Shown is { To: { } to } drag)
            test.Drag(PlaceOf(drag.From), PlaceOf(to), frames: 50);
        else if (Scenes.First<PanelTutorial>()!.Hand!.Shown is { } tap)
            test.Click(PlaceOf(tap.From));
    }

    static Vector2 PlaceOf(RectTransform thing) => Canvas.ToWindow(thing, thing.Local.Center);
}
