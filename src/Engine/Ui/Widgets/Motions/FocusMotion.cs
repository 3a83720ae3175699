namespace Fairground.Engine;

/// <summary>Shows by its border that a text field hears the keys.</summary>
public sealed class FocusMotion : Component
{
    TextField field = null!;
    Box box = null!;

    public BoxLook? Idle { get; set; }

    public BoxLook? Focused { get; set; }

    protected internal override bool NeedsRect => true;

    protected override void OnStart() => (field, box) = (Get<TextField>()!, Get<Box>()!);

    protected internal override void OnUpdate() => box.Look = (field.IsFocused ? Focused : Idle) ?? box.Look;
}
