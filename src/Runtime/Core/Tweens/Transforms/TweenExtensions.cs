/*
 * Gives transforms short calls for pulses and slides, which fill in the missing values and end in
 * the one static Tween. That hands them to the tween container, and from there they go to the
 * chosen service.
 */
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The movements of pressed buttons and of panels. Without a service for them their action runs at once.</summary>
public static class TweenExtensions
{
    /// <summary>
    /// A scale for each axis, not a share of the present one: a transform at 1 goes to 0.95 and,
    /// with PingPong, back to 1.
    /// </summary>
    const float PressedSize = 0.95f;

    /// <summary>In each direction.</summary>
    internal const float PressSeconds = 0.04f;

    /// <summary>
    /// Asked for on each call and not kept, so a container that comes or goes counts from the next
    /// call on.
    /// </summary>
    static ITweenAnimation? Container => StaticType.TweenContainer.Instance<ITweenAnimation>();

    /// <summary>
    /// In TweenAnimation, callbackOnFinish decides how often the action runs: with 3 cycles once if
    /// it is true, three times if it is false.
    /// </summary>
    public static void Tween(Transform transform, Action? onEndCallback, TweenParameter parameter, Vector3 start,
        Vector3 target, float time, float delay, TweenMode mode, int cycles, bool callbackOnFinish)
    {
        if (Container is { } container)
            container.Tween(transform, onEndCallback, parameter, start, target, time, delay, mode, cycles, callbackOnFinish);
        else
            onEndCallback?.Invoke();
    }

    /// <summary>The pulse of a pressed button, and then its action.</summary>
    public static void TweenScale(this Transform transform, Action? onEndCallback, TweenMode mode = TweenMode.PingPong,
        int cycles = 1) => transform.TweenScale(onEndCallback, PressedSize, PressSeconds, mode, cycles, false);

    public static void TweenScale(this Transform transform, Action? onEndCallback, float size, float time, TweenMode mode,
        int cycles, bool callbackOnFinish) => Tween(transform, onEndCallback, TweenParameter.Scale, transform.LocalScale,
        new Vector3(size), time, 0, mode, cycles, callbackOnFinish);

    public static void TweenScale(this Transform transform, Action? onEndCallback, Vector3 startScale, Vector3 targetScale,
        float time, TweenMode mode, int cycles) =>
        Tween(transform, onEndCallback, TweenParameter.Scale, startScale, targetScale, time, 0, mode, cycles, false);

    public static void TweenPosition(this Transform transform, Action? onEndCallback, Vector3 startValue, Vector3 targetValue,
        float time, TweenMode mode, int cycles, float delay) =>
        Tween(transform, onEndCallback, TweenParameter.Position, startValue, targetValue, time, delay, mode, cycles, false);

    /// <summary>
    /// The start is the position at the moment of this call.
    /// </summary>
    public static void TweenPosition(this Transform transform, Action? onEndCallback, Vector3 targetValue, float time,
        TweenMode mode) => transform.TweenPosition(onEndCallback, transform.LocalPosition, targetValue, time, mode, 1, 0);

    /// <summary>
    /// TweenAnimation stops its routines here without running their callbacks, so an action that is
    /// still to come is dropped.
    /// </summary>
    public static void StopAllTweens(this Transform transform) => Container?.Stop(transform);
}
