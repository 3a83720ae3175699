using static System.FormattableString;

namespace Fairground.Fusemark;

/// <summary>Gems in heaps: the more are in a pack, the larger is its picture.</summary>
static class GemPiles
{
    const string Folder = "UI/Icons/Gems";

    /// <summary>Where they lie, and how large they are: each heap has those of the one before.</summary>
    static readonly (float X, float Y, float Size)[] places =
    [
        (50, 52, 30), (26, 62, 24), (74, 62, 24), (38, 78, 22), (62, 78, 22),
        (50, 24, 20), (14, 82, 18), (86, 82, 18), (24, 34, 16), (76, 34, 16),
    ];

    static readonly int[] counts = [1, 3, 5, 8, 10];

    static IEnumerable<string> Names => counts.Select(static (_, size) => $"pile{size}");

    public static string PathOf(int size) => $"{Folder}/pile{size}";

    public static Picture Of(int size) => Resources.Load<Picture>(PathOf(size))!;

    [Resource($"{Folder}/*", Names = nameof(Names))]
    static Picture? Pile(string name)
    {
        if (!Names.Contains(name))
            return null;
        var sketch = new Sketch(line: 3.5f);
        // Those in front come last.
        foreach (var (x, y, size) in places.Take(counts[name[^1] - '0']).OrderBy(static place => place.Y))
            Gem(sketch, x, y, size);
        return sketch.ToPicture(name);
    }

    static void Gem(Sketch sketch, float x, float y, float size)
    {
        var (half, top, belt, tip) = (size * 0.55f, y - size * 0.8f, y - size * 0.25f, y + size * 0.8f);
        sketch
            .Solid(Invariant($"M{x - half} {top}H{x + half}L{x + size} {belt}L{x} {tip}L{x - size} {belt}Z"), 0x3FDCC4, 2)
            .Flat(Invariant($"M{x - half} {top}H{x + half}L{x + half * 0.8f} {belt}H{x - half * 0.8f}Z"), 0xFFFFFF, 0.35f);
    }
}
