using System.Numerics;

namespace Fairground.Dovrane;

/// <summary>Lies behind the menu and says how its backdrop looks.</summary>
public sealed class WindowBackgroundDovrane : WindowDovrane
{
    Vector2 boxSize;
    Vector3 boxPlace;

    public ItemFundo? ItemFundo { get; set; }

    /// <summary>Tells of the board.</summary>
    public QeltTextBox? TBox { get; set; }

    /// <summary>What the grid is made for, and its cells.</summary>
    public Vector2 TotalSize { get; set; } = new(1800, 3000);

    /// <inheritdoc cref="TotalSize"/>
    public int ItemSize { get; set; } = 100;

    /// <inheritdoc cref="TotalSize"/>
    public int Spacing { get; set; } = 5;

    /// <summary>Where texts stand, in cells: the first row and column, and how many of each.</summary>
    public List<Vector4> Areas { get; init; } = [];

    /// <summary>In cells. It goes beyond the edges.</summary>
    public (int Columns, int Rows) Grid => ((int)TotalSize.X / (ItemSize + Spacing) + 2, (int)TotalSize.Y / (ItemSize + Spacing) + 2);

    public bool IsInTextArea(int row, int column) =>
        Areas.Exists(area => row >= area.X && row < area.X + area.Z && column >= area.Y && column < area.Y + area.W);

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message is Message.ProfileLoaded or Message.TranslateAll)
            OpenBook();
    }

    protected override void OnStart()
    {
        base.OnStart();
        ShowFundo();
        OpenBook();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (TBox is null || (boxSize, boxPlace) == (TBox.Rect.Size, TBox.Rect.Position))
            return;
        (boxSize, boxPlace) = (TBox.Rect.Size, TBox.Rect.Position);
        Areas.Clear();
        Areas.Add(CellsBehind(TBox.Rect));
    }

    // It opens with its first page, and goes on where it was in another language.
    void OpenBook()
    {
        var page = TBox?.PageID is { Length: > 0 } open ? open : BoardPedia.FirstPage;
        TBox?.Clear();
        TBox?.SetPage(page);
    }

    /// <summary>The grid lies around the window's middle, with its first row at the top.</summary>
    Vector4 CellsBehind(RectTransform thing)
    {
        var cell = ItemSize + Spacing;
        var (low, high) = (Here(thing.Local.Position), Here(thing.Local.Position + thing.Local.Size));
        var (left, right) = (Column(low.X), Column(high.X));
        var (top, bottom) = (Row(high.Y), Row(low.Y));
        return new(top, left, bottom - top + 1, right - left + 1);

        Vector3 Here(Vector2 corner) => Rect.ToLocal(thing.ToWorld(new(corner, 0)));

        int Column(float x) => (int)MathF.Floor((x + TotalSize.X / 2) / cell) + 1;

        int Row(float y) => (int)MathF.Floor((TotalSize.Y / 2 - y) / cell) + 1;
    }

    void ShowFundo() => ItemFundo?.Initialize(new QeltParams()
        .Add(ItemFundo.Mode.Wires)
        .AddByID("ColorBgr", Color.Hex(0x00497E))
        .AddByID("ColorGradBack", Color.Black.WithAlpha(70 / 255f))
        .AddByID("ColorGradFront", Color.Black.WithAlpha(70 / 255f))
        .AddByID("ColorMain", Color.Black)
        .AddByID("CustomSize", new Vector2(4, 0)));
}

static class Fundo
{
    [Template("UI/Parts/Base/Background")]
    static SceneObject Window()
    {
        var ground = new Plain();
        var item = new ItemFundo
        {
            Background = ground,
            GradientBackParent = Layer("Back"),
            SquaresParent = Layer("Tiles"),
            GradientFrontParent = Layer("Front"),
        };
        var fundo = new SceneObject("Fundo")
        {
            item, ground, item.GradientBackParent, item.SquaresParent, item.GradientFrontParent,
        }.Filling();
        var book = TextBoxCards.Box().Named("Book").As(out QeltTextBox box).With(Board.Book());
        return new SceneObject
        {
            new WindowBackgroundDovrane
            {
                HideOnStart = false, EnableEsc = false, AlignToScreenSize = true, ItemFundo = item, TBox = box,
            },
            fundo,
            book,
        }.Filling();
    }

    static SceneObject Layer(string name) => new SceneObject(name).Filling();
}
