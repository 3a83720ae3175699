/*
 * Lays a frame around a target: Show sets it and restarts the age, and OnLateUpdate measures it
 * anew in each frame, so the frame follows a target that moves.
 */
using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>A frame that closes in on a part of the screen, and stays around it.</summary>
public sealed class Spotlight : UIBase
{
    const float FirstSize = 3;
    const float CloseSeconds = 0.35f;
    const float Margin = 14;

    RectTransform? target;
    float age;

    public CanvasGroup? CanvasGroup { get; set; }

    /// <summary>Null puts it out.</summary>
    public void Show(RectTransform? next)
    {
        // PanelTutorial calls this every 0.2 seconds; without the return, the closing of 0.35
        // seconds would begin again each time.
        if (next == target)
            return;
        (target, age) = (next, 0);
        CanvasGroup?.Alpha = next is null ? 0 : 1;
    }

    protected override void OnLateUpdate()
    {
        if (target is null || !target.IsAlive())
            return;
        age += Time.UnscaledDelta;
        var area = target.Local;
        var (from, to) = (target.ToWorld(new(area.Position, 0)), target.ToWorld(new(area.Position + area.Size, 0)));
        Transform.Position = (from + to) / 2;
        // The margin counts on both sides: a target of 100 by 40 gets a frame of 128 by 68.
        Rect.SizeDelta = new Vector2(to.X - from.X, to.Y - from.Y) + new Vector2(2 * Margin);
        Transform.LocalScale = new Vector3(float.Lerp(FirstSize, 1, Easing.At(Ease.OutCubic, Math.Min(1, age / CloseSeconds))));
    }
}
