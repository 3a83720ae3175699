/*
 * Checks the notices, announcements and warnings that appear over the pages. Tell puts a notice
 * into the queue of the GameInformer, while the others are set off by messages to the hub. Shown
 * reads a layer by looking for a label somewhere below the object of that name, and null means
 * that the layer is silent. The tests measure time by running frames, so the waits are chosen
 * around the length of a notice, about 2.4 to 2.8 seconds with the default pause.
 */
using Fairground.Gallery;

namespace Fairground.Runtime.Tests;

public sealed class NoticeTests : IDisposable
{
    readonly TestGame game = new();

    public NoticeTests()
    {
        GalleryGame.Enter(game);
        StaticType.UI.Reaction(Message.RequestPage, Page.Main);
        game.Seconds(0.5);
    }

    public void Dispose() => game.Dispose();

    static void Tell(string text, int priority = 1, float seconds = 0.6f) =>
        BehaviourBase.GameInformer!.Create(GameNotification.Base, priority, "UI/Icons/gem", text, seconds);

    /// <summary>The text of a notice or of a warning, while there is one.</summary>
    string? Shown(string layer) => Scenes.All<Label>().Find(label => HangsBelow(label.Object, layer))?.Text;

    /// <summary>
    /// Climbs from the label through its parents; the thing itself counts too, and a root without
    /// the name ends the search.
    /// </summary>
    static bool HangsBelow(SceneObject thing, string name) =>
        thing.Name == name || (thing.Parent is { } parent && HangsBelow(parent, name));

    [Fact]
    public void Notices_come_one_after_the_other_the_urgent_ones_first()
    {
        // The first notice finds nothing before it and is shown despite its 9. Among those waiting
        // the smaller number goes first, and equal ones keep their order.
        Tell("idle, so at once", priority: 9);
        Tell("later", 2);
        Tell("soon");
        Tell("soon after");
        var seen = new List<(string Text, int Frame)>();
        // 720 frames are 12 seconds at 60 a second, enough for four notices of at most 2.8
        // seconds.
        for (var frame = 0; frame < 720; frame++)
        {
            // Notes a text when it differs from the last one, so the silence between two notices
            // adds nothing.
            if (Shown("Notifications") is { } text && (seen.Count == 0 || seen[^1].Text != text))
                seen.Add((text, frame));
            game.Frames(1);
        }
        Assert.Equal(["idle, so at once", "soon", "soon after", "later"], seen.Select(notice => notice.Text));
        // Both slides, six pulses there and back, and the pause.
        Assert.All(seen.Zip(seen.Skip(1), (one, next) => next.Frame - one.Frame), frames => Assert.InRange(frames / 60f, 2.4f, 2.8f));
    }

    [Theory]
    [InlineData(0.2)]
    [InlineData(1)]
    [InlineData(1.8)]
    public void A_panel_that_disappeared_while_it_spoke_speaks_again(double after)
    {
        var panel = game.Find("Notifications");
        Tell("lost");
        game.Seconds(after);
        panel.Active = false;
        game.Seconds(3);
        // Told while the panel is off, this one must appear as soon as the panel is back, without
        // waiting for the notice that was cut short.
        Tell("heard");
        panel.Active = true;
        Assert.Equal("heard", Shown("Notifications"));
        game.Seconds(1);
        Tell("next");
        // Three seconds after "heard" began its run is over, so the next one must be on show.
        game.Seconds(2);
        Assert.Equal("next", Shown("Notifications"));
    }

    [Fact]
    public void Nothing_waits_any_more_once_the_queue_is_cleared()
    {
        Tell("first");
        Tell("second");
        BehaviourBase.GameInformer!.ClearQueue();
        Assert.False(BehaviourBase.GameInformer.HasNext(GameNotification.Base));
        // By now the first has run out, while a second one left in the queue would still be on
        // show.
        game.Seconds(4);
        Assert.Null(Shown("Notifications"));
    }

    [Fact]
    public void Notices_come_and_go_while_the_game_is_paused_and_none_covers_another()
    {
        Time.Scale = 0;
        const string text = "A long story of all that has happened while you were away, and of much more.";
        Tell(text);
        Tell("next");
        StaticType.UI.Reaction(Message.Annoncement, text);
        StaticType.UI.Reaction(Message.ShowWarning, text);
        game.Seconds(0.7);
        // Bottom and Top are the edges of each rectangle. The long text makes them tall, and each
        // layer has to end below the one before it.
        var places = new[] { "Notifications/Pill", "Announcement/Ribbon", "WarningLine/Pill" }.Select(path => game.Find(path).Rect!)
            .Select(static rect => (Bottom: rect.Position.Y + rect.Local.Y, Top: rect.Position.Y + rect.Local.Y + rect.Height)).ToList();
        Assert.All(places.Zip(places.Skip(1)), static pair => Assert.InRange(pair.Second.Top, 0, pair.First.Bottom));
        // The clock of the game stands still, so the notices must go by real time: after 3.5
        // seconds the second has its turn and the announcement is gone.
        game.Seconds(2.8);
        Assert.Equal(("next", null), (Shown("Notifications"), Shown("Announcement")));
    }

    [Fact]
    public void A_later_warning_takes_the_place_of_the_first_with_a_time_of_its_own()
    {
        StaticType.UI.Reaction(Message.ShowWarning, "c_ads_no_video", 2);
        Assert.Equal("No video to watch right now", Shown("WarningLine"));
        // The first warning has a tenth of a second left. If the new one inherited that, it would
        // be gone long before the 2.9 seconds are over.
        game.Seconds(1.9);
        StaticType.UI.Reaction(Message.ShowWarning, "Wait");
        game.Seconds(2.9);
        Assert.Equal("Wait", Shown("WarningLine"));
        game.Seconds(0.5);
        Assert.Null(Shown("WarningLine"));
    }

    [Fact]
    public void A_warning_does_not_come_back_with_its_panel()
    {
        StaticType.UI.Reaction(Message.ShowWarning, "Wait");
        game.Find("WarningLine").Active = false;
        // The panel is inactive now, so it has to be looked up with alsoInactive.
        Scenes.First<PanelWarning>(alsoInactive: true)!.Object.Active = true;
        game.Seconds(0.5);
        Assert.Null(Shown("WarningLine"));
    }

    [Theory]
    [InlineData("its time is over")]
    [InlineData("its button")]
    [InlineData("a click beside it")]
    public void A_warning_stays_over_all_pages_until(string end)
    {
        // A warning without content opens no card. One with a WarningMsg uses the card and leaves
        // the line empty.
        StaticType.UI.Reaction(Message.Warning);
        Assert.Throws<InvalidOperationException>(() => game.Find("Common/Warning/Card"));
        StaticType.UI.Reaction(Message.ShowWarning, new WarningMsg("Storm", "Stay at home", ShowTime: 5, ButtonMessage: null));
        Assert.Null(Shown("WarningLine"));
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        // Four of the five seconds pass here. The last branch below adds the fifth, and the 0.3
        // seconds after it are for the closing.
        game.Seconds(4);
        Assert.Equal("", game.Find("Warning/warning_ok").GetBelow<Label>()!.Text);
        if (end == "its button")
            game.Click("Warning/warning_ok");
        else if (end == "a click beside it")
            game.Click(new System.Numerics.Vector2(30));
        else
            game.Seconds(1);
        game.Seconds(0.3);
        Assert.Null(Shown("Warning"));
        // The click beside the card closes the warning but must not change the page beneath it.
        Assert.Equal(Page.Shop, BehaviourBase.UI!.CurrentPage);
    }
}
