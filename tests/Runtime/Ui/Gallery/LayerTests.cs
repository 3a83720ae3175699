/*
 * Checks how windows and pages give way to one another: warnings over other windows, an
 * announcement across a change of pages, the privacy question, and the ways out of the settings.
 * Tell sends a message and lets half a second pass, so one step has settled before the next
 * begins. The tests then judge by the current page and by which windows are still in the scenes.
 */
using Fairground.Runtime;

namespace Fairground.Gallery;

/// <summary>Windows that meet: who lies over whom, whom Escape reaches, and where the player comes out.</summary>
public sealed class LayerTests : IDisposable
{
    readonly TestGame game = new();

    public LayerTests() => GalleryGame.Enter(game);

    public void Dispose() => game.Dispose();

    static Page Now => BehaviourBase.UI!.CurrentPage;

    void Tell(Message message, params object?[] parameters)
    {
        StaticType.UI.Reaction(message, parameters);
        game.Seconds(0.5);
    }

    static bool IsWarned => Scenes.All<WindowWarning>().Count > 0;

    [Theory]
    [InlineData(Page.Shop)]
    [InlineData(Page.Settings)]
    [InlineData(Page.ExitMenu)]
    public void A_warning_lies_over_all_windows_also_after_a_battle(Page page)
    {
        // A battle is entered and left first, so that the order of the windows is tested after the
        // pages have changed and not just in a fresh menu.
        Tell(Message.RequestPage, Page.Battle);
        Tell(Message.RequestPage, Page.Base);
        Tell(Message.RequestPage, page);
        Tell(Message.Warning, new WarningMsg("header", "text", "", 100));
        // Gathered while the warning is up. These windows are looked at again at the end, since
        // closing a warning must not close what lies beneath.
        var other = Scenes.All<Window>().FindAll(window => window.Pages.Contains(page));
        game.Press(Key.Escape);
        game.Seconds(0.5);
        Assert.Equal((false, page), (IsWarned, Now));
        // The same warning once more, closed by its button this time; both ways have to end on the
        // page that was open before.
        Tell(Message.Warning, new WarningMsg("header", "text", "", 100));
        game.Click("Warning/warning_ok");
        game.Seconds(0.5);
        Assert.Equal((false, page), (IsWarned, Now));
        Assert.All(other, window => Assert.True(window.Object.IsActive));
    }

    [Fact]
    public void A_request_without_a_page_opens_nothing()
    {
        Tell(Message.RequestPage, Page.None);
        // A request for Page.None must not bring up windows that would show over any page.
        Assert.DoesNotContain(Scenes.All<Window>(), window => window.OverAnyPage);
    }

    [Fact]
    public void An_announcement_outlives_a_change_of_pages()
    {
        Tell(Message.Annoncement, "Here they come!");
        Tell(Message.RequestPage, Page.GameMode);
        // Each Tell takes half a second, so the announcement is one second old here and must still
        // stand; three seconds later it must be gone.
        Assert.Single(Scenes.All<WindowAnnoncement>());
        game.Seconds(3);
        Assert.Empty(Scenes.All<WindowAnnoncement>());
    }

    [Fact]
    public void The_question_about_the_players_data_can_be_asked_from_the_menu_too()
    {
        Tell(Message.RequestPage, Page.PrivacyPolicy);
        game.Click("PrivacyPolicy/privacy_agree");
        game.Seconds(1);
        Assert.Equal((true, Page.Base), (game.Find("Hall").IsActive, Now));
    }

    /// <summary>
    /// The battle and its exit menu are returned to, while the shop stands for pages that are not:
    /// from there the settings lead to the menu.
    /// </summary>
    [Theory]
    [InlineData(Page.Battle, Page.Battle)]
    [InlineData(Page.ExitMenu, Page.ExitMenu)]
    [InlineData(Page.Shop, Page.Base)]
    public void Settings_lead_back_into_the_battle_and_else_to_the_menu(Page from, Page to)
    {
        Tell(Message.RequestPage, from);
        Tell(Message.ToSettings);
        Tell(Message.OptionOk);
        Assert.Equal(to, Now);
        // Leaving the settings may have ended on another page, as it does for the shop, so the
        // starting page is requested again before the next way out is tried.
        Tell(Message.RequestPage, from);
        Tell(Message.ToSettings);
        game.Press(Key.Escape);
        Assert.Equal(to, Now);
        Tell(Message.RequestPage, from);
        Tell(Message.ToSettings);
        // A detour to the languages and back requests Page.Settings a second time. That must not
        // overwrite the place to return to, or cancelling would lead to the wrong page.
        Tell(Message.RequestPage, Page.Language, Page.Settings);
        Tell(Message.RequestPage, Page.Settings);
        Tell(Message.OptionCancel);
        Assert.Equal(to, Now);
    }
}
