/*
 * Tests how paths for walkers are collected, read and laid out. WaysContainer gathers the tagged
 * ways of a level when a battle page is set, Way turns child objects into numbered waypoints, and
 * WaypointsCreator places new ones on an arc. Objects are added to a bare TestGame, and the
 * container gets its messages by direct calls.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class WaysTests : IDisposable
{
    readonly TestGame game = new();
    readonly WaysContainer ways = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_level_brings_its_own_ways()
    {
        game.Add(new SceneObject("ways") { ways });
        game.Frames(1);
        Assert.Null(ways.GetRandom());
        game.Add(new SceneObject("street") { Tag = "Way" });
        game.Add(new SceneObject("river"));
        // Page.Base does not trigger the search, so the street that is already there stays unknown
        // until Page.Battle.
        ways.Reaction(Message.SetPage, Page.Base);
        Assert.Null(ways.GetRandom());
        ways.Reaction(Message.SetPage, Page.Battle);
        Assert.Equal("street", ways.GetRandom()!.Name);
        // The river has no "Way" tag, which leaves a single way: the random one has to be the one
        // at index 0, and 1 is already out of range.
        Assert.Same(ways.GetRandom(), ways.GetByIndex(0));
        Assert.Null(ways.GetByIndex(-1));
        Assert.Null(ways.GetByIndex(1));
    }

    [Fact]
    public void A_way_without_waypoints_leads_over_its_children()
    {
        var way = new Way();
        var street = new SceneObject { way };
        foreach (var x in (int[])[-1, 1, 5])
        {
            var corner = new SceneObject();
            corner.Transform.LocalPosition = new Vector3(x, 0, 0);
            street.Add(corner);
        }
        game.Add(street);
        Assert.Equal([0, 1, 2], way.Waypoints.Select(point => point.Index));
        // The origin is equally far from the corners at -1 and 1, and the lower index wins.
        Assert.Equal(0, way.GetNearIndex(Vector3.Zero));
        Assert.Equal(2, way.GetNearIndex(new Vector3(9, 0, 0)));
        Assert.Null(way.GetByType(WaypointType.Finish));
        way.Waypoints[1].Type = WaypointType.Finish;
        Assert.Same(way.Waypoints[1], way.GetByType(WaypointType.Finish));
    }

    [Fact]
    public void Waypoints_are_laid_on_an_arc()
    {
        var creator = new WaypointsCreator { Points = 3, Radius = 2, StartIndex = 4 };
        game.Add(new SceneObject { creator });
        creator.Create();
        Assert.Equal(["Waypoint (4)", "Waypoint (5)", "Waypoint (6)"], creator.Waypoints.Select(point => point.Name));
        // Three points at radius 2 span a quarter circle, from (2, 0, 0) to (0, 0, 2), with both
        // ends included.
        Assert.True(Vector3.Distance(new(2, 0, 0), creator.Waypoints[0].Position) < 0.001f);
        Assert.True(Vector3.Distance(new(0, 0, 2), creator.Waypoints[2].Position) < 0.001f);
        creator.Points = 1;
        creator.Create();
        // Creating again replaces the earlier waypoints; otherwise there would be four children.
        Assert.Single(creator.Object.Children.ToArray());
    }
}
