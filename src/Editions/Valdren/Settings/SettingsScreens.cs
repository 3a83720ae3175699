using System.Numerics;

namespace Fairground.Valdren;

static class SettingsScreens
{
    const string Folder = "UI/Parts/Base/";

    [Template(Folder + "Settings")]
    static SceneObject Settings()
    {
        var card = Card(760, 0,
            Title("settings_title"),
            Toggle("settings_sound").As(out Toggle sounds).With(new UIToggle { Toggle = sounds, DataBoolId = CommonRecords.Sounds }),
            Toggle("settings_music").As(out Toggle music).With(new VolumeSwitch { Toggle = music, Volume = CommonRecords.MusicVolume }),
            Button("settings_again", Icons.Restart).As(out Button reload),
            Button("settings_language", Icons.Globe).With(new UIButtonSetPage { Page = Page.Language, SendLastPage = true }),
            Button("settings_no_ads", Icons.Film).With(new UIButtonSetPage { Page = Page.NoAds, SendLastPage = true }).As(out Button noAds),
            Button("settings_restore", Icons.Cart).As(out Button restore),
            Button("settings_rate", Icons.Star).With(new UIButtonSetPage { Page = Page.RateUs, SendLastPage = true }).As(out Button rate),
            Text("", 30).As(out Label version),
            CloseButton());
        return new()
        {
            new WindowSettingsHoppelValdren
            {
                Pages = { Page.Settings, Page.FastMenu },
                RestorePurchaseButton = restore,
                ReloadBattleButton = reload,
                RateUsButton = rate,
                RemoveADSButton = noAds,
                VersionText = version,
            },
            card,
        };
    }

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
        for (var i = 0; i < 3; i++)
        {
            left.Add(Picture(Backdrop.Cloud, 1100).At(Spot.Middle, -200, 500 * (i - 1)));
            right.Add(Picture(Backdrop.Cloud, 1100).At(Spot.Middle, 200, 500 * (i - 1) + 250));
        }
        return new SceneObject
        {
            new WindowZShadowLeapwick
            {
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
