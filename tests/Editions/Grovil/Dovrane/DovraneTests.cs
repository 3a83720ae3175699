using System.Numerics;
using Fairground.Dovrane;

namespace Fairground.Grovil.Tests;

public sealed class DovraneTests
{
    [Fact]
    public void The_menu_fits_into_every_window() => PageWalk.Check("Dovrane", static game =>
    {
        game.Play(new Dovrane.Dovrane());
        game.Seconds(3);
    });

    [Fact]
    public void Two_tall_and_four_short_tiles_fill_the_board()
    {
        using var game = new TestGame(1080, 1920);
        game.Play(new Dovrane.Dovrane());
        game.Seconds(3);
        Assert.Equal(("menu_item_towers", new Vector2(465, 884), new Vector2(-257, -467)), Tile("ItemL_1"));
        Assert.Equal(("menu_item_statistics", new Vector2(465, 417), new Vector2(257, 701)), Tile("ItemR_0"));
        Assert.Equal(("menu_item_empty", new Vector2(465, 417), new Vector2(257, -700)), Tile("ItemR_3"));

        (string, Vector2, Vector2) Tile(string name)
        {
            var tile = game.Find(name).Get<ItemMenuDovrane>()!;
            return (tile.Text!.Key, tile.Rect.SizeDelta, tile.Rect.AnchoredPosition);
        }
    }

    [Theory]
    [InlineData(2, 3, true)]
    [InlineData(5, 7, true)]
    [InlineData(6, 3, false)]
    [InlineData(2, 8, false)]
    public void Texts_keep_their_cells_of_the_backdrop(int row, int column, bool isKept)
    {
        var window = new WindowBackgroundDovrane { Areas = { new(2, 3, 4, 5) } };
        Assert.Equal((isKept, (19, 30)), (window.IsInTextArea(row, column), window.Grid));
    }

    [Fact]
    public void Its_tune_is_as_loud_as_other_games()
    {
        using var game = new TestGame();
        game.Play(new Dovrane.Dovrane());
        Assert.Empty(Hearing.Of("Dovrane", game, () => game.Seconds(60)).Faults());
    }
}
