using System.Numerics;

namespace Fairground.Dovrane;

/// <summary>Lies behind the menu and says how its backdrop looks.</summary>
public sealed class WindowBackgroundDovrane : WindowDovrane
{
    public ItemFundo? ItemFundo { get; set; }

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

    protected override void OnStart()
    {
        base.OnStart();
        ShowFundo();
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
        return new SceneObject
        {
            new WindowBackgroundDovrane { HideOnStart = false, EnableEsc = false, AlignToScreenSize = true, ItemFundo = item },
            fundo,
        }.Filling();
    }

    static SceneObject Layer(string name) => new SceneObject(name).Filling();
}
