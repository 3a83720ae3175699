/*
 * Turns a bed's density into the plants to place, each with an index, a position and a scale whose
 * negative X mirrors it. Of picks the case; fixed layouts go through Plain, and the other helpers
 * add sizes, mirroring or small neighbours. Greater Y is further back, and whoever draws must keep
 * the order given, since it decides what covers what. Several cases are lazy and draw their random
 * numbers while being enumerated, so going through one result twice can give two different beds.
 */
using System.Numerics;

namespace Fairground.Grovil;

/// <summary>One plant of a bed.</summary>
/// <param name="Index">Some animations go by it.</param>
readonly record struct PlantPlace(int Index, Vector2 Position, Vector2 Scale)
{
    /// <summary>A small one that hangs on the one before it and moves with it.</summary>
    public bool IsCompanion { get; init; }

    public PlantPlace(int index, Vector2 position) : this(index, position, Vector2.One) { }
}

/// <summary>Where the plants of a bed stand: from its back to its front, so that later ones cover earlier ones.</summary>
static class PlantPlaces
{
    static readonly Vector2[] four = [new(0, 110), new(100, 60), new(-100, 60), new(0, 10)];
    static readonly Vector2[] six = [new(-20, 130), new(45, 95), new(-130, 80), new(110, 60), new(-65, 45), new(0, 10)];

    static readonly Vector2[] seven =
        [new(50, 110), new(-50, 110), new(100, 70), new(0, 70), new(-100, 70), new(50, 30), new(-50, 30)];

    static readonly Vector2[] nine =
        [new(0, 150), new(75, 115), new(-75, 115), new(150, 80), new(0, 80), new(-150, 80), new(75, 45), new(-75, 45), new(0, 10)];

    /// <summary>
    /// Four diamonds of four, round (0, 135), (120, 80), (-120, 80) and (0, 25). Y falls within
    /// each diamond, not across the whole list: (-120, 95) comes after (120, 65), which is 240 to
    /// its side.
    /// </summary>
    static readonly Vector2[] sixteen =
    [
        new(0, 150), new(30, 135), new(-30, 135), new(0, 120), new(120, 95), new(90, 80), new(150, 80), new(120, 65),
        new(-120, 95), new(-90, 80), new(-150, 80), new(-120, 65), new(0, 40), new(30, 25), new(-30, 25), new(0, 10),
    ];

    /// <summary>
    /// Six diamonds, each from back to front: three run from the back to the right, then three from
    /// the left to the front.
    /// </summary>
    static readonly Vector2[] twentyFour =
    [
        new(0, 155), new(-30, 140), new(30, 140), new(0, 125), new(60, 125), new(30, 110), new(90, 110), new(60, 95),
        new(120, 95), new(90, 80), new(150, 80), new(120, 65), new(-120, 100), new(-150, 85), new(-90, 85), new(-120, 70),
        new(-60, 70), new(-90, 55), new(-30, 55), new(-60, 40), new(0, 40), new(-30, 25), new(30, 25), new(0, 10),
    ];

    public static IEnumerable<PlantPlace> Of(SeedsImageDensity density)
    {
        // Asked once, so that plants sharing it are mirrored in step: in C3 the first gets -side
        // and the third side, so these two look opposite ways. In C2 a side of -1 mirrors both
        // plants, while a side of 1 leaves the second alone and asks again for the first.
        var side = ExtensionMethods._50x50() ? -1 : 1;
        // A value without an arm of its own gives an empty bed, not an error; the sixteen places
        // belong to C17.
        return density switch
        {
            SeedsImageDensity.C1 => [new(0, new(0, 30))],
            SeedsImageDensity.C2 =>
            [
                new(0, new(-20, 120), new(side < 0 || ExtensionMethods._50x50() ? -1 : 1, 1)),
                new(0, new(40, 40), new(side, 1)),
            ],
            SeedsImageDensity.C3 => [new(0, new(0, 120), new(-side, 1)), new(1, new(-60, 80)), new(2, new(40, 40), new(side, 1))],
            SeedsImageDensity.C4 => Plain(four),
            SeedsImageDensity.C6 => Plain(six),
            SeedsImageDensity.C7 => Plain(seven),
            SeedsImageDensity.C9 => Plain(nine),
            SeedsImageDensity.C17 => Plain(sixteen),
            SeedsImageDensity.C24 => Plain(twentyFour),
            SeedsImageDensity.C31 =>
                [new(0, new(0, 60), new(-side, 1)), new(1, new(-100, 50), new(-side / 2f, 0.5f)), new(2, new(40, 0), new(side, 1))],
            SeedsImageDensity.C61 => Sized(six, 0.6f, 0.4f),
            SeedsImageDensity.C63 => WithCompanions(),
            SeedsImageDensity.C66 => six.Index().SelectMany(static place => (PlantPlace[])
                [new(place.Index, place.Item + new Vector2(-4, 2), new(-0.6f, 0.6f)), new(place.Index, place.Item - new Vector2(10, 0))]),
            SeedsImageDensity.C92 => Plain(nine).Select(static place => place with { Scale = new(SizeInNine(place.Index)) }),
            SeedsImageDensity.C121 => [new(0, new(0, 80)), .. Turned([new(-100, 50), new(80, 40)], 0.7f, 0.2f)],
            SeedsImageDensity.C131 => [new(0, new(0, 80)), .. Turned([new(-110, 70), new(100, 50), new(-30, 20)], 0.6f, 0.3f)],
            SeedsImageDensity.C641 => six.Index().SelectMany(static place => Pair(place.Index, place.Item)),
            SeedsImageDensity.C1002 => Facing(0.8f, 0.2f, (-60, 70, 1), (60, 30, -1)),
            SeedsImageDensity.C1003 => Facing(0.8f, 0.2f, (0, 70, -side), (-80, 40, 1), (40, 20, side)),
            SeedsImageDensity.C1004 => Facing(0.7f, 0.3f, (-10, 100, 1), (100, 65, -side), (-80, 40, 1), (30, 20, side)),
            SeedsImageDensity.C1005 => EitherWay([new(-10, 110), new(-100, 80), new(100, 70), new(-40, 40), new(40, 20)], 0.7f, 0.3f),
            SeedsImageDensity.C1006 =>
                EitherWay([new(30, 110), new(-85, 100), new(-120, 70), new(0, 50), new(-40, 20), new(40, 10)], 0.6f, 0.4f),
            SeedsImageDensity.C1040 => EitherWay([new(-80, 110), new(50, 110), new(-90, 40), new(50, 40)], 0.8f, 0.2f),
            SeedsImageDensity.C10022 => [new(0, new(-60, 70)), new(1, new(60, 30), new(-0.4f, 0.4f))],
            _ => [],
        };
    }

    static IEnumerable<PlantPlace> Plain(Vector2[] places) => places.Select(static (place, index) => new PlantPlace(index, place));

    /// <summary>
    /// One draw serves both axes, so a plant changes its size without being stretched.
    /// </summary>
    static IEnumerable<PlantPlace> Sized(Vector2[] places, float least, float more) =>
        places.Select((place, index) => new PlantPlace(index, place, new(Draw(least, more))));

    /// <summary>Beside a first one that is larger.</summary>
    static IEnumerable<PlantPlace> Turned(Vector2[] places, float least, float more) => places.Select((place, index) =>
    {
        var size = Draw(least, more);
        // Index 0 belongs to the larger plant that Of lists before these, so counting starts at 1.
        return new PlantPlace(index + 1, place, new(ExtensionMethods._50x50() ? -size : size, size));
    });

    static IEnumerable<PlantPlace> Facing(float least, float more, params (float X, float Y, int Side)[] places) =>
        places.Select((place, index) =>
        {
            var size = Draw(least, more);
            // Side is 1 or -1 and touches only X: (60, 30, -1) with a size of 0.9 gives a scale of
            // (-0.9, 0.9).
            return new PlantPlace(index, new(place.X, place.Y), new(place.Side * size, size));
        });

    static IEnumerable<PlantPlace> EitherWay(Vector2[] places, float least, float more) => places.Select((place, index) =>
    {
        var size = Draw(least, more);
        return new PlantPlace(index, place, new(ExtensionMethods._50x50() ? -1 : size, size));
    });

    static IEnumerable<PlantPlace> WithCompanions()
    {
        const int Companions = 3;
        var rest = Enumerable.Range(0, six.Length).ToList();
        // Strikes out indices until three are left, so three different plants of the six get a
        // companion and the bed holds nine. The loop ends only because remove: true shortens the
        // list.
        while (rest.Count > Companions)
            rest.GetAtRandom(remove: true);
        foreach (var (index, place) in six.Index())
        {
            // The large one must come first, because a companion is tied to the place just before
            // it.
            yield return new(index, place - new Vector2(10, 0));
            if (rest.Contains(index))
                yield return new(index, place + new Vector2(-4, 2), new(-0.6f, 0.6f)) { IsCompanion = true };
        }
    }

    static IEnumerable<PlantPlace> Pair(int index, Vector2 place)
    {
        yield return new(index, place - new Vector2(10, 0));
        // Places 3 and 5 stay alone, so C641 gives ten plants: six large and four small.
        if (index is 3 or 5)
            yield break;
        var size = Draw(0.3f, 0.4f);
        // Stands 20 to the right of the large one and 10 nearer to the front, and shares its
        // index. A result below 8 mirrors it.
        yield return new(index, place + new Vector2(10, -10), new(ExtensionMethods.GetRandom(10) < 8 ? -size : size, size));
    }

    /// <summary>
    /// Goes by the order of nine: 4 is the middle, 1, 2, 6 and 7 are the places next to it, the
    /// rest the four outer corners. Reordering that array would hand the sizes to other places.
    /// </summary>
    static float SizeInNine(int index) => index switch { 4 => 0.9f, 1 or 2 or 6 or 7 => 1.2f, _ => 0.7f };

    static float Draw(float least, float more) => least + ExtensionMethods.GetRandomF(more);
}
