/*
 * Joins what the player keeps and what runs for a while: each setting names the records whose
 * bonuses count for it, so earning, for one, draws on three of them.
 */
namespace Fairground.Fusemark;

/// <summary>What acts on all ships: factors that are multiplied with each other.</summary>
static class BonusSummaryTable
{
    [Template("SystemInstantiator/SummaryInfo")]
    static SceneObject Service() =>
    [
        new BonusSummaries
        {
            // No new list is assigned here: the braces add to the one that BonusSummaries already
            // holds.
            Summary =
            {
                new()
                {
                    SettingName = SettingName.Earning,
                    Bonuses = [new(Records.TrackEarning), new(Records.Vip), new(Records.EarningBoost)],
                },
                new() { SettingName = SettingName.Speed, Bonuses = [new(Records.TrackSpeed), new(Records.SpeedBoost)] },
                new() { SettingName = SettingName.Reduction, Bonuses = [new(Records.OfflineTime)] },
                new() { SettingName = SettingName.OfflineEarning, Bonuses = [new(Records.OfflineEarning)] },
            },
        },
    ];
}
