/*
 * Checks how the manager of a match finds units by angle, distance and team, and what the two
 * kinds of net player say of themselves. The manager sits in a scene of its own, and units are
 * placed through Join, which also registers them, since the searches go over registered units.
 */
using System.Numerics;

namespace Fairground.World.Tests;

public sealed class GameManagerTests : IDisposable
{
    readonly TestGame game = new();
    readonly GameManager manager;

    public GameManagerTests() => manager = game.Add(new SceneObject("Match") { new GameManager() }).Get<GameManager>()!;

    public void Dispose() => game.Dispose();

    internal sealed class Unit : UnitControllerBase;

    [Fact]
    public void One_aims_at_whoever_is_most_nearly_ahead_and_within_reach()
    {
        var me = Join(new(0, 0, 0));
        // Alone, a unit finds nobody: neither search returns the one who asks.
        Assert.Null(manager.GetAngleTech(me));
        Assert.Null(manager.GetNearTech(me));
        var near = Join(new(3, 0, 1));
        // Stands exactly ahead but 60.1 away, so the unit at (3, 0, 1) is chosen, although it is
        // some 72 degrees to the side.
        Join(new(0, 0, 60.1f));
        Assert.Same(near, manager.GetAngleTech(me));
        // About 59.01 away and one degree off, so it is within reach and beats the near one by
        // angle. The next unit mirrors it at the same angle, and the one who joined first is kept.
        var ahead = Join(new(1, 0, 59));
        Join(new(-1, 0, 59));
        Assert.Same(ahead, manager.GetAngleTech(me));
        Assert.Same(near, manager.GetNearTech(me));
    }

    [Fact]
    public void Units_are_found_by_team_and_by_their_place()
    {
        var (mine, theirs) = (Join(default), Join(new(5, 0, 0), 1));
        Assert.Same(theirs, Assert.Single(manager.GetByTeam(1)));
        manager.SetCurrent(mine.Transform);
        Assert.Same(mine.Transform, manager.CurrentTransform);
        // Nobody takes the unit out of the manager by hand; its destruction alone must empty the
        // current unit, the search and the team.
        mine.Object.DestroyNow();
        Assert.Null(manager.Current);
        Assert.Null(manager.GetNearTech(theirs));
        Assert.Empty(manager.GetByTeam(0));
    }

    [Theory]
    [InlineData(0, true, "Player 0")]
    [InlineData(3, false, "Player 3")]
    public void Team_0_is_the_player(int team, bool isMine, string name)
    {
        var player = game.Add(new SceneObject("unit") { new SingleNetPlayer { TeamID = team } }).Get<SingleNetPlayer>()!;
        game.Frames(1);
        player.TeamID = team;
        Assert.Equal((isMine, name), (player.IsMine, player.NickName));
    }

    [Fact]
    public void Without_another_machine_a_unit_plays_here_under_its_own_name()
    {
        var player = game.Add(new SceneObject("Ann") { new Unit(), new SimpleNetPlayer { TeamID = 2 } }).Get<SimpleNetPlayer>()!;
        // The name is that of the scene object. Being local does not make the unit the player's
        // own: IsLocal is true while IsMine is false.
        Assert.Equal((true, 2, "Ann", false), (player.IsLocal, player.TeamID, player.NickName, player.IsMine));
    }

    Unit Join(Vector3 at, int team = 0)
    {
        var unit = game.Add(new SceneObject("unit", at) { new Unit { Team = team } }).Get<Unit>()!;
        manager.AddController(unit);
        return unit;
    }
}
