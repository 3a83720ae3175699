/*
 * Checks the second face of the game: its menu tiles, the book in its background, the cells kept
 * free for text, and the loudness of its tune. Most tests start a game of their own, let it run
 * until the windows stand, and then read sizes or page names from the scene; the test of the cells
 * needs no game.
 */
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
        game.Seconds(1);
        // As large as if it had the whole window.
        var menu = Scenes.All<WindowMenuDovrane>().Single();
        menu.Get<BoardPart>()!.Enabled = false;
        (menu.Rect.AnchorMin, menu.Rect.AnchorMax, menu.Rect.SizeDelta) = (Vector2.Zero, Vector2.Zero, new(1080, 1920));
        game.Seconds(1);
        // The numbers follow from a gap of about 50: a tall tile is two short ones and the gap, 2
        // × 417 + 50 = 884, and the four short ones stand 467 apart, from 701 down to -700.
        Assert.Equal(("menu_item_towers", new Vector2(465, 884), new Vector2(-257, -467)), Tile("ItemL_1"));
        Assert.Equal(("menu_item_statistics", new Vector2(465, 417), new Vector2(257, 701)), Tile("ItemR_0"));
        Assert.Equal(("menu_item_empty", new Vector2(465, 417), new Vector2(257, -700)), Tile("ItemR_3"));

        (string, Vector2, Vector2) Tile(string name)
        {
            var tile = game.Find(name).Get<ItemMenuDovrane>()!;
            return (tile.Text!.Key, tile.Rect.SizeDelta, tile.Rect.AnchoredPosition);
        }
    }

    [Fact]
    public void The_book_tells_what_stands_on_each_tile()
    {
        using var game = new TestGame(1080, 1920);
        game.Play(new Dovrane.Dovrane());
        game.Seconds(3);
        var window = Scenes.All<WindowBackgroundDovrane>().Single();
        var book = window.TBox!;
        Assert.Equal((BoardPedia.FirstPage, 6), (book.PageID, book.Images.Count));
        game.Click("Book/Link");
        game.Frames(2);
        Assert.Equal(("Training", "Training"), (book.PageID, book.TitleLabel!.Text));
        // The same name now finds the link on the Training page, which leads back to the first
        // page.
        game.Click("Book/Link");
        game.Frames(2);
        Assert.Equal(BoardPedia.FirstPage, book.PageID);
        // It lies below the tiles.
        Assert.Equal((false, true), (window.IsInTextArea(10, 9), window.IsInTextArea(21, 9)));
    }

    [Theory]
    [InlineData(2, 3, true)]
    [InlineData(5, 7, true)]
    [InlineData(6, 3, false)]
    [InlineData(2, 8, false)]
    public void Texts_keep_their_cells_of_the_backdrop(int row, int column, bool isKept)
    {
        // The area starts at row 2 and column 3 and spans 4 rows and 5 columns, so rows 2 to 5 and
        // columns 3 to 7 are kept. Row 6 and column 8 are the first ones outside.
        var window = new WindowBackgroundDovrane { Areas = { new(2, 3, 4, 5) } };
        Assert.Equal((isKept, (19, 30)), (window.IsInTextArea(row, column), window.Grid));
    }

    [Fact]
    public void Its_tune_is_as_loud_as_other_games()
    {
        using var game = new TestGame();
        game.Play(new Dovrane.Dovrane());
        // The sixty seconds have to pass inside the callback, while Hearing is listening.
        Assert.Empty(Hearing.Of("Dovrane", game, () => game.Seconds(60)).Faults());
    }
}
