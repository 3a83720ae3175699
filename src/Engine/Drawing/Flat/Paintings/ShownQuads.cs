/*
 * Finds where a painting looks different by comparing its new quads with a copy of those last
 * shown. Compare pairs the batches by position, then the quads within them, and adds the old and
 * new rectangle of each differing pair to the patches. At its end it replaces the copy, because
 * the next Build clears the geometry's own lists. After Forget the copy can't be relied on, so the
 * next Compare reports the whole picture.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>Remembers what was last shown of a painting, to know where the next one looks different.</summary>
sealed class ShownQuads
{
    readonly List<PaintBatch> batches = [];
    FlatVertex[] flats = [];
    BoxVertex[] boxes = [];
    /// <summary>
    /// True from the start: with nothing kept yet, the first Compare finds each quad new.
    /// </summary>
    bool isKnown = true;

    /// <summary>Something else is shown by now.</summary>
    public void Forget() => isKnown = false;

    /// <param name="toPicture">From the canvas to the picture, where both axes go from 0 to 1.</param>
    public void Compare(PaintGeometry now, Vector2 toPicture, Patches patches)
    {
        if (!isKnown)
            patches.AddWhole();
        for (var i = 0; i < Math.Max(batches.Count, now.Batches.Count) && !patches.IsWhole; i++)
        {
            // A missing batch becomes a default one, which is of kind 0, Box, and has no quads.
            var (old, next) = (i < batches.Count ? batches[i] : default, i < now.Batches.Count ? now.Batches[i] : default);
            // Those of another kind have nothing in common.
            if (old.Kind != next.Kind)
                Compare(now, next.Kind, default, next, toPicture, patches);
            Compare(now, old.Kind, old, old.Kind == next.Kind ? next : default, toPicture, patches);
        }
        batches.Clear();
        batches.AddRange(now.Batches);
        Keep(ref flats, now.Flats.Vertices);
        Keep(ref boxes, now.Boxes.Vertices);
        isKnown = true;
    }

    void Compare(PaintGeometry now, int kind, PaintBatch old, PaintBatch next, Vector2 toPicture, Patches patches)
    {
        if (kind == PaintKinds.Box)
            Compare<BoxVertex>(Of(boxes, old), Of(now.Boxes.Vertices, next), toPicture, patches);
        else
            Compare<FlatVertex>(Of(flats, old), Of(now.Flats.Vertices, next), toPicture, patches);
    }

    static void Compare<T>(ReadOnlySpan<T> old, ReadOnlySpan<T> next, Vector2 toPicture, Patches patches) where T : unmanaged, IPaintVertex
    {
        // Quads are paired by position, so one added in the middle shifts those behind it and can
        // make them differ too.
        for (var i = 0; i < Math.Max(old.Length, next.Length); i += 4)
        {
            var former = i < old.Length ? old.Slice(i, 4) : default;
            var present = i < next.Length ? next.Slice(i, 4) : default;
            if (MemoryMarshal.AsBytes(former).SequenceEqual(MemoryMarshal.AsBytes(present)))
                continue;
            // Both places need painting: what lay beneath the old one may show again.
            Add(former, toPicture, patches);
            Add(present, toPicture, patches);
            // Keeps the farthest shift of a first corner, in canvas units: from (10, 5) to (13, 9)
            // is 5.
            if (!former.IsEmpty && !present.IsEmpty)
                patches.Motion = MathF.Max(patches.Motion, Vector2.Distance(PlaceOf(former[0]), PlaceOf(present[0])));
        }
    }

    static Vector2 PlaceOf<T>(in T corner) where T : unmanaged, IPaintVertex => new(corner.Place.X, corner.Place.Y);

    static void Add<T>(ReadOnlySpan<T> quad, Vector2 toPicture, Patches patches) where T : unmanaged, IPaintVertex
    {
        const int softEdge = 1;
        if (quad.IsEmpty)
            return;
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (ref readonly var corner in quad)
        {
            (min, max) = (Vector2.Min(min, PlaceOf(corner)), Vector2.Max(max, PlaceOf(corner)));
        }
        patches.Add(Rect.Between(min * toPicture, max * toPicture), softEdge);
    }

    /// <summary>
    /// Batches count quads: First 3 and Count 2 are vertices 12 to 19.
    /// </summary>
    static ReadOnlySpan<T> Of<T>(ReadOnlySpan<T> vertices, PaintBatch batch) => vertices.Slice(4 * batch.First, 4 * batch.Count);

    static void Keep<T>(ref T[] kept, ReadOnlySpan<T> vertices)
    {
        // The array never shrinks, so older vertices may remain behind the new ones; the kept
        // batches don't reach that far.
        if (kept.Length < vertices.Length)
            kept = new T[vertices.Length * 3 / 2];
        vertices.CopyTo(kept);
    }
}
