using System.Diagnostics.CodeAnalysis;

namespace Fairground.Engine;

/// <summary>What lives in scenes and can be destroyed: objects and their components.</summary>
public abstract class SceneThing
{
    bool isLeaving;

    /// <summary>True from the moment the thing has left. References to it may remain: ask <see cref="Living.IsAlive"/>.</summary>
    public bool IsDestroyed { get; internal set; }

    /// <summary>
    /// Destruction was asked for, of this thing or of one that it hangs on. It stays until the frame's updates are done,
    /// but nobody should begin anything with it. Stays true for good.
    /// </summary>
    public bool IsLeaving => isLeaving || Holder is { IsLeaving: true };

    /// <summary>While a tree is being copied: the copy of this thing, so that references can be re-pointed.</summary>
    internal SceneThing? Twin { get; set; }

    /// <summary>Takes effect when this frame's updates are done, or in the first such moment after the given time.</summary>
    public void Destroy(float afterSeconds = 0) => Departures.Add(this, afterSeconds);

    /// <summary>Takes effect inside this call.</summary>
    public void DestroyNow() => Leave();

    /// <summary>What takes this thing along when it leaves.</summary>
    private protected abstract SceneThing? Holder { get; }

    internal void MarkLeaving() => isLeaving = true;

    /// <summary>It is told of its end, and reads as absent from then on.</summary>
    internal abstract void Leave();
}

/// <summary>A destroyed thing reads as absent wherever a reference to it was kept, also through an interface.</summary>
public static class Living
{
    public static bool IsAlive([NotNullWhen(true)] this object? thing) =>
        thing is not null && (thing is not SceneThing { IsDestroyed: true });

    /// <summary>The thing itself or null: for <c>?.</c> and <c>??</c>.</summary>
    public static T? Alive<T>(this T? thing) where T : class => thing.IsAlive() ? thing : null;
}
