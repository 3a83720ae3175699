/*
 * Removes a ship that is dropped on it. Messages about dragging make the bin grow or shrink,
 * pointer events mark it as aimed at, and OnDrop hands over to DragAndDrop, from which
 * OnDropObject gets the ship and empties its slot. While Stays is set, the drag messages no longer
 * move it. Growing scales ScalingEffectPlace and aiming scales the button's own Transform, so
 * neither overwrites the other.
 */
using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>The bin: it grows into view while a ship is dragged.</summary>
public sealed class ButtonRemoveUnitFusemark : UIBase, ISubscriber, IDroppableObject, IDrop, IPointerEnter, IPointerExit
{
    /// <summary>The tutorial has no ship to spare before.</summary>
    const int LastStepWithout = 14;

    const float HoveredSize = 1.2f;

    static readonly Vector3 hidden = new(0, 0, 1);

    /// <summary>Says that a ship would be gone if the player let go now.</summary>
    public SceneObject? OutlineEffect { get; set; }

    public RectTransform? ScalingEffectPlace { get; set; }

    public float GrowUpWait { get; set; } = 0.35f;

    public float GrowUpTime { get; set; } = 0.2f;

    public float HideWait { get; set; } = 0.2f;

    public float HideTime { get; set; } = 0.2f;

    /// <summary>It is there although nothing is dragged.</summary>
    [NotAuthored]
    public bool Stays
    {
        get;
        set
        {
            // Each assignment starts a tween, even with the same value, so a caller should compare
            // first, as PanelMain does.
            field = value;
            if (value)
                GrowUp(0);
            else
                Shrink();
        }
    }

    string ISubscriber.Description { get => $"[ButtonRemoveUnitFusemark] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.DragUnitEnd)
        {
            // A drag can end without a drop here or an exit, and the mark would then remain.
            Aim(false);
            if (!Stays)
                Shrink();
        }
        else if (message == Message.DragUnitStart && !Stays && (DataTutorial?.Step > LastStepWithout || NextMove.IsStuck))
        {
            // Step 15 is the first at which this happens by itself; at 14 or before, only a stuck
            // player gets the bin.
            GrowUp(GrowUpWait);
        }
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        Aim(false);
        if (Stays)
            return;
        // Set at once and not by Shrink, so that nobody sees the bin vanish as the screen opens.
        ScalingEffectPlace?.LocalScale = hidden;
        Hide();
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        // A pointer that merely passes with nothing in hand must not light the outline.
        if (DragAndDrop is { IsOnDrag: true })
            Aim(true);
    }

    public void OnPointerExit(PointerEvent pointer) => Aim(false);

    public void OnDrop(PointerEvent pointer)
    {
        Aim(false);
        DragAndDrop?.DropObject(this);
    }

    public void OnDropObject(IDraggableObject draggableObject)
    {
        // Anything but a ship is ignored and stays with whoever dragged it.
        if (draggableObject is not ItemUnitFusemark ship)
            return;
        ship.DataSlot.SetUnit("", UnitAction.Removed);
        StaticType.UI.Reaction(Message.UnitTrashed);
        Sounds?.Play(SoundId.Remove);
        Effects?.Play(FieldEffects.Removal, Transform, false);
    }

    void Aim(bool isAimedAt)
    {
        Transform.LocalScale = new Vector3(isAimedAt ? HoveredSize : 1);
        OutlineEffect?.Active = isAimedAt;
    }

    void GrowUp(float delay)
    {
        // Hide has switched the place off, so it must be active again before it can be seen
        // growing.
        ScalingEffectPlace?.Object.Active = true;
        Scale(Vector3.One, GrowUpTime, delay);
    }

    /// <summary>
    /// Hide is handed over as the end of the tween, so the bin is still there while it shrinks.
    /// </summary>
    void Shrink() => Scale(hidden, HideTime, HideWait, Hide);

    // What lies under it must be pressed again.
    void Hide() => ScalingEffectPlace?.Object.Active = false;

    void Scale(Vector3 target, float time, float delay, Action? onEnd = null)
    {
        if (ScalingEffectPlace is not { } place)
            return;
        // The new tween begins at the present scale, so a drag that starts while the bin still
        // shrinks turns it round without a jump.
        place.StopAllTweens();
        TweenExtensions.Tween(place, onEnd, TweenParameter.Scale, place.LocalScale, target, time, delay, TweenMode.OneWay, 1, false);
    }
}
