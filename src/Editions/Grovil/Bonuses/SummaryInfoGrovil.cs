/*
 * Lists, for each setting, the bonuses that are put together into one value for the whole garden.
 * Weight switches multiplying off, while Earning and Accelerate keep the defaults. A further
 * shared bonus has to be entered under the setting that its grades fill.
 */
namespace Fairground.Grovil;

/// <summary>What acts on all beds, and how it is put together.</summary>
static class SummaryInfoGrovil
{
    [Template("SystemInstantiator/SummaryInfo")]
    static SceneObject Service() =>
    [
        new BonusSummaries
        {
            Summary =
            {
                // Percent for each seed: 2 to begin with.
                new()
                {
                    // SeedsPercent gives 2 to the power of its grade, SeedsWeight 0, 1, 3 or 5:
                    // amounts, not factors counted from 0.
                    SettingName = SettingName.Weight,
                    Multiply = false,
                    Addition = 0,
                    Bonuses = [new(Records.SeedsPercent), new(Records.SeedsWeight)],
                },
                new()
                {
                    SettingName = SettingName.Earning,
                    Bonuses =
                    [
                        new(Records.Profits),
                        new(Records.SeedsProfits),
                        new(Records.PermanentProfits),
                        new(Records.Rain),
                        new(Records.Rainbow),
                        new(Records.Sun),
                    ],
                },
                new() { SettingName = SettingName.Accelerate, Bonuses = [new(Records.Acceleration)] },
            },
        },
    ];
}
