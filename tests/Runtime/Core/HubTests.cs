/*
 * Checks how UIMain turns messages into a current page and the windows that belong to it, and how
 * its trail effect follows the pointer. Small templates fill the three paths from which the hub
 * takes its parts. The constructor runs a frame before it subscribes the recorder, so what the hub
 * says at its start is not in the list. Most tests then send through StaticType.UI and look at the
 * hub's page or children.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class HubTests : IDisposable
{
    [Template("HubTests/Base/Shop")]
    static SceneObject Shop() => [];

    [Template("HubTests/Base/Card")]
    static SceneObject Card() => [];

    [Template("HubTests/Common/Wallet")]
    static SceneObject Wallet() => [];

    /// <summary>
    /// The only part here whose window lists a page; Shop, Card and Wallet are bare objects known
    /// by their names.
    /// </summary>
    [Template("HubTests/Battle/Map")]
    static SceneObject Map() => [new WindowBase { Pages = { Page.Battle } }];

    sealed class Hearing(List<string> heard) : ISubscriber
    {
        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters) =>
            heard.Add($"{message} {string.Join(" ", parameters.Select(value => value is Array ? "[]" : value))}");
    }

    readonly TestGame game = new();
    readonly List<string> heard = [];
    readonly UIMain hub = new()
    {
        PathToLoading = "",
        PathToBase = "HubTests/Base",
        PathToCommon = "HubTests/Common",
        PathToBattle = "HubTests/Battle",
    };

    public HubTests()
    {
        game.Add(new SceneObject("hub") { hub });
        game.Frames(1);
        hub.AddSubscriber(new Hearing(heard));
    }

    public void Dispose() => game.Dispose();

    List<string> Windows
    {
        get
        {
            // Reading this property moves the game on by two frames, so that windows have come or
            // gone before they are counted.
            game.Frames(2);
            return hub.Object.Children.ToArray().Select(window => window.Name).ToList();
        }
    }

    [Fact]
    public void A_request_reaches_everybody_and_then_becomes_the_page()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop, Page.Base, true);
        Assert.Equal(["RequestPage Shop Base True", "SetPage Shop Base True"], heard);
        Assert.Equal(Page.Shop, BehaviourBase.UI!.CurrentPage);
        heard.Clear();
        StaticType.UI.Reaction(Message.ApplyExitWindow, "sure?", Page.Main);
        Assert.Equal(["ApplyExitWindow sure? Main", "ApplyExitWindowData sure? Main", "SetPage ApplyExit []"], heard);
        heard.Clear();
        // SetPage sent from outside is passed on, but the hub's own page stays as it was.
        StaticType.UI.Reaction(Message.SetPage, Page.Main);
        Assert.Equal(["SetPage Main"], heard);
        Assert.Equal(Page.ApplyExit, hub.CurrentPage);
    }

    [Fact]
    public void Pages_bring_their_windows()
    {
        // The windows of Base are there before any page is requested.
        Assert.Equal(["Card", "Shop"], Windows);
        var first = hub.Object.ChildAt(0);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        // The first request for Base adds the common part; the second adds nothing, and the
        // windows from before are kept, not built anew.
        Assert.Equal(["Card", "Shop", "Wallet"], Windows);
        Assert.Same(first, hub.Object.ChildAt(0));
        StaticType.UI.Reaction(Message.RequestPage, Page.Battle);
        Assert.Equal(["Map", "Wallet"], Windows);
        StaticType.UI.Reaction(Message.RequestPage, Page.Main);
        // Main has no part of its own here, so what Battle brought stays.
        Assert.Equal(["Map", "Wallet"], Windows);
    }

    [Fact]
    public void No_answer_leads_to_an_empty_screen()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.Battle);
        StaticType.UI.Reaction(Message.ApplyExitWindow, "sure?", Page.Base);
        StaticType.UI.Reaction(Message.ApplyWindowCancel);
        // The first cancel leads back to Battle; the second has no question left to answer and
        // must change nothing.
        StaticType.UI.Reaction(Message.ApplyWindowCancel);
        Assert.Equal((Page.Battle, "Map"), (hub.CurrentPage, Windows.Single()));
        StaticType.UI.Reaction(Message.ToSettings);
        StaticType.UI.Reaction(Message.RequestPage, Page.RateUs);
        StaticType.UI.Reaction(Message.ToSettings);
        // Settings were opened twice with RateUs in between, and the answer leads to Battle, not
        // to RateUs.
        StaticType.UI.Reaction(Message.OptionOk);
        Assert.Equal(Page.Battle, hub.CurrentPage);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Assert.Contains("Card", Windows);
    }

    [Fact]
    public void A_window_that_comes_with_the_part_of_its_page_is_open()
    {
        // The second page of a request becomes the one that the window goes to when it closes.
        StaticType.UI.Reaction(Message.RequestPage, Page.Battle, Page.Main);
        game.Frames(2);
        var map = game.Find("Map").Get<Window>()!;
        Assert.Equal((true, Page.Main), (map.Object.Active, map.PageOnClose));
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        Assert.False(map.Object.Active);
    }

    [Fact]
    public void Developers_read_that_nothing_shows_a_page_and_leave_it()
    {
        Environment.SetEnvironmentVariable("FAIRGROUND_DEV", "1");
        try
        {
            // Battle is listed by the window of its part and Shop by none, so two seconds on each
            // give a single warning, and Escape then leads back to Battle.
            foreach (var page in new[] { Page.Battle, Page.Shop })
            {
                StaticType.UI.Reaction(Message.RequestPage, page);
                game.Seconds(2);
            }
            Assert.Contains("page Shop", Assert.Single(game.Lines, line => line.Level == LogLevel.Warning).Text);
            game.Press(Key.Escape);
            game.Frames(1);
            Assert.Equal(Page.Battle, hub.CurrentPage);
        }
        finally
        {
            // The variable belongs to the whole process, so it is cleared even when an assertion
            // fails.
            Environment.SetEnvironmentVariable("FAIRGROUND_DEV", null);
        }
    }

    [Fact]
    public void A_second_hub_leaves_with_its_whole_tree()
    {
        var tree = game.Add(new SceneObject("again") { new SceneObject("canvas") { new UIMain() } });
        game.Frames(1);
        // The hub sits two levels down, yet the root goes with it, and the first hub stays in
        // service.
        Assert.True(tree.IsDestroyed);
        Assert.Same(hub, BehaviourBase.UI);
    }

    [Template("FX/Spark")]
    internal static SceneObject Spark() => new() { new Particles() };

    [Fact]
    public void An_effect_follows_the_finger()
    {
        // The hub of the constructor has to leave first, since a second one would be removed with
        // its tree.
        hub.Object.Destroy();
        game.Frames(1);
        game.Add(new SceneObject("effects") { new ResourcesLoader(), new Effects { List = { new(0, "Spark") } } });
        var root = new SceneObject("root");
        game.Add(new SceneObject("canvas") { new Canvas(), new UIMain { TrailEffect = 0, Root = root.Transform }, root });
        game.Resize(540, 960);
        game.Frames(2);
        Assert.False(root.Child("Spark")!.Active);
        game.Point(new Vector2(100, 50));
        game.Hold(Key.MouseLeft);
        // In a window of 540 by 960 the canvas counts two units to a pixel, so (100, 50) becomes
        // (200, 100).
        Assert.Equal(new Vector3(200, 100, 0), game.Find("Spark").Transform.Position);
        game.Release(Key.MouseLeft);
        game.Frames(1);
        Assert.False(root.Child("Spark")!.Active);
    }
}
