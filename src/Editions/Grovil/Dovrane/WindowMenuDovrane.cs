/*
 * Lays out a menu of six tiles, two tall ones beside four short ones, with places counted from the
 * middle. WindowMenuDovrane derives sizes, places and entries from its own size and does so again
 * when that size has changed. Each ItemMenuDovrane gets its share through Initialize and turns the
 * name of its entry into a text key and an icon path.
 */
using System.Numerics;

namespace Fairground.Dovrane;

/// <summary>The tiles of the menu. What they stand for is still to come.</summary>
public enum DovraneMenu
{
    /// <summary>
    /// LayOut casts 1 and 2 for the tall tiles and 3 to 6 for the short ones, and names become keys
    /// (Training gives "menu_item_training"), so numbers and names both matter.
    /// </summary>
    None = 0,
    Training = 1,
    Towers = 2,
    Statistics = 3,
    Achievements = 4,
    Options = 5,
    Empty = 6,
}

/// <summary>Two tall tiles at the left, four short ones at the right.</summary>
public sealed class WindowMenuDovrane : WindowDovrane
{
    const int TallTiles = 2;
    const int ShortTiles = 4;

    readonly Rows<ItemMenuDovrane> items = new();
    Vector2 size;

    /// <summary>Between the tiles, and around them.</summary>
    public int Spacing { get; set; } = 50;

    protected override void OnStart()
    {
        base.OnStart();
        LayOut();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (size != Rect.Size)
            LayOut();
    }

    /// <summary>
    /// At 1080 x 1920 with Spacing 50, a is 465 and b is 417. Tall tiles are then 884 high at y 467
    /// and -467, short ones stand at 701, 234, -233 and -700, and the columns at x -257 and 257.
    /// </summary>
    void LayOut()
    {
        size = Rect.Size;
        var (s, c) = (Spacing, (int)(size.X - 3 * Spacing));
        var a = c / 2;
        var b = (int)MathF.Min((size.Y - 5 * s) * 0.25f, a);
        var tiles = new List<(string Name, int Index, Vector2 Size, DovraneMenu Menu, Vector2 Place)>();
        for (var j = 0; j < TallTiles; j++)
            tiles.Add(($"ItemL_{j}", 2 * j, new(a, 2 * b + s), (DovraneMenu)(j + 1), new(-(c / 4) - s / 2, j == 0 ? b + s : -(b + s))));
        for (var i = 0; i < ShortTiles; i++)
            tiles.Add(($"ItemR_{i}", i, new(a, b), (DovraneMenu)(i + 3), new(c / 4 + s / 2, (3 - i) * (b + s) - 3 * b / 2 - 3 * s / 2)));
        items.Fill(UIItemType.ItemMenu, Object, tiles, static (tile, _) => [tile.Index, tile.Size, tile.Menu]);
        foreach (var (item, tile) in items.Zip(tiles))
            (item.Object.Name, item.Rect.AnchoredPosition) = (tile.Name, tile.Place);
    }
}

public sealed class ItemMenuDovrane : ItemDovrane
{
    public Label? Text { get; set; }

    public Image? Sign { get; set; }

    public override UIItemType ItemType => UIItemType.ItemMenu;

    public override void Initialize(params object?[] parameters)
    {
        base.Initialize(parameters);
        var name = parameters.Get<DovraneMenu>().ToString().ToLowerInvariant();
        Text?.Key = $"menu_item_{name}";
        Sign.Show($"UI/Icons/Menu/{name}");
    }
}
