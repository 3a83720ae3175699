using System.Numerics;

namespace Fairground.Runtime;

public enum SnapDirection
{
    Horizontal = 0,
    Vertical = 1,
}

/// <summary>Moves a list to one of its items. A drag by the player ends that movement.</summary>
public sealed class DragSnapper : BehaviourBase, IBeginDrag, IEndDrag
{
    Routine? snapping;
    int itemCount = 1;

    /// <summary>Found on the same object if it isn't named.</summary>
    public ScrollView? ScrollRect { get; set; }

    public SnapDirection Direction { get; set; }

    /// <summary>How far the list has come after a part of the time.</summary>
    public Curve Curve { get; set; } = new() { { 0, 0 }, { 1, 1 } };

    /// <summary>Whole lists a second.</summary>
    public float Speed { get; set; } = 8;

    /// <summary>The speed of a list of one item: longer ones move more slowly.</summary>
    public float SpeedInterpolation { get; set; } = 8;

    /// <summary>How many items are to be seen at once.</summary>
    public float ElementSize { get; set; } = 3.75f;

    public int ItemCount
    {
        get => itemCount;
        set
        {
            itemCount = value;
            Speed = SpeedInterpolation / value;
        }
    }

    /// <summary>The part of the way from one end to the other that one item takes.</summary>
    public float Delta => 1 / (itemCount - ElementSize);

    protected override bool NeedsRect => true;

    protected override void OnStart() => ScrollRect ??= Get<ScrollView>();

    public void SetItem(int item) => Snap(item);

    public void NextItem(int direction) => Snap(GetTargetPosition() + direction);

    /// <summary>The item that the list stands at.</summary>
    public int GetTargetPosition() => (int)MathF.Round(Position / Delta);

    public void Snap(int position)
    {
        snapping?.Stop();
        if (ScrollRect is null)
            Log.Error("Scroll Rect can not be null", this);
        else if (itemCount >= 2 && float.IsFinite(Delta))
            snapping = Run(MoveTo(GoalOf(position)));
    }

    void IBeginDrag.OnBeginDrag(PointerEvent pointer) => snapping?.Stop();

    void IEndDrag.OnEndDrag(PointerEvent pointer) => snapping?.Stop();

    float Position
    {
        get => ScrollRect is not { } view ? 0 : Direction == SnapDirection.Vertical ? view.Position.Y : view.Position.X;
        set
        {
            var place = ScrollRect!.Position;
            ScrollRect.Position = Direction == SnapDirection.Vertical ? new Vector2(place.X, value) : new Vector2(value, place.Y);
        }
    }

    // The item comes to the middle, except near the ends. Two items have nowhere to go.
    float GoalOf(int item)
    {
        if (item > itemCount - 3)
            return itemCount > 2 ? 1 : 0;
        return item <= 1 ? 0 : Delta * (item - (ElementSize - 1) / 2);
    }

    IEnumerator<Wait> MoveTo(float goal)
    {
        var start = Position;
        var duration = MathF.Abs(goal - start) / Speed;
        // Where there is no way to go there is no time to share out either.
        for (var timer = 0f; timer < 1 && duration > 0;)
        {
            timer = MathF.Min(1, timer + Time.Delta / duration);
            Position = float.Lerp(start, goal, Curve.At(timer));
            yield return Wait.FrameEnd;
        }
        Position = goal;
    }
}
