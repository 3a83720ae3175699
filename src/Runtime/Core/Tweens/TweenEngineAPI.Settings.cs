/*
 * Finds a play by its id on each call and reads or sets one thing on it. Where Find gives nothing,
 * the setters do nothing and the getters answer 0 for the length and 1 for the time scale. Curve,
 * relative end and loop type reach only a SingleTween; a sequence ignores them.
 */
namespace Fairground.Runtime;

// What can be asked and set of anything that plays. Only a single tween has a curve and a relative end.
public sealed partial class TweenEngineAPI
{
    /// <summary>
    /// For a single tween this covers its rounds without the delay; an endless one counts as one
    /// round.
    /// </summary>
    public float GetDuration(string? id) => plays.Find(id)?.Length ?? 0;

    public float GetTimeScale(string? id) => plays.Find(id)?.TimeScale ?? 1;

    public void SetRelative(string? id, bool rel)
    {
        if (plays.Find(id) is SingleTween tween)
            tween.IsRelative = rel;
    }

    public void SetTarget(string? id, object? target)
    {
        // Anything but a SceneThing, null included, leaves the earlier target in place.
        if (plays.Find(id) is { } play && target is SceneThing thing)
            play.Target = thing;
    }

    public void SetEase(string? id, Ease ease)
    {
        if (plays.Find(id) is SingleTween tween)
            tween.Ease = ease;
    }

    public void SetDelay(string? id, float delay)
    {
        if (plays.Find(id) is { } play)
            play.Delay = delay;
    }

    public void SetLoops(string? id, int loops, LoopType type)
    {
        if (plays.Find(id) is not { } play)
            return;
        play.Loops = loops;
        if (play is SingleTween tween)
            tween.LoopType = type;
    }

    public void OnComplete(string? id, Action? action)
    {
        if (plays.Find(id) is { } play)
            play.Completed = action;
    }

    public void OnStart(string? id, Action? action)
    {
        if (plays.Find(id) is { } play)
            play.Started = action;
    }

    public void SetTimeScale(string? id, float val) => plays.Find(id)?.SetTimeScale(val);
}
