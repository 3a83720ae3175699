/*
 * Sells a time warp for gems: the row shows its name, picture, gold and price, and a press buys it
 * if the payer can afford it. ItemShopRow drives the row: Take stores the record, and the next
 * OnUpdate with a payer calls UpdateItem to draw it. The window at the end sets the filter of the
 * player panel when it is shown.
 */
namespace Fairground.Fusemark;

/// <summary>The gold of some hours at once, for gems.</summary>
public sealed class ItemShopBoostFusemark : ItemShopRow
{
    DataTimeWarp? warp;

    public override UIItemType ItemType => UIItemType.ItemShopBoost;

    protected override Data? Record => warp;

    public override void OnBuyClick()
    {
        if (warp?.Reference is not { } design || Payer is not { } payer)
            return;
        if (!design.Price.Check(payer))
        {
            // Page.BoostShop goes along as the page that WindowShopGemFusemark returns to when it
            // is closed.
            StaticType.UI.Reaction(Message.SetPage, Page.GemShop, Page.BoostShop);
            return;
        }
        StaticType.UI.Reaction(Message.ItemShopBuy, ReferenceType.TimeWarps, warp.ReferenceId);
        StaticType.UI.Reaction(Message.SetPage, Page.CongratulationBoost, design.Reward, Page.BoostShop);
    }

    protected override void Take(object?[] parameters) => warp = parameters.Get<DataTimeWarp>() ?? warp;

    protected override void UpdateItem(IPayer payer)
    {
        if (warp?.Reference is not { } design)
            return;
        Icon.Show(design.Icon);
        NameText?.Text = design.Name.Translate();
        Description?.Text = $"+ {design.Reward.GetAmount(payer).ToFormatNumber()}";
        ShowPrice(design.Price, UIItemType.ItemPriceViewBoostShop);
    }
}

/// <summary>Sells the gold of hours to come.</summary>
public sealed class WindowShopBoostFusemark : Window
{
    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        PanelPlayer.Instance?.Set(GetRefs<ReferenceResources>(ReferenceType.Resources)?.FilterShops);
    }
}
