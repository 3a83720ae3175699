namespace Fairground.Engine;

/// <summary>What the canvas groups and masks around an element do to it. Clip is in canvas units.</summary>
readonly record struct Surround(float Alpha, Rect Clip, bool LetsPointerThrough)
{
    /// <summary>Everything above an object, up to the window's own edge.</summary>
    public static Surround Above(SceneObject thing, in Paper paper) =>
        thing.Parent is { } parent ? Above(parent, paper).With(parent, paper) : new Surround(1, paper.VisibleArea, false);

    /// <summary>The same for what hangs below a further object.</summary>
    public Surround With(SceneObject thing, in Paper paper)
    {
        var inner = this;
        if (thing.Get<CanvasGroup>() is { Enabled: true } group)
        {
            inner = inner with
            {
                Alpha = Alpha * Math.Clamp(group.Alpha, 0, 1),
                LetsPointerThrough = LetsPointerThrough || group.LetsPointerThrough,
            };
        }
        if (thing.Get<Mask>() is { Enabled: true } mask)
            inner = inner with { Clip = Overlap(Clip, paper.BoundsOf(mask.Rect)) };
        return inner;
    }

    static Rect Overlap(Rect a, Rect b)
    {
        var x = MathF.Max(a.X, b.X);
        var y = MathF.Max(a.Y, b.Y);
        return new Rect(x, y, MathF.Max(0, MathF.Min(a.Right, b.Right) - x), MathF.Max(0, MathF.Min(a.Top, b.Top) - y));
    }
}
