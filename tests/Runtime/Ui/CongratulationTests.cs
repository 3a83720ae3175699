/*
 * Requests the congratulation page in the gallery game, once with texts and once with only a
 * reward, and checks the card's contents and the page its button leads to.
 */
using Fairground.Gallery;

namespace Fairground.Runtime.Tests;

public sealed class CongratulationTests
{
    [Fact]
    public void What_the_player_has_got_is_shown_and_leads_back_to_where_he_was()
    {
        using var game = new TestGame();
        GalleryGame.Enter(game);
        ReferenceRewardUniversal Gems(double amount) => new(ReferenceType.Resources, "resources.gems", amount);
        // After the page to return to come title, text and picture; the empty text switches its
        // object off.
        StaticType.UI.Reaction(
            Message.RequestPage, Page.CongratulationUniversal, Page.Shop, "Found", "", "UI/Icons/trophy", Gems(40), Gems(2));
        game.Seconds(1);
        var card = game.Find("Congratulation").GetBelow<CongratulationParts>()!;
        Assert.Equal(
            ("Found", false, "trophy", 2),
            (card.Title!.Text, card.Text!.Object.Active, $"{card.Picture!.Picture}", card.Rewards!.ChildCount));
        game.Click("Congratulation/Collect");
        game.Seconds(1);
        Assert.Equal(Page.Shop, BehaviourBase.UI!.CurrentPage);
        StaticType.UI.Reaction(Message.RequestPage, Page.CongratulationUniversal, Gems(7));
        game.Seconds(1);
        // Without a title the card falls back to its own, and the two earlier rewards are gone.
        Assert.Equal(("It's yours!", 1), (card.Title.Text, card.Rewards.ChildCount));
    }
}
