/*
 * Sets out the daily gifts and the service that gives them. Table holds seven rewards, ordered
 * from 0 to 6, under the id that Service passes to DailyBonusController. The last is a
 * ReferenceRewardSkin, which decides at each reading whether it is an outfit or money.
 */
namespace Fairground.Rookmere;

/// <summary>A gift for each day on which the player comes.</summary>
static class DailyTable
{
    const double InsteadOfSkin = 800;

    public static ReferenceRewardsCounter Table => new()
    {
        [Records.Daily] = new()
        {
            DataCounterId = Records.DailyCount,
            DataDayId = CommonRecords.DailyDay,
            Rewards =
            {
                Money(0, 100),
                Money(1, 150),
                Money(2, 200),
                Money(3, 300),
                Money(4, 400),
                Money(5, 500),
                new ReferenceRewardSkin(SkinTable.Skater, InsteadOfSkin) { Order = 6 },
            },
        },
    };

    [Template("SystemInstantiator/Daily")]
    static SceneObject Service() =>
        [new DailyBonusController { DataCounterId = Records.Daily, DataMonths = Records.Months, DataFeature = Records.Gifts }];

    /// <summary>
    /// Days count from 0, so Money(0, 100) is the first gift.
    /// </summary>
    static ReferenceRewardUniversal Money(int day, double amount) => new(CommonRecords.Money, amount) { Order = day };
}

/// <summary>An outfit. Whoever has it already gets money.</summary>
public sealed class ReferenceRewardSkin(string skin, double instead) : ReferenceRewardUniversal
{
    readonly ReferenceGetter outfit = new(ReferenceType.Units, skin), money = CommonRecords.Money;

    /// <summary>
    /// The setters here do nothing, because type, id and amount all follow from Given.
    /// </summary>
    public override ReferenceType ResourceType { get => Given.ReferenceType; set { } }

    public override string ResourceId { get => Given.ReferenceId; set { } }

    /// <summary>
    /// One outfit, or the whole sum instead: 800 for the skater once it is owned.
    /// </summary>
    public override double Amount { get => Given == money ? instead : 1; set { } }

    public override ReferenceName? ReferenceResource => Given.GetRef<ReferenceName>();

    /// <summary>
    /// Asked afresh each time, so the answer turns to money as soon as the outfit is bought. An
    /// outfit without data counts as not owned.
    /// </summary>
    ReferenceGetter Given => outfit.GetData<DataObjectPellix>() is { Bought: true } ? money : outfit;
}
