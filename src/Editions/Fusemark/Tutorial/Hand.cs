/*
 * Plays a gesture in a loop: Show chooses it and restarts the clock, and OnLateUpdate measures
 * both ends anew in each frame, pulsing for a tap and gliding for a way.
 */
using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>Shows a gesture again and again, wherever its ends are by now.</summary>
public sealed class Hand : UIBase
{
    const float WaySeconds = 1.1f;
    const float PauseSeconds = 0.4f;
    const float TapSeconds = 1;
    const float TapSize = 1.2f;

    Gesture? gesture;
    float time;

    public CanvasGroup? CanvasGroup { get; set; }

    /// <summary>Null hides it.</summary>
    internal void Show(Gesture? next)
    {
        // A gesture that is out of reach counts as null. An equal one returns below, so repeated
        // calls don't restart the loop.
        var shown = next is { IsPossible: true } ? next : null;
        if (shown == gesture)
            return;
        (gesture, time) = (shown, 0);
        CanvasGroup?.Alpha = shown is null ? 0 : 1;
    }

    protected override void OnLateUpdate()
    {
        if (gesture is not { } shown || !shown.From.IsAlive())
            return;
        var length = shown.To is null ? TapSeconds : PauseSeconds + WaySeconds;
        time += Time.UnscaledDelta;
        if (time >= length)
        {
            time = 0;
            Effects?.Play(FieldEffects.Attention, Transform, false);
        }
        var way = shown.To is { } to && to.IsAlive() ? MiddleOf(to) - MiddleOf(shown.From) : Vector3.Zero;
        // The clamp holds the hand at the start for 0.4 seconds; at 0.95 it is halfway, for 0.55 /
        // 1.1 = 0.5.
        Transform.Position = MiddleOf(shown.From) + way * Easing.At(Ease.InOutSine, Math.Clamp((time - PauseSeconds) / WaySeconds, 0, 1));
        // One cosine wave: scale 1 at 0, 1.2 at half a second, and 1 again at the end, so the loop
        // closes without a jump.
        var press = shown.To is null ? 0.5f - 0.5f * MathF.Cos(time / TapSeconds * MathF.Tau) : 0;
        Transform.LocalScale = new Vector3(float.Lerp(1, TapSize, press));
    }

    static Vector3 MiddleOf(RectTransform place)
    {
        var middle = place.Local.Center;
        return place.ToWorld(new Vector3(middle, 0));
    }
}
