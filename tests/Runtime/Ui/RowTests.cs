/*
 * Checks how tables and lists become rows: their order, their refresh, their reuse and their
 * creation from templates. The constructor designs a small resource table, starts the game and
 * places a panel whose rows go below ItemsParent. Row writes what it was given into the name of
 * its object, so a test reads the names of the children to see what was drawn. The templates at
 * the top decide what UIItemType.Create can build.
 */
namespace Fairground.Runtime.Tests;

public sealed class RowTests : IDisposable
{
    internal sealed class Row : UIBase, IUIItem
    {
        public UIItemType ItemType => UIItemType.ItemAlert;

        /// <summary>
        /// The name holds text, id and number, with an empty place where one is missing: the word
        /// "a" at index 0 gives "a  0" with two spaces. A call without parameters is a refresh and
        /// gives "again".
        /// </summary>
        public void Initialize(object?[] parameters) => Object.Name =
            parameters.Length == 0
                ? "again"
                : $"{parameters.Str()} {(parameters.Get<IReference>() ?? parameters.Get<Data>()?.Reference)?.Id} {parameters.Int()}";

        public void DestroySelf() => Object.Destroy();
    }

    internal sealed class Boat : UIBase, IUIItem
    {
        /// <summary>A type that no other game has.</summary>
        public const UIItemType Type = (UIItemType)10_001;

        public UIItemType ItemType => Type;

        public void Initialize(object?[] parameters) { }

        public void DestroySelf() { }
    }

    [Template("UI/Items/ItemType/ItemBoat")]
    static SceneObject OfThisGameAlone() => [new Boat()];

    [Template("UI/Items/ItemType/ItemAlert")]
    static SceneObject Price() => [new Row()];

    [Template("UI/Items/ItemType/ItemRankView")]
    static SceneObject Rank() => [new Row()];

    /// <summary>
    /// An object without a row component, for the case in which the template exists but is of no
    /// use.
    /// </summary>
    [Template("UI/Items/ItemType/ItemTip")]
    static SceneObject Wrong() => [];

    readonly SavedGame game = new();
    readonly PanelCollection panel = new() { ReferenceType = ReferenceType.Resources, ItemType = UIItemType.ItemAlert };

    public RowTests()
    {
        // The entries stand in reverse of their Order, so rows in the right order prove that the
        // table was sorted.
        game.Design(new ReferenceResources
        {
            ["resources.last"] = new() { Order = 3 },
            ["resources.hidden"] = new() { Order = 2, Draw = false },
            ["resources.first"] = new() { Order = 1 },
        });
        game.Test.Add([new ItemsFactory()]);
        game.Start();
        panel.ItemsParent = new RectTransform();
        game.Test.Add(new SceneObject("panel") { panel, new SceneObject("rows") { panel.ItemsParent } });
    }

    public void Dispose() => game.Dispose();

    SceneObject Rows => panel.ItemsParent!.Object;

    string Names => string.Join(", ", Rows.Children.ToArray().Select(row => row.Name));

    [Fact]
    public void A_table_becomes_rows_in_its_order_without_what_is_hidden()
    {
        panel.DrawItems<Row>(Rows, ReferenceType.Resources.GetRefs<ReferenceCollection>()!, UIItemType.ItemAlert, "ref", 7);
        panel.DrawItems<Row>(Rows, ReferenceType.Resources.GetDatas<DataCollection>()!, UIItemType.ItemAlert, "data");
        // The number passed in comes out as 7. Without one the row gets its place in the table,
        // and the hidden entry counts, so the last row has 2 and not 1.
        Assert.Equal("ref resources.first 7, ref resources.last 7, data resources.first 0, data resources.last 2", Names);
    }

    [Fact]
    public void A_panel_draws_its_table_once_and_refreshes_it_from_then_on()
    {
        game.Test.Frames(1);
        Assert.Equal(" resources.first 0,  resources.last 2", Names);
        // The rows exist by now, so they are called without parameters instead of being made
        // again.
        panel.UpdateAll();
        Assert.Equal("again, again", Names);
        // What is shown later takes the place that it has in the table.
        ReferenceType.Resources.GetRef<ReferenceResource>("resources.hidden")!.Draw = true;
        panel.UpdateAll();
        Assert.Equal("again,  resources.hidden 1, again", Names);
    }

    [Fact]
    public void A_window_keeps_the_rows_that_it_does_not_need_just_now()
    {
        var (place, rows) = (new SceneObject("place"), new Rows<Row>());
        game.Test.Add(place);
        string Fill(params string[] names)
        {
            rows.Fill(UIItemType.ItemAlert, place, names);
            Assert.Equal(names.Length, rows.Count);
            return string.Join(",", place.Children.ToArray().Where(static row => row.Active).Select(static row => row.Name));
        }
        Assert.Equal("a  0,b  1,c  2", Fill("a", "b", "c"));
        var last = rows[2];
        // The two rows left over are switched off, not destroyed. The next filling takes them
        // back, which is why the third row is the same object as before.
        Assert.Equal("d  0", Fill("d"));
        Assert.Equal("e  0,f  1,g  2,h  3", Fill("e", "f", "g", "h"));
        Assert.Same(last, rows[2]);
        Fill();
        // After an empty filling the unused rows are still children of the place; Clear removes
        // them, and the count is read a frame later.
        rows.Clear();
        game.Test.Frames(1);
        Assert.Equal(0, place.ChildCount);
    }

    [Fact]
    public void A_row_of_the_games_own_type_is_found_by_what_it_says_it_is() =>
        Assert.Equal("ItemBoat", Assert.IsType<Boat>(Boat.Type.Create(null)).Name);

    [Fact]
    public void What_cannot_be_made_is_a_logged_null()
    {
        // The row made from this template reports ItemAlert as its type, and it is created all the
        // same.
        Assert.NotNull(UIItemType.ItemRankView.Create(null));
        game.Test.Expect("Type of 'IItems' in path 'UI/Items/ItemType/ItemTip' is not found");
        Assert.Null(UIItemType.ItemTip.Create(null));
        // No template exists for this path, which gives another message than a template without a
        // row.
        game.Test.Expect("Path 'UI/Items/ItemType/ItemShop' is not found");
        Assert.Null(UIItemType.ItemShop.Create(null));
    }
}
