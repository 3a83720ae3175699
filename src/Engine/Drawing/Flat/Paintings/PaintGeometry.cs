/*
 * Turns a painting's recorded things into quads, grouped so that neighbours of one kind are sent
 * together. Build runs three passes: Measure finds what can be seen, Chain asks PaintOrder for
 * each thing's batch and links its members, and the last walks those links to fill Flats, Boxes
 * and Batches. The passes share the scratch array parts, indexed like the painting's things, so
 * their order matters. The results hold until the next Build clears them.
 */
using System.Numerics;

namespace Fairground.Engine;

/// <summary>What goes to the graphics card together. Sheets of pictures are told apart from the last kind upwards.</summary>
static class PaintKinds
{
    /// <summary>
    /// Must match PaintedKind number for number, since Chain casts one to the other. A picture on
    /// sheet 2 becomes kind 5.
    /// </summary>
    public const int Box = 0, Text = 1, Shape = 2, Picture = 3;
}

/// <summary>Neighbouring quads of one kind.</summary>
readonly record struct PaintBatch(int Kind, int First, int Count);

/// <summary>Turns what was recorded into quads, in as few batches as the order of painting allows.</summary>
sealed class PaintGeometry
{
    struct Part
    {
        /// <summary>
        /// Already cut at the clip; a default one marks a thing that Chain leaves out.
        /// </summary>
        public Rect Reach;
        public PictureCopy? Copy;

        /// <summary>The next thing of the same batch.</summary>
        public int Next;
    }

    readonly PaintOrder order = new();
    readonly List<(int First, int Last)> chains = [];
    Part[] parts = [];

    public QuadList<FlatVertex> Flats { get; } = new();

    public QuadList<BoxVertex> Boxes { get; } = new();

    public List<PaintBatch> Batches { get; } = [];

    /// <summary>Some pictures are still being drawn.</summary>
    public bool IsWaiting { get; private set; }

    /// <param name="pictures">None in a test without a window.</param>
    public void Build(Painting painting, PictureStore? pictures, float pixelsPerUnit)
    {
        var things = painting.Things;
        if (parts.Length < things.Length)
            parts = new Part[things.Length * 3 / 2];
        Measure(things, pictures, pixelsPerUnit);
        Chain(things);
        Flats.Clear();
        Boxes.Clear();
        Batches.Clear();
        for (var batch = 0; batch < chains.Count; batch++)
        {
            var kind = order.KindOf(batch);
            // Taken before the quads are added, in the list of this kind: cutting can change how
            // many quads a thing yields.
            var first = CountOf(kind);
            for (var i = chains[batch].First; i >= 0; i = parts[i].Next)
                AddQuads(things[i], parts[i].Copy, painting.Corners, 1 / pixelsPerUnit);
            Batches.Add(new PaintBatch(kind, first, CountOf(kind) - first));
        }
    }

    int CountOf(int kind) => kind == PaintKinds.Box ? Boxes.Count : Flats.Count;

    void Measure(ReadOnlySpan<Painted> things, PictureStore? pictures, float pixelsPerUnit)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        var isWaiting = false;
        for (var i = 0; i < things.Length; i++)
        {
            ref readonly var thing = ref things[i];
            ref var part = ref parts[i];
            part.Reach = Visible(ReachOf(thing), thing.Clip);
            part.Copy = null;
            if (part.Reach.Width <= 0 || part.Reach.Height <= 0 || thing.Tint.A <= 0)
            {
                part.Reach = default;
                continue;
            }
            if (thing.Subject is Picture picture)
            {
                part.Copy = pictures?.Find(picture, PixelsOf(thing, picture, pixelsPerUnit), ref isWaiting);
                // Chain then leaves it out, so AddQuads can count on a copy for each picture it
                // gets.
                if (part.Copy is null)
                    part.Reach = default;
            }
            min = Vector2.Min(min, part.Reach.Position);
            max = Vector2.Max(max, new Vector2(part.Reach.Right, part.Reach.Top));
        }
        IsWaiting = isWaiting;
        // Must come before Chain, as it empties the order's grid and stretches it over this area.
        order.Begin(Rect.Between(min, max));
    }

    void Chain(ReadOnlySpan<Painted> things)
    {
        chains.Clear();
        for (var i = 0; i < things.Length; i++)
        {
            ref var part = ref parts[i];
            if (part.Reach == default)
                continue;
            part.Next = -1;
            var batch = order.Place(part.Reach, (int)things[i].Kind + (part.Copy?.Sheet ?? 0));
            // An index one past the end means that PaintOrder has just opened a batch; its list
            // and chains grow in step.
            if (batch == chains.Count)
            {
                chains.Add((i, i));
                continue;
            }
            // Appending keeps the order of painting: thing 2 joining chain (0, 0) becomes the Next
            // of 0 and makes it (0, 2).
            parts[chains[batch].Last].Next = i;
            chains[batch] = (chains[batch].First, i);
        }
    }

    void AddQuads(in Painted thing, PictureCopy? copy, ReadOnlySpan<ShapeCorner> corners, float pixel)
    {
        switch (thing.Kind)
        {
            case PaintedKind.Box:
                BoxQuads.Add(Boxes, thing, pixel);
                break;
            case PaintedKind.Text:
                TextQuads.Add(Flats, thing, pixel);
                break;
            case PaintedKind.Picture:
                new PictureQuads(Flats, thing, copy!).Add();
                break;
            default:
                ShapeQuads.Add(Flats, thing, corners[thing.Corners]);
                break;
        }
    }

    static Rect ReachOf(in Painted thing) => thing.Kind switch
    {
        PaintedKind.Box => BoxQuads.Reach(thing),
        PaintedKind.Text => TextQuads.Reach(thing),
        _ => thing.Bounds,
    };

    /// <summary>
    /// Without overlap the width or height isn't positive, which Measure checks: reach 0 to 10 and
    /// clip 20 to 30 give left 20, right 10.
    /// </summary>
    static Rect Visible(Rect reach, Rect clip) => Rect.Between(
        Vector2.Max(reach.Position, clip.Position),
        new Vector2(MathF.Min(reach.Right, clip.Right), MathF.Min(reach.Top, clip.Top)));

    // How wide the whole picture is on the screen. A place that swells or shrinks a little, as a pressed button does,
    // doesn't change it: that would ask for another drawing in every frame.
    static float PixelsOf(in Painted thing, Picture picture, float pixelsPerUnit)
    {
        var scale = MathF.Sqrt(MathF.Abs(thing.Place.GetDeterminant()));
        // Rounds to a power of two: scales from about 0.6 to 1.18 give 1, while 1.2 gives 2. The
        // lower limit keeps the logarithm finite at scale 0.
        var steadyScale = MathF.Pow(2, MathF.Ceiling(MathF.Log2(MathF.Max(scale, 0.01f)) - 0.25f));
        // Wide enough to cover both directions: a 200 by 100 picture on a 100 by 100 place counts
        // as 200 wide.
        var width = thing.Slice != default
            ? picture.Size.X
            : MathF.Max(thing.Size.X, thing.Size.Y * picture.Size.X / picture.Size.Y);
        return width * steadyScale * pixelsPerUnit;
    }
}
