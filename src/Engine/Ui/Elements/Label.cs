using System.Numerics;

namespace Fairground.Engine;

/// <summary>A text in its rectangle.</summary>
public sealed class Label : Element, ISized
{
    readonly TextLayout layout = new() { Align = TextAlign.Center, VerticalAlign = VerticalAlign.Middle };
    TextLook? look;
    string key = "";
    Func<string>? source;
    Vector2 measured;
    float measuredWidth = float.NaN;

    /// <inheritdoc cref="TextLayout.Text"/>
    public string Text
    {
        get => layout.Text;
        set
        {
            (key, source) = ("", null);
            Write(value);
        }
    }

    /// <summary>The text's name in the game's languages. The label follows the player's choice until it gets a text.</summary>
    public string Key
    {
        get => key;
        set
        {
            (key, source) = (value, null);
            Translate();
        }
    }

    /// <summary>
    /// Shows what is put together from texts or has numbers in it. It is asked for again whenever the player chooses another language.
    /// Copies of the label take over only its present text: whoever shows them says it again.
    /// </summary>
    public void Says(Func<string> text)
    {
        (key, source) = ("", text);
        Translate();
    }

    /// <inheritdoc cref="TextLayout.IsPlain"/>
    public bool IsPlain { get => layout.IsPlain; set => Renew(layout.IsPlain = value); }

    /// <summary>The distance of its lines, about, in canvas units.</summary>
    public float FontSize { get => layout.Size; set => Renew(layout.Size = value); }

    /// <inheritdoc cref="TextLayout.SmallestSize"/>
    public float SmallestSize { get => layout.SmallestSize; set => Renew(layout.SmallestSize = value); }

    public FontWeight Weight { get => layout.Weight; set => Renew(layout.Weight = value); }

    /// <inheritdoc cref="TextLayout.Wraps"/>
    public bool Wraps { get => layout.Wraps; set => Renew(layout.Wraps = value); }

    public TextAlign Align { get => layout.Align; set => Renew(layout.Align = value); }

    public VerticalAlign VerticalAlign { get => layout.VerticalAlign; set => Renew(layout.VerticalAlign = value); }

    /// <inheritdoc cref="TextLayout.LineSpacing"/>
    public float LineSpacing { get => layout.LineSpacing; set => Renew(layout.LineSpacing = value); }

    /// <summary>Outline and shadow.</summary>
    public TextLook? Look { get => look; set => Set(ref look, value); }

    /// <summary>The room that the text wants, in lines as long as the rectangle if it wraps. Right also while hidden.</summary>
    public Vector2 TextSize => Measure(Wraps ? Rect.Width : float.PositiveInfinity);

    bool ISized.IsSized => Enabled;

    // No letter is wider than high by much, so that nothing of a long text is missed.
    internal override float Overhang =>
        Wraps ? base.Overhang : FontSize + MathF.Max(0, Text.Length * FontSize - Rect.Width);

    protected override void OnWake() => Translate();

    /// <summary>Takes its text in the present language.</summary>
    public void Translate()
    {
        if (source is not null)
            Write(source());
        else if (key.Length > 0)
            Write(UiTexts.Translate(key));
    }

    /// <summary>Where its letters are, in its own space, and how large they became to fit there.</summary>
    internal (Rect Bounds, float Size) Written
    {
        get
        {
            layout.Area = Rect.Size;
            var (bounds, corner) = (layout.Bounds, Rect.Local);
            return (bounds with { X = bounds.X + corner.X, Y = bounds.Y + corner.Y }, layout.FittedSize);
        }
    }

    /// <summary>How far from the left side the caret stands before a character.</summary>
    internal float PlaceOf(int index)
    {
        layout.Area = Rect.Size;
        return layout.CaretAt(index).X;
    }

    /// <summary>The character before which a caret stands that is nearest to a point.</summary>
    internal int IndexAt(Vector2 point)
    {
        layout.Area = Rect.Size;
        return layout.IndexAt(point - Rect.Local.Position);
    }

    LayoutSize ISized.Measure(int axis)
    {
        var length = axis == 0 ? Measure(float.PositiveInfinity).X : TextSize.Y;
        var canShrink = SmallestSize > 0 && SmallestSize < FontSize;
        return new(axis == 0 && Wraps ? 0 : length * (canShrink ? SmallestSize / FontSize : 0), length, 0);
    }

    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color)
    {
        if (Text.Length == 0)
            return;
        layout.Area = size;
        painting.Text(place, layout, color, look);
    }

    Vector2 Measure(float width)
    {
        if (width == measuredWidth)
            return measured;
        measuredWidth = width;
        return measured = layout.Measure(width);
    }

    void Write(string text)
    {
        if (layout.Text != text)
            Renew(layout.Text = text);
    }

    // Takes the value that was just set, so that each setter stays one line.
    void Renew<T>(T _)
    {
        measuredWidth = float.NaN;
        Repaint();
        if (Object is not null)
            Layout.TellResized(Transform);
    }
}
