/*
 * Checks the course of a team match and the climb through battle ranks. In the match, Come seats a
 * player and announces him through Wire, which hands net events straight back to this machine,
 * where GameRules takes them up. An ear on the UI then shows the announcements, scores and results
 * in their order. The ranks need no net and are fed with statistics directly.
 */
namespace Fairground.Shooter.Tests;

public sealed class RulesTests
{
    /// <summary>Delivers what is raised to this machine alone.</summary>
    internal sealed class Wire : StaticBehaviour, INetEventsDispatcher
    {
        public override StaticType StaticType => StaticType.NetEventsDispatcher;

        /// <summary>
        /// Meant for other machines, of which there are none here.
        /// </summary>
        public void RaiseEvent(NetEvent netEvent, params object?[] payload) { }

        /// <summary>
        /// The event comes first and its payload is spread out behind it, so receivers find both in
        /// one flat list.
        /// </summary>
        public void RaiseEventAll(NetEvent netEvent, params object?[] payload) => Event(Message.NetMessageReceive, [netEvent, .. payload]);
    }

    internal sealed class Seat : Component, ISync
    {
        public bool IsLocal => true;

        public bool IsMine => false;

        public int ViewID { get; set; }

        public string NickName => $"P{ViewID}";

        public int Team { get; set; }
    }

    static INetPlayer Come(Yard yard, int id, int team)
    {
        var player = new SimpleNetPlayer();
        yard.Game.Add(new SceneObject { new Seat { ViewID = id, Team = team }, player });
        // The player lives through a frame before he is announced, so that he is set up when the
        // rules look at him.
        yard.Game.Frames(1);
        StaticType.NetEventsDispatcher.Instance<INetEventsDispatcher>()!.RaiseEventAll(NetEvent.PlayerInstatiated, player);
        return player;
    }

    [Fact]
    public void A_match_waits_for_its_players_and_ends_by_the_clock()
    {
        using var yard = new Yard();
        var wire = new Wire();
        var rules = new GameRules { TeamDeathmatchProcessor = { WaitTime = 2, GameTime = 3 } };
        var room = new BotSeatsTests.Room();
        yard.Game.Add(new SceneObject("match") { wire, room, rules });
        yard.Game.Frames(1);
        var ear = new Ear(Message.Annoncement, Message.SetTeamScore, Message.Result);
        StaticType.UI.AddSubscriber(ear);
        var first = Come(yard, 1, 0);
        // Longer than WaitTime, yet a lone player starts nothing. The wait begins when the second
        // one joins the other side.
        yard.Game.Seconds(3);
        Assert.Empty(ear.Heard);
        var second = Come(yard, 2, 1);
        Assert.Equal(["Annoncement label_WaitingForStart"], ear.Heard);
        yard.Game.Seconds(2.1);
        // The point goes to the side of the player named second, here and in the call below where
        // the first is null.
        wire.RaiseEventAll(NetEvent.PlayerDead, first, second);
        // Whom this machine doesn't know counts all the same.
        yard.Game.Expect("Player is null!");
        wire.RaiseEventAll(NetEvent.PlayerDead, null, second);
        // 2.1 + 3 = 5.1 seconds exceed the 2 of waiting and 3 of play, so the result is out.
        yard.Game.Seconds(3);
        Assert.Equal(
            [
                "Annoncement label_WaitingForStart", "Annoncement label_Game", "Result False", "SetTeamScore 1 1", "SetTeamScore 1 2",
                "Annoncement label_Result", "Result CalculatedResult True",
            ],
            ear.Heard);
        Assert.Equal([first], rules.Teams[0].Players);
        Assert.Equal(2, rules.Teams[1].Score);
    }

    [Fact]
    public void Frags_lead_from_level_to_level()
    {
        using var yard = new Yard();
        // Two frags lead to rank 1 and three more to rank 2, as the count starts again after each
        // rank.
        var rank = new BattleRankSystem { Levels = [2, 3] };
        var ear = new Ear(Message.FragUp, Message.RankUp);
        yard.Game.Add(new SceneObject("rank") { rank });
        yard.Game.Frames(1);
        rank.AddSubscriber(ear);
        for (var i = 0; i < 6; i++)
            rank.Reaction(Message.StatisticUpdate, StatisticParameter.Frags, 1f, true);
        rank.Reaction(Message.StatisticUpdate, StatisticParameter.Hits, 1f, true);
        // RankUp tells the new rank and the frags needed for the next, 0 if there is none. The
        // sixth frag and the hit raise nothing.
        Assert.Equal(["FragUp 1", "FragUp 2", "RankUp 1 3", "FragUp 1", "FragUp 2", "FragUp 3", "RankUp 2 0"], ear.Heard);
        Assert.Equal(0, rank.GetData());
    }
}
