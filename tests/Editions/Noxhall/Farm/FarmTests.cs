/*
 * Checks the farm scene for places where players would get stuck, cheat or be unable to reach
 * something. Each test opens the scene in a fresh game and compares three views of it: the cell
 * plan in FarmPlan, the walkable ground that finds ways, and the colliders that physics sees. The
 * checks gather offenders or look for a single one, so a failure can point to the spot.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

public sealed class FarmTests
{
    [Fact]
    public void Ways_lead_from_every_start_to_all_that_can_be_used()
    {
        using var game = new TestGame(1280, 720);
        new Noxhall().Begin();
        game.Open(SceneTable.Farm);
        var ground = WalkableGround.Current!.Ground!;
        var goals = Scenes.All<IInterestPointAI>().Select(point => (point.Name, Place: point.TransformInterest!.Position))
            .Concat(FarmPlan.Places(FarmPlan.Floor).Select(place => (Name: "floor", Place: place))).ToList();
        // The checks below pass on an empty list, so this makes sure that there is something to
        // check.
        Assert.True(goals.Count > 100, $"{goals.Count} places are too few.");
        Assert.Empty(goals.Where(goal => !ground.Nearest(goal.Place, 0.5f, out _)).Select(goal => $"Nobody can stand at {goal}"));
        // Who has arrived stands up to a metre beside his place, and reaches two and a half metres far.
        Assert.Empty(Scenes.All<InteractiveSimpleBehaviour>()
            .Where(thing => Vector3.Distance(thing.Transform.Position, thing.TransformInterest!.Position) > 1.5f)
            .Select(thing => $"Who stands at {thing.Name} can't reach it"));
        // One buffer serves all searches; only the number of corners found matters here, and 0
        // means no way.
        var corners = new Vector3[64];
        foreach (var start in Scenes.All<SpawnNoxhall>())
            Assert.Empty(goals.Where(goal => ground.Find(start.Position, goal.Place, new Route(), corners) == 0)
                .Select(goal => $"No way leads to {goal}"));
    }

    [Fact]
    public void Nothing_can_be_used_through_a_wall()
    {
        const float arm = 0.35f;
        using var game = new TestGame(1280, 720);
        new Noxhall().Begin();
        game.Open(SceneTable.Farm);
        var ground = WalkableGround.Current!.Ground!;
        foreach (var thing in Scenes.All<InteractiveSimpleBehaviour>().Where(static thing => thing.Team == 0))
        {
            // The farthest spot from which an arm still touches the thing: a radius of 2 gives a
            // ring at 2.35 metres, tried every 10 degrees.
            var (middle, reach) = (thing.Transform.Position, thing.Get<SphereCollider>()!.Radius + arm);
            var places = Enumerable.Range(0, 36).Select(i => middle + Vector3.Transform(new(0, 0, reach), Angles.FromEuler(0, 10 * i, 0)));
            Assert.DoesNotContain(places, place => ground.Nearest(place, 0.4f, out _) && IsWallBetween(middle, place));
        }

        // Looks up the plan's cell at 20 points from one up to 95 percent of the way; the far end
        // itself isn't looked at.
        static bool IsWallBetween(Vector3 one, Vector3 other) =>
            Enumerable.Range(0, 20).Any(i => FarmPlan.At(Vector3.Lerp(one, other, i / 20f)) == FarmPlan.Wall);
    }

    [Fact]
    public void Nothing_sticks_out_of_a_wall_where_people_run_along_it()
    {
        using var game = new TestGame(1280, 720);
        new Noxhall().Begin();
        game.Open(SceneTable.Farm);
        game.Frames(1);
        var sides = new (int East, int South)[] { (0, 1), (0, -1), (1, 0), (-1, 0) };
        // Pairs each wall cell with each side that has no wall next to it. Rows count southwards
        // while z grows northwards, so South 1 becomes an Out of (0, 0, -1).
        var free = FarmPlan.Cells(FarmPlan.Wall)
            .SelectMany(cell => sides.Where(side => !FarmBuilding.IsWall(cell.Column + side.East, cell.Row + side.South))
                .Select(side => (Middle: FarmPlan.MiddleOf(cell.Column, cell.Row), Out: new Vector3(side.East, 0, -side.South))))
            .ToList();
        Assert.NotEmpty(free);
        Assert.DoesNotContain(free, static side =>
        {
            // Runs level with the wall's face: an Out of (0, 0, -1) gives (1, 0, 0). The ray
            // starts 0.7 metres before the middle and ends 0.7 after it, half a metre out and one
            // metre up.
            var along = Vector3.Cross(side.Out, Vector3.UnitY);
            return Physics.Ray(side.Middle + side.Out * 0.5f - along * 0.7f + Vector3.UnitY, along, out _, 1.4f, Layers.Default);
        });
    }

    [Fact]
    public void Nobody_squeezes_into_a_corner_where_the_hunter_can_not_follow()
    {
        using var game = new TestGame(1280, 720);
        new Noxhall().Begin();
        game.Open(SceneTable.Farm);
        game.Frames(1);
        // Who pushes hard gets through gaps that are a little too narrow for him.
        var thin = Probe.Capsule(0.3f, 1.5f);
        var (ground, yard, route, corners) = (WalkableGround.Current!.Ground!, FarmPlan.MiddleOf(30, 24), new Route(), new Vector3[64]);
        // Lays 21 by 21 points around each place, 10 centimetres apart: i = 0 lies at (-1, -1)
        // metres, i = 440 at (1, 1).
        var places = FarmPlan.Places(FarmPlan.Floor).Concat(FarmPlan.Places(FarmPlan.Generator))
            .SelectMany(static cell => Enumerable.Range(0, 441).Select(i => cell + new Vector3(i % 21 - 10, 0, i / 21 - 10) * 0.1f));
        Assert.DoesNotContain(places, place => !Physics.Overlaps(thin, place + Vector3.UnitY, Layers.Default) && !IsReached(place));

        bool IsReached(Vector3 place)
        {
            // A way may end short of its goal, so the last corner found must also lie within 0.8
            // metres of the place.
            var count = ground.Find(yard, place, route, corners);
            return count > 0 && Vector3.Distance(corners[count - 1], place) < 0.8f;
        }
    }
}
