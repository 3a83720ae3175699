/*
 * Checks which actors a ResourceChanger of each listed type counts. The theory puts a changer and
 * a match into a scene, sends six visitors past the changer in turn and notes those that raise the
 * "visits" balance. The small components at the end supply what a changer can ask about:
 * ownership, team, health, the current unit and the length of the session.
 */
namespace Fairground.Runtime.Tests;

public sealed class ResourceChangerTests : Shop
{
    protected override IEnumerable<ReferenceCollection> Tables => [Resources("visits")];

    /// <summary>
    /// A visitor's name carries his traits: "mine 1" is the player's own and in team 1. The current
    /// unit is in team 1 too, so Team expects "mine 1, ally 1". Team 2 is expected under both
    /// MineSurv and MineMan.
    /// </summary>
    [Theory]
    [InlineData(ResourceChangerType.None, "mine 0, mine 1, mine 2, ally 0, ally 1, nobody")]
    [InlineData(ResourceChangerType.Mine, "mine 0, mine 1, mine 2")]
    [InlineData(ResourceChangerType.Ally, "ally 1")]
    [InlineData(ResourceChangerType.Team, "mine 1, ally 1")]
    [InlineData(ResourceChangerType.MineSurv, "mine 0, mine 2")]
    [InlineData(ResourceChangerType.MineMan, "mine 1, mine 2")]
    [InlineData(ResourceChangerType.AllySurv, "")]
    [InlineData(ResourceChangerType.AllyMan, "ally 1")]
    [InlineData(ResourceChangerType.MineSurvFullHP, "mine 0")]
    [InlineData(ResourceChangerType.Mine3Minutes, "")]
    public void Counts_only_those_it_is_meant_for(ResourceChangerType type, string expected)
    {
        Start();
        var changer = new ResourceChanger { Items = { new(new("resources.visits"), type) } };
        Test.Add(new SceneObject("door") { changer });
        Test.Add(new SceneObject("match") { new Match(), new Unit() });
        var counted = new List<string>();
        // The last visitor, "nobody", is passed as a null actor.
        Test.Expect("ACTOR is NULL");
        foreach (var who in new[] { "mine 0", "mine 1", "mine 2", "ally 0", "ally 1", "nobody" })
        {
            // The balance keeps growing from one visitor to the next, so each is judged against
            // the value just before him, not against zero.
            var before = Balance("visits").Value;
            changer.Increment(who == "nobody" ? null : Actor.Come(Test, who));
            if (Balance("visits").Value > before)
                counted.Add(who);
        }
        Assert.Equal(expected, string.Join(", ", counted));
    }

    internal sealed class Actor : Component, IActor
    {
        public bool IsMine { get; set; }

        public int Team { get; set; }

        public static Actor Come(TestGame game, string who)
        {
            // Subtracting '0' turns the last character into its number, so "ally 1" gives team 1.
            // The name has to end in a single digit.
            var actor = new Actor { IsMine = who.StartsWith("mine"), Team = who[^1] - '0' };
            // The actor sits on a child object and its health on the parent, so whoever asks for
            // health has to look beyond the actor's own object.
            game.Add(new SceneObject("unit") { new Healthy(), new SceneObject("body") { actor } });
            return actor;
        }
    }

    internal sealed class Healthy : Component, IDamageProcessor
    {
        public bool IsAtFullHealth => true;
    }

    internal sealed class Unit : Component, IUnitController
    {
        public int Team => 1;

        public Subscribers Subscribers { get; } = new();

        public Dictionary<string, object?> Stats { get; } = [];

        public Signal<string, bool> OnAbilityAvailabilityChanged { get; } = new();

        public Signal<string, int> OnAbilityCounterChangedCallback { get; } = new();
    }

    internal sealed class Match : StaticBehaviour, IGameManager
    {
        public override StaticType StaticType => StaticType.GameManager;

        /// <summary>
        /// Looks on the match's own object, so the unit has to be added beside the match.
        /// </summary>
        public IUnitController? Current => Get<Unit>();

        public float SessionLength => 181;
    }
}
