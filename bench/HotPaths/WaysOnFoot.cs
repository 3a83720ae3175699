/*
 * Times the search for ways between random places in a town of 40 blocks with six houses each.
 * Build comes first: it seeds Chance, from which both the houses and then the places are drawn,
 * and makes the ground to search. The route and the corners are handed to each search again
 * instead of being made anew.
 */
using System.Numerics;

namespace Fairground.Bench;

/// <summary>Ways across a town of forty blocks, each new to its walker.</summary>
static class WaysOnFoot
{
    const int Columns = 8;
    const int Rows = 5;
    const float Pitch = 60;

    static readonly Vector3[] corners = new Vector3[3];

    public static double Measure(int rounds)
    {
        var ground = Build();
        var route = new Route();
        var places = new Vector3[1000];
        foreach (ref var place in places.AsSpan())
            ground.Nearest(new(Chance.Range(0, Columns * Pitch), 0, Chance.Range(0, Rows * Pitch)), 40, out place);
        // A round is 999 searches, from each place to the next, hence the division at the end.
        // 5000 rounds become 50.
        return Rounds.Time(Math.Max(1, rounds / 100), () =>
        {
            for (var i = 1; i < places.Length; i++)
                ground.Find(places[i - 1], places[i], route, corners);
        }) / (places.Length - 1);
    }

    static Ground Build()
    {
        Game.Reset();
        Chance.Seed(1);
        var size = new Vector3(Columns * Pitch, 2, Rows * Pitch);
        // The ground's centre is at height 1 - 3 = -2 and its top at -1. The houses reach from -2
        // to 8, so no gap is left below them.
        Scenes.Main.Add(new SceneObject("Ground", size / 2 - 3 * Vector3.UnitY) { new BoxCollider { Size = size } });
        for (var block = 0; block < Columns * Rows; block++)
        {
            for (var house = 0; house < 6; house++)
            {
                // Each block has two rows of three houses. House 4 of block 9 is at x = 60 + 15 +
                // 15 = 90 and z = 60 + 18 + 20 = 98.
                var at = new Vector3(block % Columns * Pitch + 15 + house % 3 * 15, 3, block / Columns * Pitch + 18 + house / 3 * 20);
                Scenes.Main.Add(
                    new SceneObject("House", at) { new BoxCollider { Size = new(Chance.Range(9f, 14f), 10, Chance.Range(9f, 16f)) } });
            }
        }
        return Ground.Build(new Bounds(new(0, -5, 0), size with { Y = 30 }), 1, 1, 3, 0.5f);
    }
}
