/*
 * Holds the templates for the offer to remove advertisements, the question before leaving the
 * game, and the clouds that cover a change of scene. Each joins a layout to the window or card
 * that runs it.
 */
using System.Numerics;

namespace Fairground.Valdren;

static class SettingsScreens
{
    const string Folder = "UI/Parts/Base/";

    [Template("UI/Parts/Common/NoAds")]
    static SceneObject NoAds() => OfferCards.NoAds(Records.RemoveAds);

    [Template(Folder + "Exit")]
    static SceneObject Exit()
    {
        var card = Card(720, 0, Title("exit_title"), MainButton("exit_yes").As(out Button yes), CloseButton());
        return new() { new WindowExitHoppelValdren { Pages = { Page.ExitMenu }, ApplyExit = yes }, card };
    }

    /// <summary>Over everything: the way from the menu into a stage leads through clouds.</summary>
    [Template(Folder + "ZShadow")]
    static SceneObject Clouds()
    {
        var (left, right) = (new SceneObject("Left"), new SceneObject("Right"));
        // Three clouds a side, 500 apart: the left ones stand at -500, 0 and 500, the right ones
        // at -250, 250 and 750. The shift of 250 sets each side's clouds level with the other's
        // gaps.
        for (var i = 0; i < 3; i++)
        {
            left.Add(Picture(Backdrop.Cloud, 1100).At(Spot.Middle, -200, 500 * (i - 1)));
            right.Add(Picture(Backdrop.Cloud, 1100).At(Spot.Middle, 200, 500 * (i - 1) + 250));
        }
        return new SceneObject
        {
            new WindowZShadowLeapwick
            {
                // The window gets the clouds' rects in two groups, one for each direction, so
                // every cloud must be added before these lists are made.
                Pages = { Page.Cutscene },
                PageOnClose = Page.None,
                OverAnyPage = true,
                EnableEsc = false,
                MinCloudSpeed = 8,
                MaxCloudSpeed = 16,
                CloudsToLeft = [.. left.Children.ToArray().Select(cloud => cloud.Rect!)],
                CloudsToRight = [.. right.Children.ToArray().Select(cloud => cloud.Rect!)],
            },
            new CanvasGroup { LetsPointerThrough = true },
            left.Filling(), right.Filling(),
        }.Filling();
    }
}
