using System.Numerics;

namespace Fairground.Engine;

/// <summary>A text that stands in the world, around its object's place.</summary>
public sealed class TextDrawer : Drawer
{
    readonly TextLayout layout = new() { Align = TextAlign.Center, VerticalAlign = VerticalAlign.Middle, Size = 1 };
    readonly Painting painting = new();
    Color paintedTint;
    TextLook? look;

    /// <inheritdoc cref="TextLayout.Text"/>
    public string Text { get => layout.Text; set => Renew(layout.Text = value); }

    /// <summary>The distance of its lines, about, in units.</summary>
    public float FontSize { get => layout.Size; set => Renew(layout.Size = value); }

    public FontWeight Weight { get => layout.Weight; set => Renew(layout.Weight = value); }

    public TextAlign Align { get => layout.Align; set => Renew(layout.Align = value); }

    /// <summary>Outline and shadow, in units too.</summary>
    public TextLook? Look { get => look; set => Renew(look = value); }

    /// <summary>Always turned towards whoever looks.</summary>
    public bool FacesCamera { get; set => Reshape(field = value); } = true;

    internal override bool IsTransparent => true;

    // As it may turn, it needs room all around.
    private protected override Bounds Measure(in Matrix4x4 place) =>
        Bounds.Around(Vector3.Zero, new Vector3(2 * (layout.Bounds.Size.Length() + FontSize))).Transform(place);

    internal override void Show(Stage stage)
    {
        var tint = Tint * Material.Color;
        if (tint != paintedTint)
        {
            paintedTint = tint;
            painting.Clear();
            painting.Text(Matrix3x2.Identity, layout, tint, look);
        }
        stage.Paint(painting, stage.PlaceOf(Transform, FacesCamera));
    }

    // Takes the value that was just set, so that each setter stays one line.
    void Renew<T>(T value)
    {
        paintedTint = default;
        Reshape(value);
    }
}
