/*
 * Checks how AIDispacther gives free seats to bots as a battle nears and how it brings them in
 * afterwards. Room serves as the connector: it supplies the player counts and tallies the spawns
 * asked of it.
 */
namespace Fairground.Shooter.Tests;

public sealed class BotSeatsTests
{
    internal sealed class Room : StaticBehaviour, IConnector
    {
        public override StaticType StaticType => StaticType.Connector;

        public bool IsMaster => true;

        public int Team => 0;

        public int PlayersCount { get; set; } = 1;

        public int MaxPlayersCount => 10;

        [NotAuthored]
        public int Spawned { get; private set; }

        public string GetRandomTemplate() => "";

        public SceneObject? InitialSpawn(bool ai, int team, string weaponId) => null;

        public void CheckOnStart() { }

        /// <summary>
        /// Counts the request and returns null, so no bot ever stands in the scene.
        /// </summary>
        public SceneObject? SpawnWithTeam(bool ai, string weaponId)
        {
            Spawned++;
            return null;
        }
    }

    [Fact]
    public void Bots_take_a_third_of_the_free_seats_and_in_the_last_second_all()
    {
        using var yard = new Yard();
        var (room, bots, ear) = (new Room(), new AIDispacther(), new Ear(Message.Connected));
        yard.Game.Add(new SceneObject("room") { room, bots });
        yard.Game.Frames(1);
        StaticType.UI.AddSubscriber(ear);
        // One of ten seats is taken, and a third of the nine free ones is 3. With four taken, the
        // last second adds all six left: 3 + 6 = 9.
        bots.Reaction(Message.NetMessageReceive, NetEvent.PrepareToStartBattle, 2);
        Assert.Equal(["Connected bot_0 8001", "Connected bot_1 8002", "Connected bot_2 8003"], ear.Heard);
        room.PlayersCount = 4;
        bots.Reaction(Message.NetMessageReceive, NetEvent.PrepareToStartBattle, 1);
        Assert.Equal(9, bots.CurrentBots);
        bots.Reaction(Message.LevelLoaded, null, MapType.Battle);
        yard.Game.Seconds(7);
        Assert.Equal(3, room.Spawned);
    }
}
