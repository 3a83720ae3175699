using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Ways through the streets that lead around some blocks, clockwise and on the right, without end.</summary>
static class Rounds
{
    /// <summary>From the middle of a street.</summary>
    const float Lane = 3;

    /// <summary>Of the turns.</summary>
    const float Radius = 9;

    /// <summary>The corners of a lane, from the north-west on.</summary>
    public static Vector3[] Corners(Vector3 northWest, Vector3 southEast)
    {
        var (first, third) = (northWest + new Vector3(Lane, 0, -Lane), southEast + new Vector3(-Lane, 0, Lane));
        return [first, first with { X = third.X }, third, third with { X = first.X }];
    }

    /// <summary>For cars that find no way by themselves.</summary>
    public static SceneObject Way(Vector3 northWest, Vector3 southEast)
    {
        var corners = Corners(northWest, southEast);
        var places = new List<Transform>();
        var way = new Way { Mode = PatrolMode.Cycle };
        var round = new SceneObject("Round") { way };
        for (var i = 0; i < corners.Length; i++)
        {
            var (before, corner, after) = (corners[(i + 3) % 4], corners[i], corners[(i + 1) % 4]);
            var (back, on) = (Vector3.Normalize(before - corner) * Radius, Vector3.Normalize(after - corner) * Radius);
            foreach (var place in new[] { corner + back, corner + 0.3f * (back + on), corner + on, (corner + after) / 2 })
            {
                var point = new SceneObject("Point", place);
                round.Add(point);
                places.Add(point.Transform);
            }
        }
        way.SetWaypoints(places);
        return round;
    }
}
