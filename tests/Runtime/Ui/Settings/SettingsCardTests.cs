/*
 * Drives the settings card of the gallery game by clicking its rows and looking at what changes:
 * mixer volumes, the current page or which rows are shown. Each test calls Open first, which
 * enters the game and requests the FastMenu page, and then works through Press or IsShown.
 * Anything that must hold when the card appears, such as the platform, is set before Open.
 */
using Fairground.Gallery;

namespace Fairground.Runtime.Tests;

/// <summary>The settings of a game with all the rows that there are.</summary>
public sealed class SettingsCardTests : IDisposable
{
    readonly TestGame game = new();

    static Page Present => BehaviourBase.UI!.CurrentPage;

    public void Dispose() => game.Dispose();

    void Open()
    {
        GalleryGame.Enter(game);
        StaticType.UI.Reaction(Message.RequestPage, Page.FastMenu);
        game.Seconds(0.5);
    }

    void Press(string row)
    {
        // The half second lets a page change and its fading finish before the test looks at the
        // result.
        game.Click($"GameSettings/{row}");
        game.Seconds(0.5);
    }

    [Theory]
    [InlineData("settings_sound", "SFX Volume")]
    [InlineData("settings_music", "MusicVolume")]
    public void A_switch_silences_what_it_names(string row, string volume)
    {
        Open();
        var mixer = Resources.Load<SoundMixer>("Sounds/Mixer")!;
        Press(row);
        // The range leaves the exact level of silence open, while the second press must restore
        // exactly 0.
        Assert.InRange(mixer.Get(volume)!.Value, -200, -100);
        Press(row);
        Assert.Equal(0, mixer.Get(volume));
    }

    [Theory]
    [InlineData("settings_language", Page.Language)]
    [InlineData("settings_no_ads", Page.NoAds)]
    [InlineData("settings_rate", Page.RateUs)]
    public void From_what_a_row_opens_one_comes_back(string row, Page page)
    {
        Open();
        Press(row);
        Assert.Equal(page, Present);
        game.Press(Key.Escape);
        // These pages are opened from the card, so Escape must lead back to it and not to
        // Page.Base.
        Assert.Equal(Page.FastMenu, Present);
    }

    [Theory]
    [InlineData(PlatformKind.Linux, false)]
    [InlineData(PlatformKind.IOS, true)]
    public void What_leads_nowhere_is_hidden(PlatformKind platform, bool canRestore)
    {
        Platform.Kind = platform;
        Open();
        Assert.Equal((canRestore, true, true), (IsShown("settings_restore"), IsShown("settings_rate"), IsShown("settings_no_ads")));
        // The card stays open from here on, so both rows have to vanish in answer to the changed
        // records, without a new visit.
        CommonRecords.Rated.Data!.Set(true);
        ReferenceType.Purchases.GetData<DataPurchase>(GalleryGame.RemoveAds)!.Final(BehaviourBase.Payer!, null);
        Assert.Equal((canRestore, false, false), (IsShown("settings_restore"), IsShown("settings_rate"), IsShown("settings_no_ads")));
    }

    /// <summary>
    /// Descendant also yields a row that is switched off, which makes it possible to read the flag
    /// of a hidden one.
    /// </summary>
    bool IsShown(string row) => game.Find("GameSettings").Descendant(row)!.Active;
}
