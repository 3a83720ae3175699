namespace Fairground.Engine;

/// <summary>Heard when the control on its object is clicked.</summary>
public sealed class ClickSound : Component, IClick
{
    /// <summary>Null where something else speaks for the control.</summary>
    public SoundClip? Sound { get; set; }

    protected internal override bool NeedsRect => true;

    void IClick.OnClick(PointerEvent pointer)
    {
        if (Get<Control>() is { Interactable: true })
            UiSounds.Play(Sound);
    }
}
