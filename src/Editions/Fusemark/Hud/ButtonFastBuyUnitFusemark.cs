/*
 * Keeps one button in step with the ship that CurrentFastBuyUnitId names. OnStart binds the press
 * to FastBuy and lets every change of gold, discounts or units run UpdateInfo. FastBuy takes no
 * gold itself: it checks for a free slot and sends ItemShopBuy to whoever listens.
 */
namespace Fairground.Fusemark;

/// <summary>Buys the ship of the hour with one touch, and without a box.</summary>
public sealed class ButtonFastBuyUnitFusemark : UIBase
{
    const int CaptionSeconds = 2;

    DataUnitMerge? currentFastBuyUnit;

    public Image? IconUnit { get; set; }

    public Label? Level { get; set; }

    public Label? Price { get; set; }

    public Image? PriceIcon { get; set; }

    public int SoundNoParking { get; set; } = SoundId.Error;

    /// <summary>Asks the shop for it; without a free slot the player is told so.</summary>
    public void FastBuy()
    {
        // Missing slot data counts as no free slot as well.
        if (Records.Slots.Data?.GetFree() is null)
        {
            Sounds?.Play(SoundNoParking);
            StaticType.UI.Reaction(Message.ShowSimplePanel, CaptionSeconds, "fusemark_no_slots".Translate());
            StaticType.UI.Reaction(Message.NoMoreSlots);
            return;
        }
        StaticType.UI.Reaction(Message.ItemShopBuy, ReferenceType.Units, ReferenceSettingsLevelHelper.CurrentFastBuyUnitId, true);
    }

    protected override void OnStart()
    {
        Get<Button>()?.OnPress(FastBuy);
        // The press is bound before this check, so without gold or unit data the button still
        // answers but its price is never refreshed.
        if (CommonRecords.Gold.Data is not { } gold || Records.Units.Data is not { } units)
            return;
        Listen(gold.OnChangedItem, UpdateInfo);
        if (Records.UnitsDiscount.Data is { } discount)
            Listen(discount.OnChangedItem, UpdateInfo);
        Listen(units.OnChangedCollection, UpdateInfo);
        UpdateInfo();
    }

    void UpdateInfo()
    {
        var unit = GetData<DataUnitMerge>(ReferenceType.Units, ReferenceSettingsLevelHelper.CurrentFastBuyUnitId);
        if (unit is not { Reference: { } ship } || Payer is not { } payer)
            return;
        var price = ship.GetPrice(payer);
        // Picture and level change only with the ship, while price and Interactable below depend
        // on the gold too and are set each time.
        if (unit != currentFastBuyUnit)
        {
            currentFastBuyUnit = unit;
            IconUnit.Show(ship.GetSprite("button"));
            Level?.Text = $"{ship.Level}";
        }
        Price?.Says(() => price.GetAmountString(payer));
        PriceIcon.Show(price.GetSprite());
        Get<Button>()?.Interactable = price.Check(payer);
    }
}
