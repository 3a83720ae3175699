using System.Numerics;

namespace Fairground.Engine;

/// <summary>Something that is painted in its rectangle on a canvas.</summary>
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

    /// <summary>Those whose painting this element is on, to be told when it changes.</summary>
    [NotAuthored]
    internal CanvasParts? Parts { get; set; }

    /// <summary>How far it may paint beyond its rectangle: for shadows and texts that are too long.</summary>
    internal virtual float Overhang => 64;

    protected override void OnEnable() => Canvases.MarkChanged(Object);

    protected override void OnDisable() => Canvases.MarkChanged(Object);

    /// <param name="place">From the rectangle's lower left corner to the canvas.</param>
    /// <param name="color">The tint, faded by the groups around it.</param>
    protected internal abstract void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color);

    /// <summary>It looks different now and must be painted anew.</summary>
    protected void Repaint()
    {
        if (Parts is not null)
            Parts.IsChanged = true;
    }

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Repaint();
    }
}
