using System.Numerics;

namespace Fairground.Engine;

// Where things go. Rows and columns take the size of what is in them, unless what they lie in gives them another.
partial class Widgets
{
    static readonly Vector2 middle = new(0.5f, 0.5f);

    public static SceneObject Column(params SceneObject?[] parts) => Line<VerticalLayout>("Column", parts);

    public static SceneObject Row(params SceneObject?[] parts) => Line<HorizontalLayout>("Row", parts);

    /// <summary>Beside each other in a wide window, one below the other in an upright one, each with the same room.</summary>
    public static SceneObject Halves(params SceneObject?[] parts)
    {
        // Without wishes of their own they share the width equally.
        foreach (var part in parts)
            part?.Grows().AtLeast(0, -1).Get<LayoutElement>()!.Preferred = new(0, -1);
        return Turning(parts).Named("Halves");
    }

    /// <summary>The same for parts that say themselves how much room they need.</summary>
    public static SceneObject Turning(params SceneObject?[] parts) => Line<TurningLayout>("Turning", parts).Grows();

    /// <summary>Cells of one size, in so many columns; 0 for as many as there is room for.</summary>
    public static SceneObject Grid(int columns, float cellWidth, float cellHeight, params SceneObject?[] parts) => new("Grid")
    {
        new GridLayout { Columns = columns, CellSize = new(cellWidth, cellHeight), Spacing = new(Look.Gap), Align = middle },
        new ContentFitter { FitsWidth = true, FitsHeight = true },
        parts!,
    };

    /// <summary>How far apart the parts of a row, a column or a list are.</summary>
    public static SceneObject Spaced(this SceneObject line, float gap)
    {
        LineOf(line).Spacing = gap;
        return line;
    }

    /// <summary>How much a row, a column or a list leaves free around its parts.</summary>
    public static SceneObject Padded(this SceneObject line, Margins margins)
    {
        LineOf(line).Padding = margins;
        return line;
    }

    /// <summary>Where the parts of a row or a column stand that don't fill it.</summary>
    public static SceneObject Gathered(this SceneObject line, Spot spot)
    {
        LineOf(line).Align = spot.Point();
        return line;
    }

    /// <summary>A row or a column leaves what is left over between its parts.</summary>
    public static SceneObject Spread(this SceneObject line)
    {
        LineOf(line).Spreads = true;
        return line;
    }

    /// <summary>Takes the room that is left over, or exactly that much.</summary>
    public static SceneObject Spacer(float size = 0) =>
        size > 0 ? new SceneObject("Spacer").Size(size, size) : new SceneObject("Spacer").Grows();

    /// <summary>
    /// What no corner or camera of the device covers, less a margin: a column, in which rows are as wide as the screen.
    /// In a very wide window it keeps to the middle; where there is no room for everything, everything becomes smaller.
    /// </summary>
    public static SceneObject Screen(params SceneObject?[] parts)
    {
        var column = Column(parts).Grows().Spread();
        return new("Screen") { new SafeArea { WidestShape = 16 / 9f }, new FitLayout { Padding = Look.Margin }, column };
    }

    /// <summary>The same area for things that are put <see cref="At"/> its edges.</summary>
    public static SceneObject Edges(params SceneObject?[] parts)
    {
        var inner = new RectTransform();
        inner.Stretch(Look.Margin);
        return new SceneObject("Edges") { new SafeArea(), new SceneObject("Inside") { inner, parts! } };
    }

    /// <summary>Fills what it lies in, behind everything that comes after it.</summary>
    public static SceneObject Filling(this SceneObject widget, float margin = 0)
    {
        widget.GetOrAdd<LayoutElement>().IsIgnored = true;
        // A row or a column is no longer as large as its parts.
        widget.Get<ContentFitter>()?.Enabled = false;
        widget.Rect!.Stretch(margin);
        return widget;
    }

    /// <summary>
    /// So far from the middle of what it hangs on, where no layout moves it. Without a size it is only a place for others.
    /// </summary>
    public static SceneObject Put(this SceneObject widget, float x, float y, float width = 0, float height = 0)
    {
        if (widget.Rect is null)
            widget.Add(new RectTransform());
        (widget.Rect!.AnchoredPosition, widget.Rect.SizeDelta) = (new Vector2(x, y), new Vector2(width, height));
        return widget;
    }

    // Of a list one means its rows.
    static LineLayout LineOf(SceneObject widget) => (widget.Get<ScrollView>()?.Content?.Object ?? widget).Get<LineLayout>()!;

    static SceneObject Line<T>(string name, SceneObject?[] parts) where T : LineLayout, new() => new(name)
    {
        new T { Spacing = Look.Gap, SizesWidth = true, SizesHeight = true, Align = middle },
        new ContentFitter { FitsWidth = true, FitsHeight = true },
        parts!,
    };
}
