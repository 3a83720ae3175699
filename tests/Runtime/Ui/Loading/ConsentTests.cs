/*
 * Checks that the privacy window stands between loading and the game until the player agrees. The
 * constructor withdraws the agreement, loads, and subscribes only then, so its own messages aren't
 * in the record. Load can be called again to see where the loading screen leads with the present
 * agreement.
 */
using Fairground.Gallery;

namespace Fairground.Runtime.Tests;

public sealed class ConsentTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<string> heard = [];

    public ConsentTests()
    {
        GalleryGame.Enter(game);
        Agreement.Set(false);
        Load();
        StaticType.UI.AddSubscriber(new Listener("hub", heard));
    }

    static DataBool Agreement => ReferenceType.Bools.GetData<DataBool>("bools.privacyPolicy")!;

    static Page Present => BehaviourBase.UI!.CurrentPage;

    public void Dispose() => game.Dispose();

    // As at the start of the game: its profile is there, and the loading screen leads on.
    void Load()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.LoadingScreen);
        game.Seconds(0.5);
        StaticType.ProfileCommon.Event(Message.ProfileLoaded);
        game.Seconds(0.5);
    }

    [Fact]
    public void Nothing_but_a_click_on_its_button_is_a_yes()
    {
        game.Press(Key.Escape);
        game.Click("privacy_read");
        game.Seconds(0.5);
        Assert.Equal((Page.PrivacyPolicy, false), (Present, Agreement.Value));
        // Asking for another page gets past the window but isn't an agreement, so the next Load
        // brings the window back.
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Seconds(0.5);
        Assert.False(Agreement.Value);
        Load();
        heard.Clear();
        game.Click("privacy_agree");
        game.Seconds(1);
        Assert.Equal((Page.Base, true), (Present, Agreement.Value));
        // The agreement is announced before the page is asked for. After it, Load leads straight
        // to Base.
        Assert.Equal(["hub PrivatePolicyAgreed", "hub RequestPage", "hub SetPage"], heard);
        Load();
        Assert.Equal(Page.Base, Present);
    }

    [Fact]
    public void The_game_can_be_played_while_the_curtain_still_lifts()
    {
        Agreement.Set(true);
        StaticType.ProfileCommon.Event(Message.ProfileLoaded);
        game.Frames(4);
        Assert.True(game.Find("Curtain").IsActive);
        // The curtain is still active here, so this click has to get through it.
        game.Click("to Next scene");
        game.Seconds(0.1);
        Assert.Equal(Page.Loading, Present);
        game.Seconds(1);
        Assert.Throws<InvalidOperationException>(() => game.Find("Curtain"));
    }
}
