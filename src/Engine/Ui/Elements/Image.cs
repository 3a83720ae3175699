using System.Numerics;

namespace Fairground.Engine;

/// <summary>A picture: whole, as a frame that stretches, or only as much of it as is filled.</summary>
public sealed class Image : Element, ISized
{
    Picture? picture;
    Picture? overridePicture;
    Margins slice;
    FillDirection? fillDirection;
    float fillAmount = 1;
    bool keepsShape;

    public Picture? Picture { get => picture; set => SetPicture(ref picture, value); }

    /// <summary>Shown in place of the picture for as long as it is set.</summary>
    public Picture? OverridePicture { get => overridePicture; set => SetPicture(ref overridePicture, value); }

    /// <summary>As large as the rectangle allows without stretching the picture.</summary>
    public bool KeepsShape { get => keepsShape; set => Set(ref keepsShape, value); }

    /// <summary>How much of each side keeps its shape while the middle stretches, in the picture's own units.</summary>
    public Margins Slice { get => slice; set => Set(ref slice, value); }

    /// <summary>Set for a picture that fills up.</summary>
    public FillDirection? FillDirection { get => fillDirection; set => Set(ref fillDirection, value); }

    /// <summary>How much is shown of a picture that fills up, from 0 to 1.</summary>
    public float FillAmount { get => fillAmount; set => Set(ref fillAmount, value); }

    bool ISized.IsSized => Enabled && Shown is not null;

    /// <summary>Gives the rectangle the picture's natural size.</summary>
    public void UseNaturalSize()
    {
        if (Shown is { } shown)
            Rect.Size = shown.Size;
    }

    LayoutSize ISized.Measure(int axis) => new(0, Shown!.Size[axis], 0);

    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color)
    {
        if (Shown is not { } shown)
            return;
        var fitted = keepsShape ? shown.Size * MathF.Min(size.X / shown.Size.X, size.Y / shown.Size.Y) : size;
        var corner = Matrix3x2.CreateTranslation((size - fitted) / 2) * place;
        PictureFill? fill = fillDirection is { } direction ? new PictureFill(fillAmount, direction) : null;
        painting.Picture(corner, fitted, shown, color, slice, fill);
    }

    Picture? Shown => overridePicture ?? picture;

    void SetPicture(ref Picture? field, Picture? value)
    {
        if (field == value)
            return;
        field = value;
        Repaint();
        if (Object is not null)
            Layout.TellResized(Transform);
    }
}
