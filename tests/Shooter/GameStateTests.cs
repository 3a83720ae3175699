/*
 * Checks how GameStateHandler reacts to page requests, to the Cancel and Tab keys and to the
 * answer in a confirmation window. Open and the window's answer go through StaticType.UI, key
 * presses through the InputController; the results are read from the handler's current page or
 * from what the hub ear has heard.
 */
namespace Fairground.Shooter.Tests;

public sealed class GameStateTests : IDisposable
{
    readonly TestGame game = new(1920, 1080);
    readonly InputController input = new();
    /// <summary>
    /// Shop is listed twice, first with None and then with Base. The cases below show the effect:
    /// Cancel does not lead out of a Shop opened from Settings.
    /// </summary>
    readonly GameStateHandler state = new()
    {
        PageRelations =
        {
            new(Page.Settings, Page.Base), new(Page.Shop, Page.None), new(Page.Shop, Page.Base), new(Page.Battle, Page.ExitMenu, true),
        },
    };

    readonly Ear hub = new(Message.Result, Message.LockCursor, Message.Disconnect, Message.Exit);

    public GameStateTests()
    {
        game.Add(new SceneObject("services") { new UIMain(), input, state });
        // The hub is subscribed after the first frame, so messages from the start do not get into
        // the compared lists.
        game.Frames(1);
        StaticType.UI.AddSubscriber(hub);
    }

    public void Dispose() => game.Dispose();

    static void Open(Page page) => StaticType.UI.Reaction(Message.RequestPage, page);

    void Press(ButtonKey key, ButtonMode mode = ButtonMode.Down) => input.Event(Message.Button, key, mode);

    [Theory]
    [InlineData(Page.Base, Page.Settings, 1, Page.Base)]
    [InlineData(Page.Shop, Page.Settings, 1, Page.Settings)]
    [InlineData(Page.Shop, Page.Settings, 2, Page.Base)]
    [InlineData(Page.Settings, Page.Shop, 2, Page.Shop)]
    [InlineData(Page.Base, Page.Battle, 1, Page.ExitMenu)]
    public void The_cancel_key_leads_back(Page from, Page page, int presses, Page expected)
    {
        // The way back depends on the page before: Settings opened from Base closes with one
        // press, but opened from Shop it takes two to reach Base.
        Open(from);
        Open(page);
        for (var i = 0; i < presses; i++)
            Press(ButtonKey.Cancel);
        Assert.Equal(expected, state.CurrentPage);
    }

    [Fact]
    public void The_table_is_there_while_its_key_is_held()
    {
        Open(Page.Base);
        Press(ButtonKey.Tab);
        Press(ButtonKey.Tab, ButtonMode.Up);
        Assert.Equal(["Result False TabPressed"], hub.Heard);
        Open(Page.Battle);
        // Whatever opening Battle has sent is dropped, so the list holds only what the key causes.
        // Outside Battle, pressing is silent and only letting go reports False.
        hub.Heard.Clear();
        Press(ButtonKey.Tab);
        Press(ButtonKey.Tab, ButtonMode.Up);
        Assert.Equal(["Result True TabPressed", "Result False TabPressed", "LockCursor True"], hub.Heard);
    }

    [Fact]
    public void Only_who_says_yes_leaves()
    {
        StaticType.UI.Reaction(Message.ApplyWindowApply, false, Page.Base);
        Assert.Empty(hub.Heard);
        StaticType.UI.Reaction(Message.ApplyWindowApply, true, Page.Base);
        Assert.Equal(["Disconnect"], hub.Heard);
    }
}
