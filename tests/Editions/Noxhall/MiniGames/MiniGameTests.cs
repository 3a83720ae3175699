/*
 * Plays the small games inside a running match and checks the results they send out. The
 * constructor starts a match and then subscribes a Listener to the UI, so that it hears the
 * results of the test and nothing from the loading. Windows are either opened by page through
 * Open, with their settings and counter, or come up when a Hand starts to interact with a
 * processor that the test adds to the scene. Hand, Hunter and Victim are small substitutes for the
 * unit's own parts.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

public sealed class MiniGameTests : IDisposable
{
    readonly TestGame game = new(1280, 720);
    /// <summary>
    /// Filled by the windows' messages; a test that plays twice has to clear it in between.
    /// </summary>
    readonly Listener results = new();

    public MiniGameTests()
    {
        game.Play(new Noxhall());
        game.Seconds(2);
        StaticType.UI.Reaction(Message.ToBattle);
        WaitUntil(() => BehaviourBase.UI!.CurrentPage == Page.GameMode);
        ((ISender)BehaviourBase.UI!).AddSubscriber(results);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The counter sets the number of arcs: 0 gives one, 2 gives two and 4 gives three. A winner
    /// presses once on each, a loser presses while the hand is on none.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(4, true)]
    [InlineData(2, false)]
    public void The_ring_is_won_by_a_press_on_each_arc(int counter, bool isHit)
    {
        var window = Open<WindowMiniGameInspiration>(Page.MiniGameInspiration, Of(AbilityTable.Ring), counter);
        WaitUntil(() => window.Button.Interactable);
        var arcs = window.Green1.Object.Parent!.GetAllBelow<RingGauge>().FindAll(gauge => gauge.Name == "Arc");
        Assert.Equal(counter / 2 + 1, arcs.Count);
        for (var frames = 0; results.Heard.Count == 0 && frames < 600; frames++)
        {
            // For a winner this holds while the hand is on an arc not yet pressed, for a loser
            // while it is off all of them.
            if (arcs.Exists(arc => IsOn(window.Red1.Value, arc)) == isHit)
            {
                window.Button.Click();
                // A pressed arc is taken from the list, or the next frame would press it again.
                arcs.RemoveAll(arc => IsOn(window.Red1.Value, arc));
            }
            game.Frames(1);
        }
        Assert.Equal([(Message.MiniGameInspiration, isHit)], results.Heard);
        game.Seconds(1);
        Assert.False(window.Object.Active);

        static bool IsOn(float hand, RingGauge arc)
        {
            // Angles grow against the clock, so the sign is turned to get a share of a full turn
            // in the hand's direction.
            var begin = -arc.Transform.LocalEulerAngles.Z / 360;
            // Measures how far the hand has gone into the arc. The 2 keeps the sum positive, as a
            // remainder in C# takes the sign of its left side: hand 0.1 and begin 0.9 give 1.2 % 1
            // = 0.2. The margin of 0.02 at both ends avoids presses on the very edge.
            return (hand - begin + 2) % 1 is > 0.02f and var inside && inside < arc.Value - 0.02f;
        }
    }

    [Fact]
    public void The_numbers_want_to_be_pressed_in_their_order_and_a_smaller_game_leaves_no_key()
    {
        var window = Open<WindowMiniGameNumbers>(Page.MiniGameNumbers, Of(AbilityTable.Numbers), 4);
        foreach (var key in Keys().OrderBy(NumberOf).ToList())
            key.Button.Click();
        // The game of numbers reports under the same message as the ring.
        Assert.Equal([(Message.MiniGameInspiration, true)], results.Heard);
        game.Seconds(1);

        results.Heard.Clear();
        // Keys reads the variable window when it is called, so from here on it looks into the
        // newly opened game.
        window = Open<WindowMiniGameNumbers>(Page.MiniGameNumbers, Of(AbilityTable.Numbers), 1);
        Assert.Equal(3, Keys().Count());
        // The largest number comes first and is wrong. Nine seconds later there must be exactly
        // one result, a loss.
        Keys().MaxBy(NumberOf)!.Button.Click();
        Keys().MinBy(NumberOf)!.Button.Click();
        game.Seconds(9);
        Assert.Equal([(Message.MiniGameInspiration, false)], results.Heard);

        // Keys without use may remain in the window, inactive, so only active ones are counted.
        IEnumerable<ItemMiniGameNumbers> Keys() =>
            window.ItemsRoot.Object.GetAllBelow<ItemMiniGameNumbers>().Where(key => key.Object.IsActive);
        static int NumberOf(ItemMiniGameNumbers key) => int.Parse(key.Text.Text);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_lock_opens_to_whoever_remembers_its_lights(bool remembers)
    {
        var window = Open<WindowMiniGameCage>(Page.MiniGameCage, Of(AbilityTable.Cage), 0);
        var bolts = window.ItemsRoot.Object.GetAllBelow<ItemMiniGameCage>();
        Assert.Equal((12, 6), (bolts.Count, bolts.Count(bolt => bolt.Icon.Object.Active)));
        // Makes the bolts answer to clicks, after which the test still waits for the blocker to
        // go.
        bolts.ForEach(bolt => bolt.Button.Object.Get<Button>()!.Interactable = true);
        WaitUntil(() => !window.Blocker.Active);
        // Picks the six lit bolts or the six dark ones. The list is made before the first click
        // because Where is lazy and would otherwise read lights that earlier clicks may have
        // changed.
        foreach (var bolt in bolts.Where(bolt => bolt.Icon.Object.Active == remembers).ToList())
            bolt.Button.Click();
        Assert.Equal([(Message.MiniGameCage, remembers)], results.Heard);
    }

    /// <summary>
    /// The second call uses ?. because the callback may be gone after the first; either way one
    /// result is allowed. In the second game fright closes the window, and for twelve seconds, long
    /// enough for a late result to show, nothing may be heard. The callback must be null in the
    /// end, so that a closed window no longer hangs on its victim.
    /// </summary>
    [Fact]
    public void A_death_ends_the_lock_game_once_and_fright_closes_it_without_a_result()
    {
        var victim = new Victim();
        Open<WindowMiniGameCage>(Page.MiniGameCage, Of(AbilityTable.Cage), 0, victim);
        victim.OnDeathCompleteCallback!.Invoke();
        victim.OnDeathCompleteCallback?.Invoke();
        game.Seconds(1);
        Assert.Equal([(Message.MiniGameCage, false)], results.Heard);

        results.Heard.Clear();
        Open<WindowMiniGameCage>(Page.MiniGameCage, Of(AbilityTable.Cage), 0, victim);
        StaticType.UI.Reaction(Message.AbilityEffect, "settings.frighten");
        game.Seconds(12);
        Assert.Empty(results.Heard);
        Assert.Null(victim.OnDeathCompleteCallback);
    }

    [Theory, InlineData(Page.MiniGameNumbers), InlineData(Page.MiniGameInspiration), InlineData(Page.MiniGamePursuit)]
    public void A_game_without_time_is_lost_at_once_and_gone(Page page)
    {
        // The page is requested without settings or counter, which leaves the game no time. One
        // result must come, and it must be a loss.
        StaticType.UI.Reaction(Message.RequestPage, page);
        game.Seconds(1);
        Assert.Equal(Page.GameMode, BehaviourBase.UI!.CurrentPage);
        Assert.False(Assert.Single(results.Heard).Item2);
    }

    [Fact]
    public void A_boat_is_pumped_dry_by_the_lit_pedal_and_a_new_match_finds_it_full()
    {
        var (boat, actor) = AddBoat();
        Assert.True(boat.StartInteract(actor, null));
        game.Frames(2);
        var window = game.Find("UI").GetBelow<WindowMiniGameBoat>()!;
        // The bound of 200 strokes keeps a boat that never fills from hanging the test.
        for (var strokes = 0; strokes < 200 && !boat.Completed; strokes++)
        {
            game.Seconds(0.2);
            (window.NextItem.Rect.AnchoredPosition.X > 0 ? window.Button2 : window.Button1).Click();
        }
        Assert.True(boat.Completed);
        Assert.Equal("100%", window.TextChance.Text);
        boat.StopInteract(actor);

        var lobby = Records.Scenes.Data!.GetRandom(MapType.Hangar);
        Assert.True(MatchServices.Actions!.GetActionByType(ActionType.Pump)!.Triggered);
        // Loading the hangar stands for the end of the match: the pump's action, triggered until
        // now, must be reset.
        StaticType.UI.Reaction(Message.LevelLoaded, lobby, MapType.Hangar);
        Assert.False(MatchServices.Actions.GetActionByType(ActionType.Pump)!.Triggered);
        boat.SetProgress(0.5f, isDelta: false);
        // The window must no longer follow a boat that nobody here is pumping.
        Assert.NotEqual("50%", window.TextChance.Text);
    }

    [Fact]
    public void A_boat_that_others_have_pumped_shows_it_to_who_goes_on()
    {
        var (boat, actor) = AddBoat();
        // The progress arrives as a message, as from other players, before this one starts. Half
        // of the work must show as 25 lit lines.
        StaticType.UI.Reaction(Message.ManagedActionSimulation, ActionType.Pump, 0.5f);
        Assert.True(boat.StartInteract(actor, null));
        game.Seconds(2);
        var lines = game.Find("UI").GetBelow<WindowMiniGameBoat>()!.ItemsRoot.GetAllBelow<ItemMiniGameBoat>();
        Assert.Equal(25, lines.Count(static line => line.Get<CanvasGroup>()?.Alpha > 0.9f));
    }

    [Fact]
    public void The_pump_tells_the_chance_by_which_the_dice_go()
    {
        var ((boat, actor), rope) = (AddBoat(), Scenes.First<CastOff>()!);
        // A friend has pumped.
        boat.SetProgress(0.42f, isDelta: false);
        // The progress is set on the boat and announced as an action too, since the window and the
        // rope must agree on it.
        StaticType.UI.Reaction(Message.ManagedActionSimulation, ActionType.Pump, 0.42f);
        boat.StartInteract(actor, null);
        game.Seconds(1);
        var window = game.Find("UI").GetBelow<WindowMiniGameBoat>()!;
        // Each round first compares the rope's chance with the window's text and then makes a
        // stroke. Here isRight means correct, not right-hand: a correct stroke lifts 42 to 63, a
        // wrong one brings it back to 42.
        foreach (var (isRight, chance) in new[] { (true, 42), (false, 63), (false, 42) })
        {
            Assert.Equal((chance, $"{chance}%"), ((int)MathF.Round(100 * rope.Chance), window.TextChance.Text));
            if (window.NextItem.Rect.AnchoredPosition.X > 0 == isRight)
                window.OnClick2();
            else
                window.OnClick1();
            game.Seconds(0.5);
        }
    }

    (InteractiveProcessorMGBoat Boat, Hand Actor) AddBoat()
    {
        // The hand is put below a unit, as in a match, and two frames pass so that both objects
        // are in the scene before anyone interacts.
        var (boat, actor) = (new InteractiveProcessorMGBoat { Type = ActionType.Pump }, new Hand());
        game.Add(new SceneObject("boat") { boat });
        game.Add(new SceneObject("unit") { new SceneObject("hands") { actor } });
        game.Frames(2);
        return (boat, actor);
    }

    [Theory]
    [InlineData(15, 15)]
    [InlineData(7, 7)]
    [InlineData(0, 0)]
    public void Locks_count_until_the_first_slip(int hits, int expected)
    {
        var cage = new InteractiveProcessorMGCageUpgrade { Type = ActionType.CageUpgrade, FullTime = 8 };
        var counted = new List<int>();
        cage.OnResult += parameters => counted.Add(parameters.Get<int>());
        var actor = new Hand { Team = 1 };
        game.Add(new SceneObject("cage") { cage });
        game.Add(new SceneObject("unit") { new Hunter(), new SceneObject("hands") { actor } });
        game.Frames(2);
        cage.StartInteract(actor, null);
        game.Frames(2);
        var window = game.Find("UI").GetBelow<WindowMiniGameCageUpgrade>()!;
        // Makes the given number of good presses and then a wrong one, at i == hits. It stops as
        // soon as a result is counted, so a game that ends by itself gets no further press.
        for (var i = 0; i <= hits && counted.Count == 0; i++)
        {
            // Bolts for the left hand have shown their left face.
            var isRight = window.ItemsRoot.Object.Children[i].Child("Left")!.Get<CanvasGroup>()!.Alpha < 0.5f;
            (isRight == i < hits ? window.Button2 : window.Button1).Click();
            game.Frames(3);
        }
        Assert.Equal([expected], counted);
        Assert.False(cage.Available);
    }

    [Fact]
    public void The_sign_to_compare_with_stays_in_sight_after_a_blow()
    {
        var blows = new InteractiveProcessorMGCageDamage { Type = ActionType.MoveToCage, FullTime = 8 };
        var actor = new Hand { Team = 1 };
        game.Add(new SceneObject("sack") { blows });
        game.Add(new SceneObject("unit") { new Hunter(), new SceneObject("hands") { actor } });
        game.Frames(2);
        blows.StartInteract(actor, null);
        game.Frames(2);
        var window = game.Find("UI").GetBelow<WindowMiniGameCageDamage>()!;
        window.ItemsRoot.GetBelow<ItemMiniGameCageDamage>()!.Button.Click();
        game.Frames(2);
        Assert.Equal("0%", window.Caption.Text);
        var (number, sign) = (window.Caption.Rect, window.Arrow);
        // The distance between the centres must exceed half of both heights together, or one could
        // cover the other.
        Assert.True(Vector3.Distance(number.Position, sign.Position) > (number.Size.Y + sign.Size.Y) / 2);
    }

    /// <summary>
    /// Nobody clicks here, so the counts come from the processor itself. Twenty rounds are played
    /// because the dice vary, and each must give one count from 1 to 5.
    /// </summary>
    [Fact]
    public void Bots_roll_dice_and_only_the_user_can_stop()
    {
        var blows = new InteractiveProcessorMGCageDamage { Type = ActionType.MoveToCage, FullTime = 1 };
        var counted = new List<int>();
        blows.OnResult += parameters => counted.Add(parameters.Get<int>());
        Hand bot = new() { IsMine = false, Team = 1 }, other = new() { IsMine = false };
        game.Add(new SceneObject("sack") { blows });
        game.Add(new SceneObject("unit") { new Hunter(), new SceneObject("hands") { bot, other } });
        game.Frames(2);
        for (var i = 0; i < 20; i++)
        {
            blows.Available = true;
            Assert.True(blows.StartInteract(bot, null));
            // While the bot is at work a second actor can neither start nor, by his stop, end it:
            // the round must still bring its count.
            Assert.False(blows.StartInteract(other, null));
            blows.StopInteract(other);
            // A little longer than the FullTime of 1, so that the round is over before the bot
            // stops.
            game.Seconds(1.1);
            blows.StopInteract(bot);
        }
        Assert.Equal(20, counted.Count);
        Assert.All(counted, count => Assert.InRange(count, 1, 5));
    }

    T Open<T>(Page page, params object?[] parameters) where T : Window
    {
        // The page goes in front of the other parameters in one flat list, which is what the
        // request for a page takes.
        StaticType.UI.Reaction(Message.RequestPage, [page, .. parameters]);
        game.Frames(2);
        return game.Find("UI").GetBelow<T>()!;
    }

    void WaitUntil(Func<bool> condition)
    {
        for (var frames = 0; !condition(); frames++)
        {
            // Fails after 900 frames instead of waiting for ever.
            Assert.True(frames < 900);
            game.Frames(1);
        }
    }

    static Settings Of(string ability) => ReferenceType.Abilities.GetRef<ReferenceAbility>(ability)!.Settings;

    sealed class Listener : ISubscriber
    {
        public List<(Message, bool)> Heard { get; } = [];

        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters)
        {
            // Other messages of the UI are dropped, so that a test can compare the whole list. The
            // flag says whether the game was won.
            if (message is Message.MiniGameCage or Message.MiniGameInspiration or Message.MiniGamePursuit)
                Heard.Add((message, parameters.Get<bool>()));
        }
    }

    /// <summary>
    /// An actor that belongs to the local player unless a test says otherwise.
    /// </summary>
    internal sealed class Hand : Component, IActor
    {
        public bool IsMine { get; set; } = true;

        public int Team { get; set; }
    }

    internal sealed class Hunter : UnitControllerBase
    {
        public override int Team => 1;

        /// <summary>
        /// Finds the ability in the reference tables without asking whether it was earned, so that
        /// the hunter's games have their settings.
        /// </summary>
        public override ReferenceAbility? GetUnlockedAbility(string id) => ReferenceType.Abilities.GetRef<ReferenceAbility>(id);
    }

    sealed class Victim : IDamageProcessor
    {
        public bool IsAtFullHealth => false;

        /// <summary>
        /// Open to the test from outside, so that it can act out the death and see whether the
        /// window has let go.
        /// </summary>
        public Action? OnDeathCompleteCallback { get; set; }
    }
}
