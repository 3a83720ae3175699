/*
 * Checks how single widgets send UI messages and react to them. Each test puts a widget on show,
 * clicks it, sends a message or resizes the window, and compares Heard, the messages received so
 * far joined by commas. Time has to pass after a click, because the action waits for the button's
 * pulse.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime.Tests;

public sealed class ControlTests : HubTest
{
    /// <summary>
    /// The button sends its page, the returning page if there is one, and the flag. SendLastPage
    /// beats ReturningPage: with Daily open, the third case returns to Daily, not Main. The last
    /// two send nothing, as the open page is ignored or is already the target.
    /// </summary>
    public static TheoryData<UIButtonSetPage, string> PageButtons => new()
    {
        { new() { Page = Page.Shop }, "RequestPage Shop False" },
        { new() { Page = Page.Shop, BoolParam = true, ReturningPage = Page.Main }, "RequestPage Shop Main True" },
        { new() { Page = Page.Shop, SendLastPage = true, ReturningPage = Page.Main }, "RequestPage Shop Daily False" },
        { new() { Page = Page.Shop, IgnorPages = { Page.Main, Page.Daily } }, "" },
        { new() { Page = Page.Daily, SendLastPage = true }, "" },
    };

    [Theory]
    [MemberData(nameof(PageButtons))]
    public void A_button_leads_to_its_page(UIButtonSetPage button, string heard)
    {
        Request(Page.Daily);
        Show(new Dummy(), Button("go").With(button));
        Game.Click("go");
        Game.Seconds(0.1);
        // Only the first message is compared, since the page change may send more.
        Assert.Equal(heard, Heard.Split(", ")[0]);
    }

    [Fact]
    public void The_action_follows_when_the_pulse_has_ended()
    {
        Game.Add([new TweenContainer(), new TweenAnimation()]);
        var button = Show(new Dummy(), Button("go").With(new UIButton { MessageOnClick = Message.ToShop, HideOnStart = false }))
            .Object.Child("go")!;
        Game.Click("go");
        // The click alone sends nothing; the button first shrinks by a few percent and is back at
        // scale 1 when the message goes out.
        Assert.Equal("", Heard);
        Game.Frames(1);
        Assert.InRange(button.Transform.LocalScale.X, 0.95f, 0.99f);
        Game.Seconds(0.1);
        Assert.Equal(("ToShop, SetPage Shop", 1, false), (Heard, button.Transform.LocalScale.X, button.Active));
    }

    [Fact]
    public void A_message_that_shows_and_hides_a_button_hides_it()
    {
        var button = Show(new UIButton { MessagesToShow = { Message.ToShop, Message.SignIn }, MessagesToHide = { Message.ToShop } });
        Assert.False(button.Object.Active);
        // SignIn shows the button first, so that ToShop, found in both lists, has something to
        // hide.
        StaticType.UI.Reaction(Message.SignIn);
        Assert.True(button.Object.Active);
        StaticType.UI.Reaction(Message.ToShop);
        Assert.False(button.Object.Active);
    }

    [Fact]
    public void A_choice_lasts_from_run_to_run()
    {
        // Three tabs have indices 0 to 2, so the saved 7 ends up as 2, and the corrected value is
        // saved.
        SaveKey.ItemOption.SetSaved(7);
        var tabs = Tabs(Tab("a"), Tab("b"), Tab("c"))
            .With(new ToggleContainer { SaveKey = SaveKey.ItemOption, Message = Message.FighterChase });
        Show(new Dummy(), tabs);
        Assert.Equal((true, 2), (tabs.Child("c")!.Get<Toggle>()!.IsOn, SaveKey.ItemOption.GetSaved(0)));
        Game.Click("b");
        // Heard holds this one message, so restoring the choice at the start was silent.
        Assert.Equal(("FighterChase 1", 1), (Heard, SaveKey.ItemOption.GetSaved(0)));
    }

    [Fact]
    public void The_hub_hears_when_the_window_turns()
    {
        Assert.Equal(new(1080, 1920), Hub.ReferencedResolution);
        Game.Resize(1080, 800);
        Game.Frames(2);
        Assert.Equal(("ChangeOrientation True", new(1920, 1080)), (Heard, Hub.ReferencedResolution));
        // A square window counts as upright, so the resolution turns back.
        Game.Resize(800, 800);
        Game.Frames(2);
        Assert.Equal(("ChangeOrientation False", new(1080, 1920)), (Heard, Hub.ReferencedResolution));
    }

    /// <summary>
    /// Gives Show a component for the parent when the widget under test sits in a child.
    /// </summary>
    internal sealed class Dummy : UIBase;
}
