using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// Moves and scales parts of the interface: pressed buttons, pop-ups, sliding panels. It runs on real time, so
/// that buttons also act while the game is paused. Take it, by way of <see cref="TweenExtensions"/>, for a pulse or a
/// slide with an action at its end, and <see cref="TweenEngineAPI"/> for all that is longer.
/// </summary>
public sealed class TweenAnimation : TweenAnimationBase
{
    readonly List<TransformTween> running = [];

    public override void Tween(Transform transform, Action? onEndCallback, TweenParameter parameter, Vector3 start,
        Vector3 target, float time, float delay, TweenMode mode, int cycles, bool callbackOnFinish)
    {
        if (parameter is not (TweenParameter.Scale or TweenParameter.Position))
            return;
        var tween = new TransformTween(transform, onEndCallback, parameter, target, time, delay, mode, cycles, callbackOnFinish)
        {
            Start = start,
        };
        if (tween.IsPulse && running.Find(other => other.IsPulse && other.Transform == transform) is { } earlier)
            End(earlier, tween);
        running.Add(tween);
        tween.Routine = Run(Play(tween));
    }

    public override void Stop(Transform? transform)
    {
        for (var i = running.Count - 1; i >= 0; i--)
        {
            if (running[i].Transform == transform)
                running[i].Routine?.Stop();
        }
    }

    // A second press ends the first at once, its action included, and starts from the size that the thing has at rest.
    static void End(TransformTween earlier, TransformTween later)
    {
        if (later.Start == earlier.Value)
            later.Start = earlier.Start;
        earlier.Value = earlier.Start;
        earlier.Routine?.Stop();
        earlier.CallBack();
        later.IsRepeated = true;
    }

    IEnumerator<Wait> Play(TransformTween tween)
    {
        try
        {
            var steps = tween.Play();
            while (steps.MoveNext())
                yield return steps.Current;
        }
        finally
        {
            running.Remove(tween);
        }
    }
}
