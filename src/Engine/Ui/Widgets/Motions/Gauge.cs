using System.Numerics;

namespace Fairground.Engine;

/// <summary>Shows how full something is, and glides there when that changes.</summary>
public abstract class Gauge : Element
{
    const float Haste = 9;

    float value;
    float shown = float.NaN;

    /// <summary>From 0 to 1.</summary>
    public float Value { get => value; set => this.value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1); }

    /// <summary>Off where the value itself moves all the time, as a clock does.</summary>
    public bool Glides { get; set; } = true;

    private protected float Shown => float.IsNaN(shown) ? value : shown;

    /// <summary>What is full when it appears has been so before.</summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        Set(ref shown, value);
    }

    protected internal override void OnUpdate()
    {
        if (shown != value)
            Set(ref shown, Glides ? Easing.Towards(shown, value, Haste) : value);
    }
}

/// <summary>A gauge that fills from the left.</summary>
public sealed class BarGauge : Gauge
{
    const float Inset = 5;

    public BoxLook? Track { get; set; }

    public BoxLook? Fill { get; set; }

    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color)
    {
        if (Track is not null)
            painting.Box(place, size, Track, color);
        if (Fill is null || Shown <= 0)
            return;
        // The first drop is round already, and after it the bar is as long as is true.
        var inner = size - new Vector2(2 * Inset);
        var filled = new Vector2(MathF.Max(inner.Y, inner.X * Shown), inner.Y);
        painting.Box(Matrix3x2.CreateTranslation(Inset, Inset) * place, filled, Fill, color);
    }
}

/// <summary>A gauge that fills like a clock.</summary>
public sealed class RingGauge : Gauge
{
    public Color Track { get; set; } = Color.Black;

    public Color Fill { get; set; } = Color.White;

    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color)
    {
        painting.Picture(place, size, Icons.Ring, Track * color);
        painting.Picture(place, size, Icons.Ring, Fill * color, fill: new PictureFill(Shown, FillDirection.Clockwise));
    }
}
