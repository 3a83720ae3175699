namespace Fairground.Rovanta;

/// <summary>A piece of road. The next one begins where it ends.</summary>
abstract record Piece(float Length);

sealed record Straight(float Length) : Piece(Length);

/// <summary>Turns to the right for positive degrees, on a radius that no vehicle minds.</summary>
sealed record Bend(float Degrees) : Piece(MathF.Abs(float.DegreesToRadians(Degrees)) * Radius)
{
    public const float Radius = 60;
}

/// <summary>Another street crosses the road in its middle, with traffic on one lane or on two.</summary>
sealed record Crossing(params Flow[] Flows) : Piece(40)
{
    public bool IsRail => Flows[0].Kind == FlowKind.Train;
}

/// <summary>What comes along one lane of a street: groups of vehicles, with a longer pause after each.</summary>
/// <param name="Speed">In metres a second.</param>
/// <param name="Delay">The least number of seconds from one vehicle of a group to the next.</param>
/// <param name="Pause">Seconds after each group, on top of the delay.</param>
sealed record Flow(bool FromLeft, float Speed, float Delay, int Group, float Pause, FlowKind Kind = FlowKind.Cars);

enum FlowKind
{
    Cars,
    Buses,
    Money,
    Train,
}

/// <summary>
/// The pieces of each level, by a few rules. What is new comes first alone and slow, and then joins all else.
/// </summary>
static class Course
{
    const int FirstBends = 1, FirstPairs = 2, FirstMoney = 4, FirstBuses = 6, FirstTrain = 7, FirstTwins = 15, AllPairs = 21,
        FirstFastStreet = 27, SecondFastStreet = 45;

    /// <summary>How many levels teach. What comes later is spread over all others.</summary>
    const int Lessons = 12;

    /// <summary>With each of these levels the road gets another street, after the seven of the lessons.</summary>
    static readonly int[] furtherStreets = [18, 36];

    /// <summary>The road never turns farther away from where the player looks, in degrees.</summary>
    const float MostHeading = 50;

    static readonly float[] bends = [25, -25, 35, -35, 20, -40, 40, -20];

    /// <param name="level">From 0.</param>
    public static IReadOnlyList<Piece> Of(int level)
    {
        var dice = new Random(7001 + level * 31);
        var course = new List<Piece> { new Straight(34) };
        var heading = 0f;
        for (var street = 0; street < StreetsOf(level); street++)
        {
            // Twins lie so near to each other that one looks at both, with room to wait between them.
            var isTwin = level >= FirstTwins && street % 3 == 2;
            if (level >= FirstBends && street > 0 && !isTwin)
            {
                var bend = bends[(level * 3 + street) % bends.Length];
                bend = MathF.Abs(heading + bend) > MostHeading ? -bend : bend;
                heading += bend;
                course.Add(new Bend(bend));
            }
            if (!isTwin)
                course.Add(new Straight(dice.Next(10, 25)));
            course.Add(Street(level, street, dice));
        }
        course.Add(new Straight(44));
        return course;
    }

    static int StreetsOf(int level) => Math.Min(3 + (level + 1) / 3, 7) + furtherStreets.Count(first => level >= first);

    /// <summary>From 0 to 1, first in quick steps and then up to the last level. Every fifth level is a rest.</summary>
    static float Hardness(int level)
    {
        const float taught = (Lessons + 1) / 26f;
        var hardness = level < Lessons
            ? (level + 2) / 26f
            : float.Lerp(taught, 1, (level - Lessons + 1f) / (LevelTable.Levels - Lessons));
        return hardness * (level > 4 && level % 5 == 0 ? 0.6f : 1);
    }

    static Crossing Street(int level, int street, Random dice)
    {
        var hardness = Hardness(level);
        if (level >= FirstTrain && level % 3 == 1 && street == 2)
            return new Crossing(new Flow(level % 2 == 0, 26 + 6 * hardness, 6.5f, 1, 0, FlowKind.Train));
        var (speed, delay) = (float.Lerp(8, 15, hardness), float.Lerp(2.6f, 1.25f, hardness));
        if (level >= FirstFastStreet && street == 3 || level >= SecondFastStreet && street == 6)
            return new Crossing(new Flow(level % 2 == 0, speed * 1.45f, delay * 1.5f, 3, 2));
        var kind = level >= FirstBuses && dice.Next(4) == 0 ? FlowKind.Buses
            : level >= FirstMoney && dice.Next(4) == 0 ? FlowKind.Money
            : FlowKind.Cars;
        var isPair = level >= FirstPairs && (street % 2 == 1 || level >= AllPairs);
        return isPair
            ? new Crossing(Lane(fromLeft: true, kind), Lane(fromLeft: false, FlowKind.Cars))
            : new Crossing(Lane(dice.Next(2) == 0, kind));

        Flow Lane(bool fromLeft, FlowKind kind) => new(
            fromLeft, speed * (kind == FlowKind.Buses ? 0.75f : 1), delay, dice.Next(2, 5), float.Lerp(2.4f, 1.6f, hardness), kind);
    }
}
