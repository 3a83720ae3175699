/*
 * Builds the settings card and the statistics card, each beside the window that runs it. Labels,
 * toggles and buttons are caught in variables while a card is made and handed to the window or
 * switch that works on them. The statistics rows follow the order of WindowStat.Rows, on which
 * that window relies when it fills them.
 */
namespace Fairground.Grovil;

static class SettingsCards
{
    [Template("UI/Parts/Base/Settings")]
    static SceneObject Settings()
    {
        // Made ahead of the card, for the window takes the same button as BtnRate.
        var rate = Leads("settings_rate", Icons.Star, Page.RateUs);
        var card = Card(780, 0,
            Title("settings_title"),
            Toggle("settings_sound").As(out Toggle sounds).With(new UIToggle { Toggle = sounds, DataBoolId = CommonRecords.Sounds }),
            Toggle("settings_music").As(out Toggle music).With(new VolumeSwitch { Toggle = music, Volume = CommonRecords.MusicVolume }),
            Leads("settings_stat", Icons.Trophy, Page.Stat),
            Leads("settings_language", Icons.Globe, Page.Language),
            Button("settings_restore", Icons.Restart).Tells(Message.RestoreTransactions),
            rate,
            CloseButton());
        return new() { new WindowSettingsGrovil { Pages = { Page.Settings }, BtnRate = rate }, card };
    }

    /// <summary>The page comes back here when it closes.</summary>
    static SceneObject Leads(string key, Picture icon, Page page) => Button(key, icon)
        .Runs<WindowSettingsGrovil>(_ => StaticType.UI.Reaction(Message.RequestPage, page, Page.Settings));

    [Template("UI/Parts/Base/Stat")]
    static SceneObject Stat()
    {
        // The window comes first, since Row adds to its lists; the subtitle exists only once the
        // card is made.
        var window = new WindowStat { Pages = { Page.Stat } };
        var rows = WindowStat.Rows.Select(row => Row(row.Key, row.Icon, window)).ToArray();
        var card = Card(900, 0, Title("stat_title"), Text("", 44).As(out Label subtitle), Column(rows), CloseButton());
        window.Subtitle = subtitle;
        return new() { window, card };
    }

    /// <summary>
    /// One call adds one label to each list, so a row has the same index in both.
    /// </summary>
    static SceneObject Row(string key, Picture icon, WindowStat window)
    {
        var row = Slot(Picture(icon, 72), Text(key, 38).Left().As(out Label label), Caption("", 44).As(out Label value)).AtLeast(800, 96);
        window.Labels.Add(label);
        window.Values.Add(value);
        return row;
    }
}
