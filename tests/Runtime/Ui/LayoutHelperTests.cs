/*
 * Checks the helpers that scroll a list to an item and size the cells of a grid. The constructor
 * builds a list of ten slots, as many as the snapper's ItemCount, and runs two frames so that the
 * layout is done before a test scrolls.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime.Tests;

public sealed class LayoutHelperTests : HubTest
{
    readonly ScrollView view;
    readonly DragSnapper snapper = new() { Direction = SnapDirection.Vertical, ItemCount = 10 };

    public LayoutHelperTests()
    {
        var list = List([.. Enumerable.Range(0, 10).Select(_ => Slot(Picture(Icons.Coin)))]).At(Spot.Middle);
        view = list.Get<ScrollView>()!;
        Hub.Object.Add(list);
        list.Add(snapper);
        Game.Frames(2);
    }

    /// <summary>
    /// Items near an end stop at the limit: item 1 gives 0 and item 8 gives 1, though neither is
    /// the outermost.
    /// </summary>
    [Theory]
    [InlineData(8, 1)]
    [InlineData(1, 0)]
    [InlineData(4, 0.42f)]
    public void A_list_goes_to_an_item(int item, float position)
    {
        snapper.SetItem(item);
        Game.Seconds(3);
        Assert.Equal(position, view.Position.Y, 0.001f);
    }

    [Fact]
    public void It_is_there_already_and_the_game_is_paused()
    {
        view.Position = new(0, 1);
        Time.Scale = 0;
        snapper.SetItem(9);
        Game.Frames(3);
        // Compared without a tolerance, so a position that is not a number fails too.
        Assert.Equal(1, view.Position.Y);
    }

    [Fact]
    public void Cells_fill_their_grid_and_follow_its_width()
    {
        var grid = new GridLayout { Columns = 4, Spacing = new(10, 10), Padding = 5 };
        var place = new RectTransform { SizeDelta = new(460, 300) };
        Hub.Object.Add(new SceneObject { place, grid, new GridAutoLayout { GridLayout = grid } });
        Game.Frames(2);
        // 460 / 4 columns = 115, and 500 / 4 = 125 after the change. The cells stay square
        // whatever the height.
        Assert.Equal(new(115, 115), grid.CellSize);
        place.SizeDelta = new(500, 300);
        Game.Frames(2);
        Assert.Equal(new(125, 125), grid.CellSize);
    }
}
