namespace Fairground.Fusemark;

/// <summary>What the helicopter brings.</summary>
static class GiftTable
{
    public const int Gems = 5;

    const int Boxes = 4;

    public static ReferenceRandomBonuses Table => new()
    {
        Period = new(200, 300, 400),
        TimeBonus = new(Records.HelicopterTimer, 120),
        [Records.EarningGift] = Gift(RandomBonusType.Earning, "gift_gold", weight: 1),
        [Records.GoldBoxes] = Gift(RandomBonusType.GoldBox, "gift_boxes", weight: 1),
        // What the same costs as an ad. It never comes by itself.
        [Records.GoldBoxesForAd] = Gift(RandomBonusType.GoldBox, "gift_boxes", weight: 0),
    };

    static ReferenceRandomBonus Gift(RandomBonusType type, string text, int weight) => new()
    {
        BonusType = type,
        Weight = weight,
        Price = Named(Costs.Gems(Gems, "gifts"), "price"),
        AdsPrice = Named(Costs.Ad("helicopter"), "priceAds"),
        Title = $"{text}_title",
        Text = $"{text}_text",
        Info = $"{text}_info",
        Settings = { [SettingName.Count] = new(Boxes) },
    };

    // The player's record counts by these names how he has paid.
    static T Named<T>(T price, string id) where T : ReferencePrice
    {
        price.Id = id;
        return price;
    }
}
