/*
 * Checks a gang's temper in a yard with a player. The gang asks for its members by message, and
 * Shell answers by building each as a bot in the Crowd and adding him to the gang. The test raises
 * damage and zone events by hand and reads state, places and weapons.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class GangTests : IDisposable
{
    readonly Crowd crowd = new();
    readonly GangComponent gang = new() { MembersCount = 2, Weapons = { Weapons.Rifle } };

    public GangTests()
    {
        crowd.Game.Add(new SceneObject("Shell") { new Shell { Crowd = crowd } });
        // A frame lets Shell subscribe in OnStart before the gang, added next, sends for its
        // members; a message sent earlier would not reach it.
        crowd.Game.Frames(1);
        crowd.Game.Add(new SceneObject("Yard", new(30, 0, -20)) { gang });
        crowd.Game.Seconds(1);
    }

    public void Dispose() => crowd.Dispose();

    /// <summary>Builds whom the gang sends for.</summary>
    internal sealed class Shell : BehaviourBase, ISubscriber
    {
        [NotAuthored]
        public Crowd? Crowd { get; set; }

        [NotAuthored]
        public string Description { get => Name; set { } }

        public void Reaction(Message message, params object?[] parameters)
        {
            if (message != Message.SpawnGangMember)
                return;
            var member = Crowd!.Add("gangster", parameters.Get<Vector3>(), Weapons.Knife);
            member.Gang = parameters.Get<GangComponent>()!;
            member.Gang.Members.Add(member);
        }

        protected override void OnStart() => this.Hear(StaticType.UI);
    }

    [Fact]
    public void A_gang_watches_the_player_until_he_hurts_one_and_calms_down_when_he_leaves()
    {
        crowd.Game.Seconds(2);
        Assert.Equal((2, 2, GangState.Watch), (gang.Members.Count, gang.Posts.Count, gang.State));
        // Vector3 is a value, so these stay the old places while the members move.
        var before = gang.Members.ConvertAll(member => member.Transform.Position);
        // The victim comes first and whoever hurt him second: a blow between members leaves the
        // gang calm, one from the player rouses it.
        UnitComponent.OnDamage.Raise(gang.Members[0], gang.Members[1], 1, null);
        Assert.False(gang.IsAgressive);
        UnitComponent.OnDamage.Raise(gang.Members[0], crowd.Me, 1, null);
        Assert.True(gang.IsAgressive);
        // Shell gave them knives, so the rifles come from the gang's own list.
        Assert.All(gang.Members, static member => Assert.Same(Weapons.Rifle, member.Weapon()!.Item!.ItemConfig));
        crowd.Game.Seconds(2);
        Assert.All(gang.Members.Zip(before), static pair => Assert.True(Vector3.Distance(pair.First.Transform.Position, pair.Second) > 5));
        GangComponent.PlayerEnterZone.Raise(gang, false);
        crowd.Game.Seconds(1.5);
        Assert.Equal((false, GangState.Watch), (gang.IsAgressive, gang.State));
        Assert.All(gang.Members, static member => Assert.Same(Weapons.Hands, member.Weapon()!.Item!.ItemConfig));
    }
}
