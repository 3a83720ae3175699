/*
 * Hears the UI messages that ask for a purchase and passes each to the records of the table it
 * names. Checking and paying are left to the Buy methods of those records; what remains here is
 * the choice between them, the sounds, the log and the pages that follow. Ships take a longer way:
 * they need a free slot first, and their result arrives through a callback that may offer an
 * upgrade.
 */
namespace Fairground.Fusemark;

/// <summary>Carries out what buttons all over the game ask to be bought.</summary>
public sealed class InGameShopFusemark : StaticBehaviour
{
    /// <summary>Ships that are so far behind the best one get no free upgrade.</summary>
    const int FarBehind = 5;

    public override StaticType StaticType => StaticType.InGameShop;

    /// <summary>Takes the table, the id of what is in it, and for ships whether they come without a box.</summary>
    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // Values are picked out by their type, so a sender such as ItemBoostShopFusemark can give
        // just the table and the id. Without an id or a payer nothing is bought.
        if (message != Message.ItemShopBuy || parameters.Str() is not { } id || Payer is not { } payer)
            return;
        switch (parameters.Get<ReferenceType>())
        {
            case ReferenceType.None or ReferenceType.Units:
                BuyUnit(id, parameters.Get<bool>(), payer);
                break;
            case ReferenceType.Purchases:
                ReferenceType.Purchases.GetData<DataPurchase>(id)?.Buy();
                Sounds?.Play(SoundId.Reward);
                break;
            case ReferenceType.PermatentBonuses:
                BuyPermanentBonus(id, payer);
                break;
            case ReferenceType.TimeWarps:
                if (ReferenceType.TimeWarps.GetData<DataTimeWarp>(id)?.Buy(payer) == true)
                    Sounds?.Play(SoundId.Buy);
                else
                    Log.Told($"Can't buy dataTimeWarp: {id}");
                break;
        }
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    [Template("UI/Parts/Common/InGameShop")]
    static SceneObject Service() => [new InGameShopFusemark()];

    void BuyUnit(string id, bool fastBuy, IPayer payer)
    {
        // The slot is sought before anything is paid, so having none free costs nothing. An
        // unknown id yields null, which counts as a refusal just like false.
        if (Records.Slots.Data?.GetFree() is not { } slot)
            Log.Told("Can't get free slot!");
        else if (ReferenceType.Units.GetData<DataUnitMerge>(id)?.Buy(payer, slot, fastBuy, OnBought) != true)
            Log.Told("Can't buy unit!");

        // For an advertisement that is later.
        void OnBought(bool isBought)
        {
            if (!isBought)
                return;
            // CanUpgrade reads the ship out of the slot, so it can only be asked once the purchase
            // is done.
            if (!fastBuy && CanUpgrade(slot, payer))
                StaticType.UI.Reaction(Message.RequestPage, Page.UnitFreeUpgrade, slot);
            Sounds?.Play(SoundId.Buy);
        }
    }

    /// <summary>
    /// At a current level of 12, ships from level 7 on qualify; without current settings the
    /// comparison is false and nothing is offered. LevelOnUpgrade comes before LevelUpUnit because
    /// it is 0 for the first ship, and looking that up would log a warning.
    /// </summary>
    static bool CanUpgrade(DataSlot slot, IPayer payer) =>
        slot.DataUnit?.Reference is { } unit && unit.Level >= ReferenceSettingsLevelHelper.CurrentSettings?.Level - FarBehind
        && unit.RequirementGoldPrice.Check(payer) && unit.LevelOnUpgrade > 0 && unit.LevelUpUnit is not null
        && unit.PriceLevelUpAds.Check(payer);

    static void BuyPermanentBonus(string id, IPayer payer)
    {
        if (ReferenceType.PermatentBonuses.GetData<DataPermanentBonus>(id) is not { } bonus || !bonus.Buy(payer))
        {
            Log.Told($"Can't buy dataPermanentBonus: {id}");
            return;
        }
        // Carries the icon and the text to the congratulation page and is not paid. CurrentGrade
        // is read after Buy, so that the page shows the state after the purchase.
        var news = new ReferencePriceResource
        {
            ResourceType = ReferenceType.PermatentBonuses,
            ResourceId = id,
            Icon = bonus.CurrentGrade?.Icon ?? "",
            TextRight = bonus.CurrentGrade?.Description ?? "",
        };
        EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: false, Page.Congratulation, news);
        Sounds?.Play(SoundId.Buy);
    }
}
