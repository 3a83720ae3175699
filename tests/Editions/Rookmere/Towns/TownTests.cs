/*
 * Loads each town into a running game and checks that its spawn and navigation points leave room
 * for a body and have ground below them. The town names feed the theory, so each town passes or
 * fails on its own.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class TownTests
{
    public static TheoryData<string> Names => [.. Towns.All.Append(Towns.BackLane).Append(Towns.Menu).Select(town => town.Name)];

    [Theory, MemberData(nameof(Names))]
    public void Nobody_and_nothing_begins_inside_a_wall_or_above_an_abyss(string name)
    {
        using var game = new TestGame();
        game.Play(new Rookmere());
        Scenes.Add("Scenes/Towns/" + name);
        game.Frames(2);
        var places = Scenes.All<Spawn>()
            .Cast<Component>()
            .Concat(Scenes.All<BonusSpawnComponent>())
            .Concat(Scenes.All<NavigationComponent>())
            .Concat(Scenes.All<CopSpawnComponent>())
            .ToList();
        Assert.True(places.Count > 50);
        var around = new List<Collider>();
        foreach (var place in places)
        {
            var at = place.Transform.Position;
            // The sphere reaches from 0.15 to 2.05 above the point, so a flat floor at the point's
            // height is not taken for a wall. Triggers don't block anybody and are let through.
            Physics.Overlaps(Probe.Sphere(0.95f), at + 1.1f * Vector3.UnitY, around);
            Assert.False(around.Exists(thing => !thing.IsTrigger), $"{place.Object.Parent}/{place} at {at} has no room");
            // Starting 1 above the point, a ray of 1.1 accepts ground up to 0.1 below it.
            Assert.True(Physics.Ray(at + Vector3.UnitY, -Vector3.UnitY, out _, 1.1f), $"{place} at {at} has no ground");
        }
    }
}
