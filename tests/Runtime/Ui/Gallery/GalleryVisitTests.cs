/*
 * Plays through the gallery as a player would: closing windows, changing the language while one is
 * open, and meeting windows that queue up. The constructor enters the gallery anew for each test,
 * so they all begin at the menu. Two of them run over GalleryTests.Names and open the exhibit by
 * its menu button, so a new exhibit is covered without further work.
 */
using Fairground.Runtime;

namespace Fairground.Gallery;

/// <summary>What a player does with windows, done in the gallery.</summary>
public sealed class GalleryVisitTests : IDisposable
{
    readonly TestGame game = new();

    public GalleryVisitTests() => GalleryGame.Enter(game);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Takes the last window that has a close button for the topmost one; null when there is none.
    /// </summary>
    static Window? OnTop => Scenes.All<Window>().FindLast(window => window.CloseWindowButton is not null);

    [Theory]
    [MemberData(nameof(GalleryTests.Names), MemberType = typeof(GalleryTests))]
    public void What_has_a_close_button_closes_by_mouse_by_touch_and_by_Escape(string name)
    {
        // The first two find the button by the window's name and its own. Escape is told no window
        // and has to reach the right one by itself.
        Action<Window>[] ways = [
            window => game.Click($"{window.Name}/{window.CloseWindowButton!.Name}"),
            window => game.Tap($"{window.Name}/{window.CloseWindowButton!.Name}"),
            _ => game.Press(Key.Escape),
        ];
        foreach (var close in ways)
        {
            game.Find($"to {name}").Get<Button>()!.Click();
            game.Seconds(1);
            // An exhibit without a close button has nothing to prove here, so the test ends early
            // and passes.
            if (OnTop is not { } window)
                return;
            close(window);
            game.Seconds(1);
            Assert.False(window.Object.IsActive);
            // Closing may lead to some other page, so the menu is asked for again before the next
            // way opens the same exhibit.
            StaticType.UI.Reaction(Message.RequestPage, Page.Base);
            game.Seconds(1);
        }
    }

    [Theory]
    [MemberData(nameof(GalleryTests.Names), MemberType = typeof(GalleryTests))]
    public void What_is_open_follows_the_choice_of_another_language(string name)
    {
        var texts = Scenes.All<Localization>().Single();
        // English is set first, so that the window opens in a known language whatever the system
        // speaks.
        texts.SetSystemLanguage(SystemLanguage.English);
        game.Find($"to {name}").Get<Button>()!.Click();
        game.Seconds(1);
        texts.SetSystemLanguage(SystemLanguage.Russian);
        game.Frames(1);
        // Every language is called by its own name.
        var english = texts.Items.Where(item => item.Key != "settings_spoken").Select(item => item.LocalizedValues)
            .Where(values => values[SystemLanguage.English].Value != values[SystemLanguage.Russian].Value)
            .Select(values => values[SystemLanguage.English].Value).ToHashSet();
        // A text that reads the same in both languages could not show whether its label followed,
        // so such texts were left out above. A label counts as stale when its whole text is one of
        // the English values.
        var stale = Scenes.All<Label>().Select(label => label.Text).Where(english.Contains).ToList();
        Assert.True(
            stale.Count == 0, $"Still English: '{string.Join("', '", stale)}'. Labels follow when they are told their key by ShowKey.");
    }

    [Fact]
    public void Three_windows_that_wait_come_one_after_the_other()
    {
        Page[] pages = [Page.RateUs, Page.NoAds, Page.Language];
        // All three are queued before the menu is requested below, and are then expected in the
        // order in which they were added.
        foreach (var page in pages)
            BehaviourBase.EventsQueue!.AddToQueue(StaticType.UI, Message.RequestPage, false, page, Page.Base);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        foreach (var page in pages)
        {
            game.Seconds(1);
            Assert.Equal(page, BehaviourBase.UI!.CurrentPage);
            // Closing one window makes room for the next, which has a second to appear at the top
            // of the loop. After the third the queue is empty and the menu must remain.
            game.Press(Key.Escape);
        }
        game.Seconds(1);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
    }
}
