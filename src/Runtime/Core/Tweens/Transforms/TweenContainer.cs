/*
 * Passes each call on to the service that TweenType names. Without one, Tween runs its callback at
 * once, so that the action behind a button still happens, though nothing moves.
 */
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Hands transform tweens on to the service that an edition has chosen for them.</summary>
public sealed class TweenContainer : TweenAnimationBase, ITweenAnimation
{
    ITweenAnimation? controller;

    public StaticType TweenType { get; set; } = StaticType.TweenAnimation;

    public override StaticType StaticType => StaticType.TweenContainer;

    /// <summary>
    /// Looked up on first use and kept until Alive() turns it down, then looked up again. A new
    /// TweenType therefore has no effect while the service held is still accepted.
    /// </summary>
    ITweenAnimation? Controller => controller.Alive() ?? (controller = TweenType.Instance<ITweenAnimation>());

    public override void Tween(Transform transform, Action? onEndCallback, TweenParameter parameter, Vector3 start,
        Vector3 target, float time, float delay, TweenMode mode, int cycles, bool callbackOnFinish)
    {
        if (Controller is { } service)
            service.Tween(transform, onEndCallback, parameter, start, target, time, delay, mode, cycles, callbackOnFinish);
        else
            onEndCallback?.Invoke();
    }

    public override void Stop(Transform? transform) => Controller?.Stop(transform);

    public string CreateSequence(IReadOnlyList<string>? tweens, int loops) => Controller?.CreateSequence(tweens, loops) ?? "";

    public string CreateSequenceComplex(IReadOnlyList<string>? tweens, int loops) =>
        Controller?.CreateSequenceComplex(tweens, loops) ?? "";

    public void AppendInterval(string? sequenceID, float time) => Controller?.AppendInterval(sequenceID, time);
}
