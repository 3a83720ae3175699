/*
 * Fills the statistics page from the Rows table, where an entry has a title key, an icon and a
 * function that reads its value. Whoever builds the card adds one label per entry to Labels and to
 * Values, in the order of Rows and before the page is shown, for AfterShow goes by index. Values
 * are read on showing only, so they stand still while the page is open.
 */
namespace Fairground.Grovil;

/// <summary>What the player has done so far.</summary>
public sealed class WindowStat : Window
{
    const int Minute = 60;
    const int Hour = 60 * Minute;

    /// <summary>Less than that is told in minutes.</summary>
    const int LongPlay = 10 * Hour;

    /// <summary>
    /// Marks the row in the table and lets AfterShow find it again, as its title depends on the
    /// time played.
    /// </summary>
    const string Hours = "stat_hours";

    /// <summary>The rows, by the keys of their titles.</summary>
    public static readonly (string Key, Picture Icon, Func<string> Value)[] Rows =
    [
        (Hours, GardenIcons.Clock, static () => $"{Played / (Played >= LongPlay ? Hour : Minute)}"),
        ("stat_level", Icons.Star, static () => $"{Records.Grovil.RankLevel}"),
        ("stat_plants", GardenIcons.Sack, static () => $"{Records.Grovil.OpenedPlants}"),
        ("stat_swipes", GardenIcons.Hand, static () => $"{Records.Grovil.TotalSwipes}"),
        ("stat_harvested", Icons.Cart, static () => $"{Records.Market.Data!.Value}"),
        ("stat_totalGold", Icons.Coin, static () => Records.GoldTotal.Data!.Value.ToFormatNumberGrovil(4)),
        ("stat_totalSeeds", GardenIcons.Seed, static () => Records.SeedsTotal.Data!.Value.ToFormatNumberGrovil(4)),
        ("stat_lootBoxes", GardenIcons.Box, static () => $"{Records.Boxes.Data!.Value}"),
        ("stat_exp", Icons.Trophy, static () => CommonRecords.Experience.Data!.Value.ToFormatNumberGrovil(4)),
    ];

    public Label? Subtitle { get; set; }

    public List<Label> Labels { get; } = [];

    public List<Label> Values { get; } = [];

    /// <summary>Seconds.</summary>
    static long Played => (long)Records.PlayTime.Data!.Value;

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Subtitle?.Text = string.Format("stuff_level".Translate(), Records.Grovil.RankLevel);
        foreach (var (index, row) in Rows.Index())
        {
            // The title changes at the same limit as the value: 35,999 seconds read as 599
            // minutes, 36,000 as 10 hours.
            Labels[index].Key = row.Key == Hours && Played < LongPlay ? "stat_minutes" : row.Key;
            Values[index].Text = row.Value();
        }
    }
}
