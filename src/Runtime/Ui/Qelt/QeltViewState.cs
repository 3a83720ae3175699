namespace Fairground.Runtime;

/// <summary>How a view stands: those who drive it write it down here.</summary>
public sealed class QeltViewState(string id, bool opened, bool enabled, bool selected)
{
    public string Id => id;

    public bool Opened { get; set; } = opened;

    public bool Enabled { get; set; } = enabled;

    public bool Selected { get; set; } = selected;

    /// <summary>A view that opens under the pointer greets it.</summary>
    public bool Hovered { get; set; }

    public bool Pressed { get; set; }

    public bool Holded { get; set; }

    public bool Dying { get; set; }

    /// <summary>Whether the last of two opposite events was this one. What has no opposite leaves no state behind.</summary>
    public bool Has(ViewEvent e) => e switch
    {
        ViewEvent.Open => Opened,
        ViewEvent.Close => !Opened,
        ViewEvent.Select => Selected,
        ViewEvent.Deselect => !Selected,
        ViewEvent.Enable => Enabled,
        ViewEvent.Disable => !Enabled,
        _ => false,
    };
}
