using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>One lane of the track. It is not seen before it has opened, and faint while it has no ship.</summary>
public sealed class ItemWayFusemark : UIBase, IUIItem
{
    const float EmptyAlpha = 0.4f;
    const float BlinkSeconds = 0.1f;

    Routine? blinkRoutine;

    /// <summary>Two more can't be opened, and have no room.</summary>
    public const int Rows = 10;

    public SceneObject? UnitsRoot { get; set; }

    public CanvasGroup? CanvasGroup { get; set; }

    public Way? Way { get; set; }

    [NotAuthored]
    public ItemUnitSpawnFusemark? Unit { get; set; }

    public UIItemType ItemType => UIItemType.ItemWay;

    /// <summary>Takes its number, counted from the top.</summary>
    public void Initialize(params object?[] parameters)
    {
        var height = 1 - (parameters.Int() + 0.5f) / Rows;
        (Rect.AnchorMin, Rect.AnchorMax) = (new Vector2(0, height), new Vector2(1, height));
        CanvasGroup?.Alpha = 0;
    }

    public void DestroySelf() => Object.Destroy();

    public void SetActive(bool active) => CanvasGroup?.Alpha = active ? 1 : EmptyAlpha;

    public void TweenShip() => Unit?.Transform.TweenScale(null);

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
