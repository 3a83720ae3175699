namespace Fairground.Fusemark;

/// <summary>The next grade of a bonus.</summary>
public sealed class ItemBoostShopFusemark : ItemShopRow
{
    DataPermanentBonus? bonus;

    public override UIItemType ItemType => UIItemType.ItemBoostShop;

    protected override Data? Record => bonus;

    public override void OnBuyClick() => StaticType.UI.Reaction(Message.ItemShopBuy, ReferenceType.PermatentBonuses, bonus!.ReferenceId);

    /// <summary>A row for each bonus that can still become better.</summary>
    public static void Fill(Rows<IUIItem> rows, SceneObject? place) => rows.Fill(
        UIItemType.ItemBoostShop, place,
        GetDatas<DataPermanentBonuses>(ReferenceType.PermatentBonuses)?.Items.OfType<DataPermanentBonus>()
            .Where(static bonus => bonus.NextGrade is not null) ?? []);

    protected override void Take(object?[] parameters) => bonus = parameters.Get<DataPermanentBonus>() ?? bonus;

    protected override void UpdateItem(IPayer payer)
    {
        // After the last one its row is only there until the list is filled again.
        ButtonBuy?.Object.Active = bonus?.NextGrade is not null;
        if (bonus is not { Reference: { } design, NextGrade: { } next })
            return;
        Icon.Show(design.Icon);
        NameText?.Text = $"{next.Name} {next.Level}";
        Description?.Text = next.Description;
        ButtonBuy?.Interactable = next.Price.Check(payer);
        ShowPrice(next.Price, UIItemType.ItemPriceView);
    }
}
