using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Moves a content that is larger than itself: by dragging, with the wheel, and on by its own when it was thrown.
/// </summary>
public sealed class ScrollView : Component, ITouchable, IBeginDrag, IDrag, IEndDrag, IWheel
{
    const float UnitsPerNotch = 120;

    /// <summary>What is left of the speed of a thrown content after a second.</summary>
    const float Drift = 0.135f;

    /// <summary>Units per second that no eye sees.</summary>
    const float Rest = 5;

    /// <summary>Faster than that nobody can tell what he is going to hit: a press only stops it.</summary>
    const float Aimable = 200;

    /// <summary>Seconds from eye to hand: whoever stops it may not have seen yet that it has come to its end.</summary>
    const float Reaction = 0.2f;

    const float ReturnHaste = 14;

    /// <summary>How much the last moments of a drag count for its throw: holding still ends it.</summary>
    const float MeasuringHaste = 10;

    /// <summary>Less than rounding leaves behind.</summary>
    const float Nothing = 1e-6f;

    Vector2 velocity;
    Vector2 dragStart;
    Vector2 contentStart;
    Vector2 lastCorner;
    Vector2 reported;

    /// <summary>How far it has moved its content from where that hangs.</summary>
    Vector2 shift;

    bool isDragged;

    /// <summary>After a flight to its end a press is meant to stop it for a moment longer.</summary>
    double stopsUntil;

    /// <summary>A child of the view. What sticks out is hidden by a mask on the view.</summary>
    public RectTransform? Content { get; set; }

    /// <summary>The player can move it to the sides.</summary>
    public bool Horizontal { get; set; }

    /// <summary>The player can move it up and down.</summary>
    public bool Vertical { get; set; } = true;

    public SceneEvent<Vector2> Changed { get; } = new();

    /// <summary>What is shown of the content: x from 0, the left end, to 1; y from 1, the top, to 0.</summary>
    [NotAuthored]
    public Vector2 Position
    {
        get
        {
            var (corner, spare) = Measure();
            return new Vector2(spare.X > 0 ? -corner.X / spare.X : 0, spare.Y > 0 ? -corner.Y / spare.Y : 1);
        }
        set
        {
            Layout.Run();
            var (_, spare) = Measure();
            velocity = Vector2.Zero;
            MoveTo(Vector2.Clamp(-value * spare, -Vector2.Max(spare, Vector2.Zero), Vector2.Zero));
        }
    }

    protected internal override bool NeedsRect => true;

    protected override void OnStart() => reported = Position;

    protected override void OnDisable() => (isDragged, velocity) = (false, Vector2.Zero);

    protected internal override void OnUpdate()
    {
        var (corner, spare) = Measure();
        if (isDragged && Time.UnscaledDelta > 0)
            velocity = Vector2.Lerp(velocity, (corner - lastCorner) / Time.UnscaledDelta, MeasuringHaste * Time.UnscaledDelta);
        lastCorner = corner;
        if (isDragged)
            return;
        var wasFlying = velocity.Length() > Aimable;
        var next = new Vector2(Drive(corner.X, spare.X, ref velocity.X), Drive(corner.Y, spare.Y, ref velocity.Y));
        if (wasFlying && velocity == Vector2.Zero)
            stopsUntil = Time.UnscaledNow + Reaction;
        if (next != corner)
            MoveTo(next);
    }

    /// <summary>The content may have grown, or moved by other hands.</summary>
    protected internal override void OnLateUpdate() => Report();

    void ITouchable.OnTouch(PointerEvent pointer)
    {
        pointer.HasStopped = velocity.Length() > Aimable || Time.UnscaledNow < stopsUntil;
        velocity = Vector2.Zero;
        stopsUntil = 0;
    }

    void IBeginDrag.OnBeginDrag(PointerEvent pointer)
    {
        isDragged = true;
        velocity = Vector2.Zero;
        // However long this frame was, its movement counts.
        dragStart = Canvas.ToLocal(Rect, pointer.Position - pointer.Movement);
        contentStart = Measure().Corner;
    }

    void IDrag.OnDrag(PointerEvent pointer)
    {
        // Somebody nearer may have taken the beginning for himself.
        if (!isDragged)
            ((IBeginDrag)this).OnBeginDrag(pointer);
        var (corner, spare) = Measure();
        var wanted = contentStart + pointer.In(Rect) - dragStart;
        var next = new Vector2(
            Horizontal && spare.X > 0 ? Stretch(wanted.X, spare.X, Rect.Width) : corner.X,
            Vertical && spare.Y > 0 ? Stretch(wanted.Y, spare.Y, Rect.Height) : corner.Y);
        MoveTo(next);
    }

    void IEndDrag.OnEndDrag(PointerEvent pointer) => isDragged = false;

    void IWheel.OnWheel(PointerEvent pointer)
    {
        var (corner, spare) = Measure();
        var notches = pointer.Wheel;
        if (!Vertical)
            notches.X -= notches.Y;
        var step = new Vector2(Horizontal ? notches.X : 0, Vertical ? -notches.Y : 0) * UnitsPerNotch;
        MoveTo(Vector2.Clamp(corner + step, -Vector2.Max(spare, Vector2.Zero), Vector2.Zero));
    }

    /// <summary>The content's lower left corner, from the view's, and how much larger than the view it is.</summary>
    (Vector2 Corner, Vector2 Spare) Measure()
    {
        if (Content is null)
            return default;
        // Not by way of the world, where the view itself may be on the move.
        var pivot = Content.LocalPosition;
        return (new Vector2(pivot.X, pivot.Y) + Content.Local.Position - Rect.Local.Position, Content.Size - Rect.Size);
    }

    void MoveTo(Vector2 corner)
    {
        var (now, spare) = Measure();
        // What fits has no place to go to, but home, if it was longer when it was moved.
        var step = new Vector2(spare.X > 0 ? corner.X - now.X : -shift.X, spare.Y > 0 ? corner.Y - now.Y : -shift.Y);
        if (Content is null || step.LengthSquared() < Nothing)
            return;
        Content.AnchoredPosition += step;
        shift += step;
        Report();
    }

    void Report()
    {
        var position = Position;
        if (position == reported)
            return;
        reported = position;
        Changed.Raise(this, position);
    }

    // One frame along one axis: back from beyond an end, else on with what speed is left.
    static float Drive(float corner, float spare, ref float velocity)
    {
        var nearest = Math.Clamp(corner, -MathF.Max(spare, 0), 0);
        if (corner != nearest)
        {
            velocity = 0;
            return Easing.Towards(corner, nearest, ReturnHaste, near: 0.5f);
        }
        velocity *= MathF.Pow(Drift, Time.UnscaledDelta);
        if (MathF.Abs(velocity) < Rest)
            velocity = 0;
        return corner + velocity * Time.UnscaledDelta;
    }

    // Beyond its ends the content follows ever less, like rubber.
    static float Stretch(float corner, float spare, float view)
    {
        var beyond = corner - Math.Clamp(corner, -spare, 0);
        return corner - beyond + beyond * view / (view + 2 * MathF.Abs(beyond));
    }
}
