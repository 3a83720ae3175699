using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// What hangs on a canvas, flat and in drawing order, so that neither drawing nor the pointer climbs through the
/// tree. Collected anew when something came or went; what moved is found by comparing versions.
/// </summary>
sealed class CanvasParts(Canvas canvas)
{
    struct Part
    {
        public SceneObject Object;

        /// <summary>Set for a canvas within this one, which keeps its own parts.</summary>
        public Canvas? Inner;
        public int Surround;
        public int Version;

        /// <summary>In canvas units from the canvas's lower left corner.</summary>
        public Rect Bounds;
    }

    /// <summary>An object whose group or mask concerns all parts that name it.</summary>
    struct Frame
    {
        public SceneObject? Object;
        public int Outer;
        public Surround Surround;
    }

    readonly List<Part> parts = [];
    readonly List<Frame> frames = [];
    Paper paper;

    public bool IsCollected { get; set; }

    /// <summary>Something looks different since it was last drawn.</summary>
    public bool IsChanged { get; set; }

    /// <summary>The topmost object at a point that stops the pointer.</summary>
    public SceneObject? Find(Vector2 point)
    {
        Refresh();
        for (var i = parts.Count - 1; i >= 0; i--)
        {
            var part = parts[i];
            var found = part.Inner is { } inner ? inner.Parts.Find(point) : Stops(part, point) ? part.Object : null;
            if (found is not null)
                return found;
        }
        return null;
    }

    /// <summary>Brings places and surroundings up to date; costs next to nothing where nothing moved.</summary>
    public void Refresh()
    {
        if (!IsCollected)
            CollectAll();
        paper = new Paper(canvas);
        RefreshFrames();
        foreach (ref var part in CollectionsMarshal.AsSpan(parts))
        {
            var transform = part.Object.Transform;
            _ = transform.Matrix;
            if (transform.Version == part.Version)
                continue;
            part.Version = transform.Version;
            part.Bounds = transform is RectTransform rect ? paper.BoundsOf(rect) : paper.VisibleArea;
            IsChanged = true;
        }
    }

    void RefreshFrames()
    {
        foreach (ref var frame in CollectionsMarshal.AsSpan(frames))
        {
            var surround = frame.Object is null
                ? Surround.Above(canvas.Object, paper)
                : frames[frame.Outer].Surround.With(frame.Object, paper);
            IsChanged |= surround != frame.Surround;
            frame.Surround = surround;
        }
    }

    void CollectAll()
    {
        parts.Clear();
        frames.Clear();
        frames.Add(default);
        Collect(canvas.Object, 0);
        IsCollected = IsChanged = true;
    }

    void Collect(SceneObject thing, int frame)
    {
        if (thing.Get<CanvasGroup>() is not null || thing.Get<Mask>() is not null)
        {
            frames.Add(new Frame { Object = thing, Outer = frame });
            frame = frames.Count - 1;
        }
        parts.Add(new Part { Object = thing, Surround = frame, Version = -1 });
        foreach (var child in thing.Children)
        {
            if (!child.Active)
                continue;
            if (child.Get<Canvas>() is not { } inner)
                Collect(child, frame);
            else if (inner is { IsRunning: true, Order: null })
                parts.Add(new Part { Object = child, Inner = inner, Version = -1 });
        }
    }

    bool Stops(in Part part, Vector2 point)
    {
        var surround = frames[part.Surround].Surround;
        return part.Object.Rect is { } rect && part.Bounds.Contains(point) && surround.Clip.Contains(point)
            && !surround.LetsPointerThrough && rect.Local.Contains(paper.ToLocal(rect, point)) && Stops(part.Object);
    }

    static bool Stops(SceneObject thing)
    {
        var stops = false;
        foreach (var component in thing.Components)
        {
            if (!component.IsRunning || component.IsLeaving)
                continue;
            if (component is Element { LetsPointerThrough: true })
                return false;
            stops |= component is IPointerHandler or Element { IsSolid: true };
        }
        return stops;
    }
}
