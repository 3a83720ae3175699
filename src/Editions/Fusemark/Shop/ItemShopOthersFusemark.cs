/*
 * Draws one grade of a permanent bonus as a shop row and sells it when its turn has come. Several
 * rows can share one DataPermanentBonus, and each compares its own grade's level with the grade
 * that the bonus has now. When the bonus changes, ItemShopRow marks the row stale, and UpdateItem
 * chooses anew between the owned mark, the lock and the button.
 */
namespace Fairground.Fusemark;

/// <summary>One grade of a bonus: owned, to be bought now, or locked until the one before is bought.</summary>
public sealed class ItemShopOthersFusemark : ItemShopRow
{
    public ReferenceBonusGrade? Grade { get; private set; }

    public DataPermanentBonus? Bonus { get; private set; }

    public SceneObject? ImageLock { get; set; }

    public SceneObject? ImageOwned { get; set; }

    public override UIItemType ItemType => UIItemType.ItemShopOthers;

    protected override Data? Record => Bonus;

    public override void OnBuyClick()
    {
        if (Payer is { } payer && Grade?.Price.Check(payer) == true)
            StaticType.UI.Reaction(Message.ItemShopBuy, ReferenceType.PermatentBonuses, Bonus!.ReferenceId);
        else
            StaticType.UI.Reaction(Message.SetPage, Page.CurrencyExchange, Page.Shop, WindowConverter.Missing(Grade?.Price));
    }

    protected override void Take(object?[] parameters)
    {
        Grade = parameters.Get<ReferenceBonusGrade>() ?? Grade;
        Bonus = parameters.Get<DataPermanentBonus>() ?? Bonus;
    }

    protected override void UpdateItem(IPayer payer)
    {
        if (Grade is null || Bonus is null)
            return;
        // With Bonus.Grade at 2, level 3 gets the button, levels 1 and 2 the owned mark, and level
        // 4 and above the lock.
        var isNext = Grade.Level == Bonus.Grade + 1;
        Icon.Show(Bonus.Reference!.Icon);
        NameText?.Text = $"{Grade.Name} {Grade.Level}";
        Description?.Text = Grade.Description;
        ImageOwned?.Active = Grade.Level <= Bonus.Grade;
        ImageLock?.Active = Grade.Level > Bonus.Grade + 1;
        ButtonBuy?.Object.Active = isNext;
        if (isNext)
            ShowPrice(Grade.Price, UIItemType.ItemPriceOthersView);
    }
}
