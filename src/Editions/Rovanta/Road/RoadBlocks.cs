using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>Builds the pieces of a road as blocks that <see cref="BlockGenerator"/> can join.</summary>
sealed class RoadBlocks(int level, long country, IReadOnlyList<Piece> course)
{
    const float Half = 4;
    const float Verge = 5.6f;

    /// <summary>How far the land reaches to each side.</summary>
    const float Wide = 150;

    /// <summary>Behind the first stop there is road too, and beyond the goal: the camera sees both.</summary>
    const float Behind = 45;
    const float Beyond = 100;

    /// <summary>The road bends a little at each point of its way.</summary>
    const float PointEvery = 5;

    /// <summary>From that level on somebody strolls there too.</summary>
    const int FirstWalkers = 4;

    /// <summary>How far to the left of the road people walk.</summary>
    const float Path = 6.5f;

    static readonly Color worn = new(0.93f, 0.93f, 0.97f);
    static readonly Color warning = Color.Hex(0xFFD23C);

    /// <summary>All along the one material that takes the colours of the country.</summary>
    static readonly PerRun<Material> material = new(() => new Material { Texture = Countries.All[0].Strip });

    public static Material Material => material.Value;

    public SceneObject Build(int number)
    {
        var heading = course.Take(number).OfType<Bend>().Sum(bend => bend.Degrees);
        var piece = course[number];
        var (isFirst, isLast) = (number == 0, number == course.Count - 1);
        var way = LineOf(piece);
        var (from, to) = (isFirst ? -Behind : 0, piece.Length + (isLast ? Beyond : 0));
        var block = new SceneObject(isFirst ? "block.start" : isLast ? "block.final" : $"block.{number}", default, heading)
        {
            Points(piece, way, isLast),
            new SceneObject("end_point", way(piece.Length).At),
            Paved("Land", Land(piece, way, from, to, new Random(number * 31 + level))),
            // The stretch begins where the land does.
            Roadside.Dress(
                new Stretch(
                    metres => way(metres + from), to - from, StreetsFrom(number, from), number * 17 + level, isFirst ? Behind : null),
                country,
                Material),
        };
        if (piece is Crossing crossing)
            block.Add(Streets.Build(crossing, country, level * 10 + number));
        if (isFirst)
            block.Add(FirstStop);
        if (level >= FirstWalkers)
            block.Add(Walkers(piece, way, isFirst));
        if (isLast)
            block.Add(Goal(piece.Length));
        return block;
    }

    public static SceneObject Paved(string name, Mesh mesh) =>
        new(name) { new MeshDrawer { Mesh = mesh, Material = Material, CastsShadow = false } };

    /// <summary>In the block's own space, where it begins by leading forward.</summary>
    static Func<float, (Vector3 At, Vector3 Ahead)> LineOf(Piece piece) => metres =>
    {
        if (piece is not Bend bend)
            return (new(0, 0, metres), Vector3.UnitZ);
        var inside = Math.Clamp(metres, 0, bend.Length);
        var (sin, cos) = MathF.SinCos(inside / Bend.Radius);
        var (side, ahead) = (MathF.Sign(bend.Degrees), new Vector3(MathF.Sign(bend.Degrees) * sin, 0, cos));
        return (new Vector3(side * (1 - cos), 0, sin) * Bend.Radius + ahead * (metres - inside), ahead);
    };

    static SceneObject Points(Piece piece, Func<float, (Vector3 At, Vector3 Ahead)> way, bool isLast)
    {
        var points = new SceneObject("MainWay");
        var end = isLast ? piece.Length - 6 : piece.Length - PointEvery / 2;
        for (var metres = 0f; metres < end; metres += PointEvery)
        {
            // After an accident one goes on from one of them: not in the midst of a street.
            if (piece is Crossing && MathF.Abs(metres - piece.Length / 2) < 9)
                continue;
            var (at, ahead) = way(metres);
            var point = new SceneObject("point", at, float.RadiansToDegrees(MathF.Atan2(ahead.X, ahead.Z))) { new Waypoint() };
            points.Add(point);
        }
        return points;
    }

    // Where streets cross, in metres from there, so far as they can be seen from this block.
    float[] StreetsFrom(int number, float from)
    {
        var streets = new List<float>();
        var begin = -course.Take(number).Sum(piece => piece.Length) - from;
        foreach (var piece in course)
        {
            if (piece is Crossing)
                streets.Add(begin + piece.Length / 2);
            begin += piece.Length;
        }
        return [.. streets];
    }

    // Each band goes on below the next higher one: from the side one would see through the gap.
    Mesh Land(Piece piece, Func<float, (Vector3 At, Vector3 Ahead)> way, float from, float to, Random dice)
    {
        var (left, right) = piece is Bend bend ? bend.Degrees < 0 ? (Bend.Radius - 2, Wide) : (Wide, Bend.Radius - 2) : (Wide, Wide);
        var step = piece is Bend ? 4 : 60;
        var land = new Paving(way).Band(Hue.Ground, -left, -Half, from, to, -0.02f, step: step);
        if (country == Countries.Coast)
        {
            land.Band(Hue.Ground, Half, 9.5f, from, to, -0.02f, step: step)
                .Band(Hue.Verge, 9.5f, 17, from, to, -0.02f, -0.12f, step)
                .Band(Hue.Verge, 17, 23, from, to, -0.12f, -1.2f, step, worn)
                .Band(Hue.Foam, 21, 22.2f, from, to, -0.86f, -0.95f, step);
        }
        else
        {
            land.Band(Hue.Ground, Half, right, from, to, -0.02f, step: step);
        }
        land.Band(Hue.Verge, -Verge, 0.5f - Half, from, to, 0.01f, step: step)
            .Band(Hue.Verge, Half - 0.5f, Verge, from, to, 0.01f, step: step)
            .Band(Hue.Road, -Half, Half, from, to, 0.03f, step: step);
        // Patches in the asphalt rush by where one looks most.
        for (var at = from + 2; at < to - 4; at += 5 + 6 * dice.NextSingle())
        {
            var side = -3.2f + 5 * dice.NextSingle();
            land.Band(Hue.Road, side, side + 0.8f + dice.NextSingle(), at, at + 1.2f + 2.5f * dice.NextSingle(), 0.036f, tint: worn);
        }
        if (piece is Crossing crossing)
            MarkStreet(land, crossing);
        else
            land.Dashes(Hue.Line, 0, 0.22f, from + 0.8f, to, 2.4f, 2.6f, 0.045f).Edges(from, to, step);
        return land.Build();
    }

    // The yellow box is where one must not be when somebody comes.
    static void MarkStreet(Paving land, Crossing crossing)
    {
        var (middle, half) = (crossing.Length / 2, Streets.HalfWidth(crossing));
        land.Edges(0, middle - half - 1, 60).Edges(middle + half + 1, crossing.Length, 60);
        land.Band(Hue.Line, 0.3f - Half, Half - 0.3f, middle - Roadside.StopLine, middle - Roadside.StopLine + 0.7f, 0.06f, tint: warning);
        for (var i = 0; i < 7 && !crossing.IsRail; i++)
            land.Band(Hue.Line, -3.6f + i * 1.1f, -3.25f + i * 1.1f, middle - half, middle + half, 0.06f, step: 60, tint: warning);
    }

    static IEnumerable<SceneObject> FirstStop =>
    [
        new SceneObject("passenger", new(4.3f, 0, 0.5f), -90),
        new SceneObject("building", new(-17, 0, 14)),
        new SceneObject("Shelter", new(7.4f, 0, 0)) { new MeshDrawer { Mesh = RoadModels.Stop, Material = Material } },
    ];

    IEnumerable<SceneObject> Walkers(Piece piece, Func<float, (Vector3 At, Vector3 Ahead)> way, bool isFirst)
    {
        if (isFirst)
        {
            // One sees him come while the passenger still waits.
            var queue = new SceneObject("Queue", new(6.3f, 0, 2.5f));
            return [queue, Travellers.Latecomer(queue).Put(new(7, 0, 22))];
        }
        if (piece is not Straight { Length: > 12 } || (level + piece.Length) % 2 < 1)
            return [];
        return [Travellers.Walker([Point(1), Point(piece.Length - 1)])];

        SceneObject Point(float metres) => new("point", way(metres).At - new Vector3(Path, 0, 0));
    }

    static IEnumerable<SceneObject> Goal(float length) =>
    [
        new SceneObject("building", new(-17, 0, length - 8)),
        new SceneObject("Gate", new(0, 0, length)) { new MeshDrawer { Mesh = RoadModels.Gate, Material = Material } },
    ];
}

static class Edge
{
    /// <summary>White lines at both sides of the road.</summary>
    public static Paving Edges(this Paving road, float from, float to, float step) => road
        .Band(Hue.Line, -3.7f, -3.5f, from, to, 0.045f, step: step)
        .Band(Hue.Line, 3.5f, 3.7f, from, to, 0.045f, step: step);
}
