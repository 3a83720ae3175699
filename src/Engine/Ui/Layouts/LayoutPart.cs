namespace Fairground.Engine;

/// <summary>A component that has a say in how things are laid out: whatever is set on it may move others.</summary>
public abstract class LayoutPart : Component
{
    protected internal override bool NeedsRect => true;

    protected override void OnEnable() => Layout.TellResized(Transform);

    protected override void OnDisable() => Layout.TellResized(Transform);

    private protected void Set<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        if (Object is not null)
            Layout.TellResized(Transform);
    }
}
