/*
 * Shows a dragged object's picture at the pointer. Once started it hears UI messages: a drag
 * message with an object sets the flag and shows the icon, one without clears both, and updates
 * move the rectangle only while the flag is set.
 */
namespace Fairground.Runtime;

/// <summary>Shows under the finger what the player drags.</summary>
public sealed class PanelDrag : UIBase, ISubscriber
{
    bool drag;

    /// <summary>Follows the pointer, from the lower left corner of the screen.</summary>
    public RectTransform? DragRect { get; set; }

    public Image? Icon { get; set; }

    [NotAuthored]
    public string Description
    {
        get => $"[PanelDrag] {Name}";
        set => Object.Name = value;
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.DragEvent)
            OnDragEvent(parameters.Get<IDraggableObject>());
    }

    public void OnDragEvent(IDraggableObject? draggableObject)
    {
        drag = draggableObject is not null;
        if (draggableObject is not null)
        {
            Object.MoveToFront();
            // An object without a sprite leaves the icon's previous picture in place.
            if (draggableObject.Sprite is { } sprite)
                Icon?.Picture = sprite;
        }
        Icon?.Object.Active = drag;
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    protected override void OnUpdate()
    {
        // Dividing by the interface's scale turns screen units into its own: at a scale of 2, a
        // pointer at 400 gives 200.
        if (drag)
            DragRect?.AnchoredPosition = Input.MousePosition / (UI?.K ?? 1);
    }
}
