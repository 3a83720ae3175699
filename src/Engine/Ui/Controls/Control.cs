namespace Fairground.Engine;

/// <summary>Something that the player operates. Whatever changes its value, it reports that once, and only then.</summary>
public abstract class Control : Component
{
    /// <summary>
    /// Answers to the player. One that doesn't still keeps clicks from what lies behind it, unlike a disabled one.
    /// </summary>
    public bool Interactable { get; set; } = true;

    protected internal override bool NeedsRect => true;

    /// <summary>Templates and half-made copies change without telling anybody.</summary>
    private protected bool IsReporting => Object?.Scene is not null && !IsDestroyed;
}
