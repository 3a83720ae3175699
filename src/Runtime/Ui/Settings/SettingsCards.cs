using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>
/// The settings of a game, which names the rows that it has:
/// <code>
/// [Template("UI/Parts/Base/Settings")]
/// static SceneObject Settings() => SettingsCards.Of(SoundSwitch(), MusicSwitch(), LanguageButton(), RateButton());
/// </code>
/// </summary>
public static class SettingsCards
{
    public static SceneObject Of(params SceneObject[] rows) => Of(new WindowSettingsBase(), rows);

    /// <param name="window">For a game whose settings do more. Without pages of its own it is there on <see cref="Page.Settings"/>.</param>
    /// <param name="rows">What is only to be read stands below the others.</param>
    public static SceneObject Of(WindowSettingsBase window, params SceneObject[] rows)
    {
        if (window.Pages.Count == 0)
            window.Pages.Add(Page.Settings);
        var isRead = rows.ToLookup(static row => row.GetBelow<Control>(alsoInactive: true) is null);
        var grid = Grid(1, SettingsRows.Width, SettingsRows.Height, [.. isRead[false]]).With(new SettingsColumns());
        var card = Card(-1, 0, [Title("settings_title"), grid, .. isRead[true], CloseButton()]);
        window.RestorePurchaseButton = card.Descendant("settings_restore")?.Get<Button>();
        window.RemoveADSButton = card.Descendant("settings_no_ads")?.Get<Button>();
        window.RateUsButton = card.Descendant("settings_rate")?.Get<Button>();
        window.VersionText = card.Descendant("Version")?.Get<Label>();
        return [window, card];
    }
}

/// <summary>In a wide window many rows stand in two columns: in one they would have to become small.</summary>
sealed class SettingsColumns : Component
{
    const int MostInColumn = 6;

    protected override void OnUpdate()
    {
        var rows = 0;
        foreach (var row in Object.Children)
            rows += row.Active ? 1 : 0;
        Get<GridLayout>()!.Columns = Canvas.IsWide && rows > MostInColumn ? 2 : 1;
    }
}
