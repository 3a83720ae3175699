/*
 * Builds a small window from widgets and plays it through, from the page request to the changed
 * balance. The page in Pages decides when WindowPurse is shown, and its button runs OnGiveClick on
 * the window. The number on the row has to follow the data without any call from the window.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime.Tests;

public sealed class NewWindowTests
{
    static readonly Record<DataResource> gold = new(ReferenceType.Resources, "resources.gold");

    internal sealed class WindowPurse : Window
    {
        /// <summary>
        /// Does nothing while the gold has no data.
        /// </summary>
        public void OnGiveClick() => gold.Data?.Increment(-10);
    }

    [Template("UI/Parts/Base/WindowPurse")]
    static SceneObject Purse() => new()
    {
        new WindowPurse { Pages = { Page.Inventory } },
        Card(640, 900,
            Title("purse_title"),
            List().Shows(ReferenceType.Resources, UIItemType.ItemResource),
            MainButton("give").Runs<WindowPurse>(window => window.OnGiveClick()),
            CloseButton()),
    };

    [Fact]
    public void Ten_coins_are_given_away()
    {
        using var game = new SavedGame();
        game.Start();
        StaticType.UI.Reaction(Message.RequestPage, Page.Inventory);
        game.Test.Seconds(0.5);
        game.Test.Click("WindowPurse/give");
        game.Test.Seconds(0.5);
        // The balance starts at 100, so one click leaves 90. The row carries the id of its
        // resource in its name.
        Assert.Equal(90, gold.Data!.Value);
        Assert.Equal("90", game.Test.Find("WindowPurse/ItemResource [resources.gold]").GetBelow<Label>()!.Text);
    }
}
