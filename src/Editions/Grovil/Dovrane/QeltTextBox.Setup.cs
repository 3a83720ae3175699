using System.Numerics;

namespace Fairground.Dovrane;

/// <summary>A page with a picture beside its title.</summary>
public sealed class PicturePage : QeltTextBoxPage
{
    public Picture? TitleImage { get; set; }
}

// Where the box stands and how it is dressed: whoever opens it says so in a bag of named values.
public partial class QeltTextBox
{
    bool hasImage = true;
    bool autoSize;

    /// <summary>Beside the title.</summary>
    public Image? TitleImage { get; set; }

    public Box? Background { get; set; }

    /// <summary>Takes title and text.</summary>
    public LineLayout? Main { get; set; }

    /// <summary>Holds the text.</summary>
    public LineLayout? Body { get; set; }

    /// <summary>The part of a bag that says where the box stands. Anchors are those of both ends.</summary>
    /// <param name="offsetX">Between different anchors the margins of both ends, else place and size.</param>
    /// <param name="offsetY">The same upwards.</param>
    public static QeltParams GetParams(Vector2 pivot, Vector2 anchorX, Vector2 anchorY, Vector2 offsetX, Vector2 offsetY) =>
        new QeltParams()
            .AddByID("AnchorX", anchorX).AddByID("AnchorY", anchorY)
            .AddByID("OffsetX", offsetX).AddByID("OffsetY", offsetY)
            .AddByID("Pivot", pivot);

    public void Setup(QeltParams look)
    {
        hasImage = !Has(look, "NoImage");
        autoSize = !look.ContainsByID("AutoSize") || look.GetByID<bool>("AutoSize");
        TitleLabel!.Object.Parent!.Active = !Has(look, "NoTitle");
        if (look.ContainsByID("Pivot"))
            Stand(look);
        if (look.ContainsByID("BaseOffset") && look.GetByID<Vector2>("BaseOffset") is var offset)
            Main?.Padding = new Margins(offset.X, offset.Y, offset.X, offset.Y);
        if (look.ContainsByID("TextSize"))
            TextLabel!.FontSize = look.GetByID<int>("TextSize");
        if (look.ContainsByID("TitleSize"))
            TitleLabel.FontSize = look.GetByID<int>("TitleSize");
        // The text begins below the title, not below the picture beside it.
        if (Has(look, "TextToTitleOffset"))
            Body?.Padding = new Margins((Main?.Padding.Left ?? 0) + MathF.Truncate(TitleLabel.FontSize * 1.25f), 0, 0, 0);
        if (look.ContainsByID("ColorBgr"))
            Background?.Tint = look.GetByID<Color>("ColorBgr");
        if (look.ContainsByID("ColorText"))
            TextLabel!.Tint = look.GetByID<Color>("ColorText");
        if (look.ContainsByID("ColorTitle"))
            TitleLabel.Tint = look.GetByID<Color>("ColorTitle");
        if (look.Get<QeltTextBoxPage>() is { } page)
            NewPage(page);
    }

    static bool Has(QeltParams look, string name) => look.ContainsByID(name) && look.GetByID<bool>(name);

    void Stand(QeltParams look)
    {
        var (x, y) = (look.GetByID<Vector2>("AnchorX"), look.GetByID<Vector2>("AnchorY"));
        var (alongX, alongY) = (look.GetByID<Vector2>("OffsetX"), look.GetByID<Vector2>("OffsetY"));
        Rect.Pivot = look.GetByID<Vector2>("Pivot");
        (Rect.AnchorMin, Rect.AnchorMax) = (new(x.X, y.X), new(x.Y, y.Y));
        var (placeX, sizeX) = Along(x, alongX, Rect.Pivot.X);
        var (placeY, sizeY) = Along(y, alongY, Rect.Pivot.Y);
        (Rect.AnchoredPosition, Rect.SizeDelta) = (new(placeX, placeY), new(sizeX, sizeY));
    }

    static (float Place, float Size) Along(Vector2 anchors, Vector2 offset, float pivot) => anchors.X == anchors.Y
        ? (offset.X, offset.Y)
        : (float.Lerp(offset.X, -offset.Y, pivot), -offset.X - offset.Y);

    /// <summary>As high as its text, if it was set up so.</summary>
    void Fit(float textHeight)
    {
        if (!autoSize || Main is not { } main)
            return;
        var title = TitleLabel!.Object.Parent!;
        var head = title.Active ? title.Rect!.Height + main.Spacing : 0;
        Rect.SizeDelta = Rect.SizeDelta with { Y = main.Padding.Top + main.Padding.Bottom + head + textHeight };
    }
}
