using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// The parts of a picture that have to be drawn anew, in whole pixels. Close ones are joined: a few large ones cost
/// less than many small ones.
/// </summary>
/// <param name="most">More than these are joined into one.</param>
sealed class Patches(int most = 8)
{
    readonly List<Rect> patches = [];
    Vector2 size;

    public ReadOnlySpan<Rect> All => CollectionsMarshal.AsSpan(patches);

    /// <summary>The picture is to be drawn anew as a whole.</summary>
    public bool IsWhole { get; private set; }

    /// <summary>How far anything on canvases has moved since the last picture, in their units.</summary>
    public float Motion { get; set; }

    /// <summary>How much of the picture they are, from 0 to 1.</summary>
    public float Part
    {
        get
        {
            var sum = 0f;
            foreach (var patch in patches)
                sum += Content(patch);
            return sum / (size.X * size.Y);
        }
    }

    public void Begin(Vector2 pictureSize)
    {
        size = pictureSize;
        patches.Clear();
        (IsWhole, Motion) = (false, 0);
    }

    public void AddWhole()
    {
        patches.Clear();
        patches.Add(new Rect(0, 0, size.X, size.Y));
        IsWhole = true;
    }

    /// <param name="seen">Where from 0 to 1 in both directions.</param>
    /// <param name="margin">In pixels.</param>
    public void Add(Rect seen, float margin)
    {
        if (IsWhole)
            return;
        var low = Vector2.Max(Vector2.Zero, Floor(seen.Position * size - new Vector2(margin)));
        var high = Vector2.Min(size, Floor(new Vector2(seen.Right, seen.Top) * size + new Vector2(margin + 1)));
        if (low.X >= high.X || low.Y >= high.Y)
            return;
        Join(Rect.Between(low, high));
        if (patches.Count > most)
            JoinAll();
        if (patches.Count == 1 && patches[0].Size == size)
            AddWhole();
    }

    void Join(Rect added)
    {
        for (var i = 0; i < patches.Count; i++)
        {
            var both = patches[i].Around(added);
            if (Content(both) > 1.2f * (Content(patches[i]) + Content(added)))
                continue;
            patches.RemoveAt(i);
            // It may reach others now.
            (added, i) = (both, -1);
        }
        patches.Add(added);
    }

    void JoinAll()
    {
        var all = patches[0];
        foreach (var patch in patches)
            all = all.Around(patch);
        patches.Clear();
        patches.Add(all);
    }

    static float Content(Rect rect) => rect.Width * rect.Height;

    static Vector2 Floor(Vector2 v) => new(MathF.Floor(v.X), MathF.Floor(v.Y));
}
