using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>One lane of the track. It is not seen before it has opened, and faint while it has no ship.</summary>
public sealed class ItemWayFusemark : UIBase, IUIItem
{
    const float EmptyAlpha = 0.4f;
    const float BlinkSeconds = 0.1f;
    const float PulseSize = 0.95f;
    const float PulseSeconds = 0.04f;

    Routine? blinkRoutine;

    public SceneObject? UnitsRoot { get; set; }

    public CanvasGroup? CanvasGroup { get; set; }

    public Way? Way { get; set; }

    [NotAuthored]
    public ItemUnitSpawnFusemark? Unit { get; set; }

    public UIItemType ItemType => UIItemType.ItemWay;

    public void Initialize(params object?[] parameters) => CanvasGroup?.Alpha = 0;

    /// <summary>So far from the top, as a share of the track.</summary>
    public void Place(float depth) => (Rect.AnchorMin, Rect.AnchorMax) = (new Vector2(0, 1 - depth), new Vector2(1, 1 - depth));

    public void DestroySelf() => Object.Destroy();

    public void SetActive(bool active) => CanvasGroup?.Alpha = active ? 1 : EmptyAlpha;

    /// <summary>Whatever its size is, it becomes a little smaller for a moment.</summary>
    public void TweenShip()
    {
        if (Unit is { Transform: var ship })
            ship.TweenScale(null, PulseSize * ship.LocalScale.X, PulseSeconds, TweenMode.PingPong, 1, false);
    }

    /// <summary>Says that there is no lane left.</summary>
    public void Blink(int times)
    {
        blinkRoutine?.Stop();
        blinkRoutine = Run(BlinkLane(times));
    }

    IEnumerator<Wait> BlinkLane(int times)
    {
        for (var i = 0; i < times; i++)
        {
            SetActive(Unit is null);
            yield return Wait.Seconds(BlinkSeconds);
            SetActive(Unit is not null);
            yield return Wait.Seconds(BlinkSeconds);
        }
    }
}
