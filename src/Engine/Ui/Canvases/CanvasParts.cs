using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// What hangs on a canvas, flat and in drawing order, so that neither painting nor the pointer climbs through the
/// tree. Collected anew when something came or went; what moved is found by comparing versions.
/// </summary>
sealed class CanvasParts(Canvas canvas)
{
    struct Part
    {
        public SceneObject Object;
        public int Frame;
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
    readonly List<ICanvasGuest> guests = [];
    Paper paper;
    int seenMoves = -1;

    public bool IsCollected { get; set; }

    /// <summary>Something looks different since it was last painted.</summary>
    public bool IsChanged { get; set; }

    /// <summary>
    /// Whether an object is on the same canvas as its parent. A canvas without an order is only a switch; one with an
    /// order has parts of its own.
    /// </summary>
    public static bool Include(SceneObject child) =>
        child.Active && child.Get<Canvas>() is null or { IsRunning: true, Order: null };

    /// <summary>The topmost object at a point that stops the pointer.</summary>
    public SceneObject? Find(Vector2 point)
    {
        Refresh();
        var all = CollectionsMarshal.AsSpan(parts);
        for (var i = all.Length - 1; i >= 0; i--)
        {
            if (all[i].Bounds.Contains(point) && Stops(all[i], point))
                return all[i].Object;
        }
        return null;
    }

    /// <summary>
    /// Whether the player can get at a thing, as far as this canvas knows: null when he meets neither the thing here nor anything that
    /// covers the window.
    /// </summary>
    public bool? Reach(SceneObject thing)
    {
        Refresh();
        var all = CollectionsMarshal.AsSpan(parts);
        for (var i = all.Length - 1; i >= 0; i--)
        {
            if (all[i].Object == thing)
                return !frames[all[i].Frame].Surround.LetsPointerThrough;
            if (IsCover(all[i]) && !all[i].Object.IsWithin(thing))
                return false;
        }
        return null;
    }

    /// <summary>Paints everything anew if something has changed.</summary>
    public void Paint(Painting painting)
    {
        Refresh();
        if (!IsChanged)
            return;
        IsChanged = false;
        painting.Clear();
        foreach (ref readonly var part in CollectionsMarshal.AsSpan(parts))
        {
            var surround = frames[part.Frame].Surround;
            if (surround.Alpha <= 0)
                continue;
            painting.Clip = surround.Clip;
            Paint(painting, part, surround);
        }
    }

    /// <summary>Brings places and surroundings up to date; costs next to nothing where nothing moved.</summary>
    void Refresh()
    {
        if (!IsCollected)
            CollectAll();
        paper = new Paper(canvas);
        RefreshFrames();
        foreach (var guest in guests)
            IsChanged |= guest.IsChanged;
        if (seenMoves != Transform.Moves)
            RefreshParts();
    }

    void RefreshParts()
    {
        seenMoves = Transform.Moves;
        foreach (ref var part in CollectionsMarshal.AsSpan(parts))
        {
            var transform = part.Object.Transform;
            _ = transform.Matrix;
            if (transform.Version == part.Version)
                continue;
            part.Version = transform.Version;
            part.Bounds = transform is RectTransform rect ? paper.BoundsOf(rect) : default;
            // Nobody sees what moves in a window that is faded out.
            IsChanged |= frames[part.Frame].Surround.Alpha > 0;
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
        guests.Clear();
        frames.Add(default);
        Collect(canvas.Object, 0);
        IsCollected = IsChanged = true;
        seenMoves = -1;
    }

    void Collect(SceneObject thing, int frame)
    {
        if (thing.Get<CanvasGroup>() is not null || thing.Get<Mask>() is not null)
        {
            frames.Add(new Frame { Object = thing, Outer = frame });
            frame = frames.Count - 1;
        }
        parts.Add(new Part { Object = thing, Frame = frame, Version = -1 });
        foreach (var component in thing.Components)
        {
            if (component is Element element)
                element.Parts = this;
            else if (component is ICanvasGuest guest)
                guests.Add(guest);
        }
        foreach (var child in thing.Children)
        {
            if (Include(child))
                Collect(child, frame);
        }
    }

    void Paint(Painting painting, in Part part, in Surround surround)
    {
        var transform = part.Object.Transform;
        var corner = transform is RectTransform rect ? rect.Local : default;
        var place = paper.MatrixOf(transform);
        var cornerPlace = Matrix3x2.CreateTranslation(corner.Position) * place;
        foreach (var component in part.Object.Components)
        {
            if (!component.IsRunning)
                continue;
            try
            {
                if (component is Element element && part.Bounds.Grow(element.Overhang).Overlaps(surround.Clip))
                    element.Paint(painting, cornerPlace, corner.Size, element.Tint.WithAlpha(element.Tint.A * surround.Alpha));
                else if (component is ICanvasGuest guest)
                    guest.Paint(painting, place, surround.Alpha);
            }
            catch (Exception e)
            {
                Log.Exception(e, component);
            }
        }
    }

    bool Stops(in Part part, Vector2 point)
    {
        var surround = frames[part.Frame].Surround;
        return part.Object.Rect is { } rect && surround.Clip.Contains(point)
            && !surround.LetsPointerThrough && rect.Local.Contains(paper.ToLocal(rect, point)) && Stops(part.Object);
    }

    /// <summary>Stops the pointer wherever it is.</summary>
    bool IsCover(in Part part)
    {
        const float rounding = 1;
        var surround = frames[part.Frame].Surround;
        return part.Bounds.Grow(rounding).Holds(paper.VisibleArea) && surround.Clip.Grow(rounding).Holds(paper.VisibleArea)
            && !surround.LetsPointerThrough && Stops(part.Object);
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
            stops |= component is IPointerHandler { IsListening: true } or Element { IsSolid: true };
        }
        return stops;
    }
}
