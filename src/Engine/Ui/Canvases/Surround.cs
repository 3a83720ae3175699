namespace Fairground.Engine;

/// <summary>What the canvas groups and masks around an element do to it. Clip is in canvas units.</summary>
readonly record struct Surround(float Alpha, Rect Clip, bool LetsPointerThrough)
{
    /// <summary>Everything above an object, up to the window's own edge.</summary>
    public static Surround Above(SceneObject thing, in Paper paper)
    {
        if (thing.Parent is not { } parent)
            return new Surround(1, paper.VisibleArea, false);
        var around = Above(parent, paper).With(parent, paper);
        return thing.Get<Canvas>() is { LiesOverMasks: true } ? around with { Clip = paper.VisibleArea } : around;
    }

    /// <summary>The same for what hangs below a further object.</summary>
    public Surround With(SceneObject thing, in Paper paper)
    {
        var inner = this;
        if (thing.Get<CanvasGroup>() is { Enabled: true } group)
        {
            inner = inner with
            {
                Alpha = Alpha * Math.Clamp(group.Alpha, 0, 1),
                LetsPointerThrough = LetsPointerThrough || group.LetsPointerThrough || group.IsFadingOut,
            };
        }
        if (thing.Get<Mask>() is { Enabled: true } mask)
            inner = inner with { Clip = Clip.Cut(paper.BoundsOf(mask.Rect)) };
        return inner;
    }
}
