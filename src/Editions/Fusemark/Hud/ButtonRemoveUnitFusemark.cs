using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>The bin: it grows into view while a ship is dragged.</summary>
public sealed class ButtonRemoveUnitFusemark : UIBase, ISubscriber, IDroppableObject, IDrop, IPointerEnter, IPointerExit
{
    /// <summary>The tutorial has no ship to spare before.</summary>
    const int LastStepWithout = 14;

    const float HoveredSize = 1.2f;

    static readonly Vector3 hidden = new(0, 0, 1);

    public RectTransform? ScalingEffectPlace { get; set; }

    public float GrowUpWait { get; set; } = 0.35f;

    public float GrowUpTime { get; set; } = 0.2f;

    public float HideWait { get; set; } = 0.2f;

    public float HideTime { get; set; } = 0.2f;

    string ISubscriber.Description { get => $"[ButtonRemoveUnitFusemark] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.DragUnitEnd)
            Scale(hidden, HideTime, HideWait);
        else if (message == Message.DragUnitStart && DataTutorial?.Step > LastStepWithout)
            Scale(Vector3.One, GrowUpTime, GrowUpWait);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        ScalingEffectPlace?.LocalScale = hidden;
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (DragAndDrop is { IsOnDrag: true })
            Transform.LocalScale = new Vector3(HoveredSize);
    }

    public void OnPointerExit(PointerEvent pointer) => Transform.LocalScale = Vector3.One;

    public void OnDrop(PointerEvent pointer)
    {
        OnPointerExit(pointer);
        DragAndDrop?.DropObject(this);
    }

    public void OnDropObject(IDraggableObject draggableObject)
    {
        if (draggableObject is not ItemUnitFusemark ship)
            return;
        ship.DataSlot.SetUnit("", UnitAction.Removed);
        StaticType.UI.Reaction(Message.UnitTrashed);
        Sounds?.Play(SoundId.Remove);
        Effects?.Play(FieldEffects.Removal, Transform, false);
    }

    void Scale(Vector3 target, float time, float delay)
    {
        if (ScalingEffectPlace is not { } place)
            return;
        place.StopAllTweens();
        TweenExtensions.Tween(place, null, TweenParameter.Scale, place.LocalScale, target, time, delay, TweenMode.OneWay, 1, false);
    }
}
