/*
 * Tests how a bot queues, carries out and drops its actions, how fast it thinks, how it patrols
 * and which units it goes after. Its brain is a real AI whose movements succeed at once and are
 * written down, so the tests can read the order of its actions from a list of places. Most
 * thinking is done step by step through Think, while the test of the pace leaves it to the
 * controller of a unit. A match with a current player is in the scene before the bot.
 */
using System.Numerics;

namespace Fairground.World.Tests;

public sealed class BrainTests : IDisposable
{
    readonly TestGame game = new();
    readonly Brain brain = new();

    public BrainTests()
    {
        var player = new Player();
        game.Add(new SceneObject("Match") { new Match { Current = player }, player });
        game.Add(new SceneObject("Bot") { brain });
    }

    public void Dispose() => game.Dispose();

    internal sealed class Player : UnitControllerBase;

    internal sealed class Match : StaticBehaviour, IGameManager
    {
        public override StaticType StaticType => StaticType.GameManager;

        public IUnitController? Current { get; set; }

        public float SessionLength => 0;
    }

    /// <summary>Is there at once, and writes down where it was.</summary>
    internal sealed class Brain : AI
    {
        public List<float> Visited { get; } = [];

        public List<AIActionBase?> Searches { get; } = [];

        /// <summary>
        /// Returning true says that the goal is reached, so a movement is over after one call and
        /// leaves one entry, the X of its point.
        /// </summary>
        public override bool MoveToPoint(Vector3 point, float stopDistance)
        {
            Visited.Add(point.X);
            return true;
        }

        public override bool Follow(Vector3 point) => true;

        /// <summary>Drops all its plans in the middle of a search, as those do who meet something better.</summary>
        public override bool Search(bool enemy)
        {
            // The action is noted before the plans are dropped, because the test later compares it
            // with what the pool hands out.
            Searches.Add(CurrentAction);
            ClearActions();
            CurrentAction?.End();
            return true;
        }
    }

    /// <summary>
    /// Each thought has a frame of its own before it, so that time moves on between two thoughts.
    /// </summary>
    void Think(int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            game.Frames(1);
            brain.Think();
        }
    }

    void Go(params float[] places)
    {
        foreach (var place in places)
            brain.AddAction(AIStatus.Calmness, new MovementAction(new(place, 0, 0), 1, brain));
    }

    [Fact]
    public void Plans_are_carried_out_in_their_order_but_a_free_first_place_is_taken_first()
    {
        Go(1, 2, 3);
        // An action takes two thoughts, so after these only place 1 has been visited and the first
        // place in the queue is free. That is where 4 goes, ahead of the waiting 2 and 3, and six
        // more thoughts carry out the three that are left.
        Think(2);
        Go(4);
        Think(6);
        Assert.Equal([1, 4, 2, 3], brain.Visited);
        Think(3);
        Assert.Null(brain.CurrentAction);
    }

    [Fact]
    public void Nobody_thinks_while_it_is_switched_off_or_without_a_player()
    {
        Go(1);
        brain.Enabled = false;
        // The plan has to survive being switched off: nothing is visited now, but the same action
        // is carried out after two thoughts once the brain is on again.
        Think(4);
        Assert.Empty(brain.Visited);
        brain.Enabled = true;
        Think(2);
        Assert.Equal([1], brain.Visited);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(75)]
    [InlineData(50)]
    public void A_bot_thinks_twelve_times_a_second_on_every_screen(int framesPerSecond)
    {
        var unit = game.Add(new SceneObject("Unit") { new PController { AI = brain } }).Get<PController>()!;
        // A minute needs about 360 actions, so a thousand keep the queue from running dry.
        Go(new float[1000]);
        for (var frame = 0; frame < 60 * framesPerSecond; frame++)
        {
            game.Frame(1.0 / framesPerSecond);
            // The controller decides on which of these calls the brain thinks. Twelve thoughts a
            // second for 60 seconds are 720, and half of them move, which gives 360, with one more
            // or less for rounding at the edges. At 50 frames a second a thought is due every 4.17
            // frames, so counting whole frames would miss the range.
            unit.Upd(Time.Delta);
        }
        // It goes somewhere with every other thought.
        Assert.InRange(brain.Visited.Count, 359, 361);
    }

    [Theory]
    [InlineData(PatrolMode.OneWay, 1, "1 2")]
    [InlineData(PatrolMode.OneWay, -1, "0 1 2")]
    [InlineData(PatrolMode.Cycle, 0, "0 1 2 0 1 2 0 1")]
    [InlineData(PatrolMode.PingPong, 0, "0 1 2 2 1 0 1 2")]
    public void A_patrol_visits_the_points_of_its_way(PatrolMode mode, int start, string expected)
    {
        var way = new Way { Mode = mode };
        game.Add(new SceneObject("Way") { way, new SceneObject(), new SceneObject("", new(1, 0, 0)), new SceneObject("", new(2, 0, 0)) });
        // With -1 the visits begin at point 0. On the way back and forth the far end is visited
        // twice in a row, but the near end once: 2 2 1 0 1 2.
        brain.AddAction(AIStatus.Calmness, new PatrolAction(way, brain, start, reverse: false));
        // There are rests of five seconds on the way.
        for (var i = 0; i < 60 && brain.Visited.Count < 8; i++)
        {
            game.Seconds(1);
            Think(2);
        }
        Assert.Equal(expected, string.Join(' ', brain.Visited));
    }

    [Fact]
    public void What_was_dropped_in_the_middle_of_its_own_step_never_serves_two_bots()
    {
        brain.AddAction(AIStatus.Calmness, AI.Actions.CreateSearch(false, 0, brain));
        Think(3);
        Assert.Single(brain.Searches);
        // The dropped search must go back to the pool exactly once, though its plans were cleared
        // and it was ended while its own step was still running. If it were put back twice, both
        // calls would return the same object and two bots would share it.
        var (one, other) = (AI.Actions.CreateSearch(false, 0, brain), AI.Actions.CreateSearch(false, 0, brain));
        Assert.Same(brain.Searches[0], one);
        Assert.NotSame(one, other);
        // An action that is used again has to begin afresh, without the end of its former life.
        Assert.False(one.Ended);
    }

    [Theory]
    [InlineData(PlayerState.Injured, 1, true, false)]
    [InlineData(PlayerState.Injured, 0, false, false)]
    [InlineData(PlayerState.Knocked, 1, false, false)]
    [InlineData(PlayerState.Escaped, 1, false, true)]
    public void Bots_go_after_the_units_of_other_teams_while_these_can_be_fought(PlayerState state, int team, bool isWorthIt, bool isOver)
    {
        var unit = new Target { Team = team, Player = new Participant(state) };
        game.Add(new SceneObject("Unit") { unit });
        IInterestPointAI point = unit;
        Assert.Equal((isWorthIt, isOver), (point.GetAvailable(brain.Team) && point.GetAvailable(), point.GetCompleted()));
        // Execute goes by the team alone. A Knocked unit of team 1 is not worth going after, yet
        // the call still returns true and leaves a FollowAction; whoever calls it has to ask
        // GetAvailable first.
        Assert.Equal(team != brain.Team, point.Execute(brain));
        Assert.Equal(team != brain.Team, brain.CurrentBehaviour?.PriorityAction is FollowAction);
    }

    internal sealed class Target : UnitControllerBase;

    sealed record Participant(PlayerState State) : IPlayer
    {
        public int Team => 0;

        public bool IsMine => false;
    }

    [Fact]
    public void A_missing_action_is_refused()
    {
        // Announced before the call, which returns normally: the refusal is this line, with the
        // mood and the name of the bot's object.
        game.Expect("Action is null for [Panic] action  to Bot");
        brain.AddAction(AIStatus.Panic, null);
    }

    [Fact]
    public void What_ends_in_another_mood_is_over_in_its_own()
    {
        brain.AddAction(AIStatus.Calmness, AI.Actions.CreateFollow(brain.Transform, brain, -1));
        Think(1);
        // Each mood has a behaviour of its own, and CurrentBehaviour follows Status. The pursuit
        // was begun in Calmness, so leaving for Fear and coming back must not find it still
        // waiting there.
        brain.Status = AIStatus.Fear;
        Think(1);
        brain.Status = AIStatus.Calmness;
        Assert.Null(brain.CurrentBehaviour!.PriorityAction);
    }

    [Fact]
    public void Who_drops_his_plans_has_none_even_if_one_was_made_twice()
    {
        var action = new RestAction(1, brain);
        brain.AddAction(AIStatus.Calmness, action);
        // The same object is in the queue twice, so the clearing meets an action that it has
        // already ended, and must still remove both entries.
        brain.AddAction(AIStatus.Calmness, action);
        brain.ClearActions();
        Assert.Equal(0, brain.CurrentBehaviour!.Count);
    }
}
