namespace Fairground.Engine;

/// <summary>Something that is drawn in its rectangle on a canvas.</summary>
public abstract class Element : Component
{
    Color tint = Color.White;

    /// <summary>Multiplied with its own colours.</summary>
    public Color Tint { get => tint; set => Set(ref tint, value); }

    /// <summary>Stops the pointer, though nothing on its object listens to it.</summary>
    public bool IsSolid { get; set; }

    /// <summary>The pointer reaches what lies behind, though something on its object listens to it.</summary>
    public bool LetsPointerThrough { get; set; }

    protected internal override bool NeedsRect => true;

    protected override void OnEnable() => Canvases.Touch(Object);

    protected override void OnDisable() => Canvases.Touch(Object);

    /// <summary>It looks different now and must be drawn anew.</summary>
    protected void Repaint()
    {
    }

    private protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Repaint();
    }
}
