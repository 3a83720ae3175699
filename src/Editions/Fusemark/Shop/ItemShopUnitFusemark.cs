/*
 * Sells a ship once its requirement is met; until then the requirement stands in the button's
 * place. UpdateItem runs when ItemShopRow finds the row stale, gathers the price and the ship's
 * state into a tuple, and calls Draw if that differs from what is shown. OnBuyClick asks for the
 * price anew, then looks for a free slot before it sends the purchase.
 */
namespace Fairground.Fusemark;

/// <summary>A ship in the shop: its price, or the ship that the player needs first.</summary>
public sealed class ItemShopUnitFusemark : ItemShopRow
{
    const string Unknown = "??????";
    const int CaptionSeconds = 2;

    readonly Rows<IUIItem> earnings = new(), requirements = new();
    DataUnitMerge? unit;
    (string Price, double Amount, bool IsOpen, bool IsKnown, double Earning) shown;

    public Label? LevelText { get; set; }

    /// <summary>Stands in the button's place until the ship is sold.</summary>
    public SceneObject? Locked { get; set; }

    /// <summary>Where it says what the ship earns.</summary>
    public SceneObject? CharactersPlacer { get; set; }

    public override UIItemType ItemType => UIItemType.ItemShopUnit;

    protected override Data? Record => unit;

    static DataSlots Slots => Records.Slots.Data!;

    public override void OnBuyClick()
    {
        if (unit?.Reference is not { } design || Payer is not { } payer)
            return;
        var price = design.GetPrice(payer);
        if (!price.Check(payer))
        {
            // Missing gems lead to the gem shop, and Page.Shop brings the player back here.
            // Missing gold gets no answer, as UpdateItem disables the button for it.
            if (price.ResourceId == CommonRecords.Gems)
                StaticType.UI.Reaction(Message.SetPage, Page.GemShop, Page.Shop);
        }
        else if (Slots.GetFree() is null)
        {
            StaticType.UI.Reaction(Message.ShowSimplePanel, CaptionSeconds, "fusemark_no_slots".Translate());
        }
        else
        {
            StaticType.UI.Reaction(Message.ItemShopBuy, ReferenceType.Units, unit.ReferenceId);
        }
    }

    protected override void Take(object?[] parameters) => unit = parameters.Get<DataUnitMerge>() ?? unit;

    protected override void UpdateItem(IPayer payer)
    {
        if (unit is not { Reference: { } design })
            return;
        var price = design.GetPrice(payer);
        // Gems can be bought, and an ad that is missing is explained.
        ButtonBuy?.Interactable = price.ResourceId != CommonRecords.Gold || price.Check(payer);
        // The button's state is set before this comparison because a new balance can make the
        // price affordable while these five values stay the same.
        var now = (price.Id, price.GetAmount(payer), design.Requirement.Check(payer), unit.OwnNumber > 0, unit.EarningPerSecond);
        if (shown == now)
            return;
        shown = now;
        Draw(design, price);
    }

    void Draw(ReferenceUnit design, ReferencePrice price)
    {
        var (_, _, isOpen, isKnown, earning) = shown;
        LevelText?.Text = $"{design.Level}";
        NameText?.ShowKey(isKnown ? design.Name : Unknown);
        // Measured against the current unit: 50 a second beside its 200 gives 0.25. A divisor that
        // is missing or below 1 counts as 1, and a ship that earns nothing still gets 0.01.
        var share = (float)Math.Clamp(earning / Math.Max(1, Records.Units.Data?.CurrentUnit?.EarningPerSecond ?? 1), 0.01, 1);
        earnings.Fill(
            UIItemType.ItemEarningView, CharactersPlacer, [unit], (_, _) => ["", earning, !isOpen, "label_sec", share]);
        // A ship that can be bought but has an OwnNumber of 0 shows its picture while its name is
        // still hidden.
        Icon.Show(design.GetSprite(isOpen || isKnown ? "slot" : "hidden", "hr"));
        ButtonBuy?.Object.Active = isOpen;
        Locked?.Active = !isOpen;
        requirements.Fill(UIItemType.ItemRequirement, Locked, [design.Requirement]);
        if (!isOpen)
            return;
        ButtonBuy?.Object.Colored(price.ResourceId == CommonRecords.Gold ? UiLook.Current.Accent
            : price.ResourceId == CommonRecords.Gems ? Pieces.Teal : Pieces.Orange);
        ShowPrice(price, UIItemType.ItemPriceViewUnit);
    }
}
