/*
 * Shows what is sold on three tabs and opens the tab of whatever the player lacks. AfterShow draws
 * each tab's items once and then calls Choose, which invokes TabNavigator.OnSelect; there
 * OnChangeTabPage plays the opening of that tab's items. A request for the shop while it is
 * already open only changes the tab.
 */
namespace Fairground.Noxhall;

/// <summary>Sells gems for money, coins for gems, and boxes. Who is short of something finds himself before it.</summary>
public sealed class WindowShopNoxhall : Window
{
    public const string HardTabId = "hard", SoftTabId = "soft", LootBoxTabId = "boxes";

    /// <summary>
    /// The items drawn so far, by tab id. A tab that has an entry isn't drawn again.
    /// </summary>
    readonly Dictionary<string, List<ItemShopNoxhall>> items = [];

    public TabNavigator TabNavigator { get; set; } = null!;

    public SceneObject HardItemsPlace { get; set; } = null!;

    public SceneObject SoftItemsPlace { get; set; } = null!;

    public SceneObject LootBoxesItemsPlace { get; set; } = null!;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // Who runs short of something in the shop is there already, and only looks for another shelf.
        if (message == Message.RequestPage && parameters.Get<Page>() == Page.Shop && UI?.CurrentPage == Page.Shop)
            Choose(parameters.Str());
    }

    protected override void OnStart()
    {
        base.OnStart();
        TabNavigator.Init();
        // The first choice moves nothing.
        TabNavigator.OnSelect += OnChangeTabPage;
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // Drawing comes before Choose, which can only open items that are already in the
        // dictionary.
        Draw(HardTabId, HardItemsPlace, ReferenceType.Purchases);
        Draw(SoftTabId, SoftItemsPlace, ReferenceType.Actions);
        Draw(LootBoxTabId, LootBoxesItemsPlace, ReferenceType.LootBoxes);
        Choose(parameters.Str());
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        foreach (var row in items.Values.SelectMany(static rows => rows))
            row.Hide();
    }

    void Choose(string? wanted) => TabNavigator.OnSelect?.Invoke(TabOf(wanted));

    /// <summary>
    /// Anything but the two currencies, null included, leads to the boxes.
    /// </summary>
    static string TabOf(string? wanted)
    {
        if (wanted == CommonRecords.HardCurrency)
            return HardTabId;
        return wanted == CommonRecords.SoftCurrency ? SoftTabId : LootBoxTabId;
    }

    void OnChangeTabPage(string id) => items.GetValueOrDefault(id)?.ForEach(static row => row.Show());

    void Draw(string tab, SceneObject place, ReferenceType table)
    {
        // A table without data leaves no entry, so the next showing tries again.
        if (items.ContainsKey(tab) || table.GetDatas<DataCollection>() is not { } sold)
            return;
        items[tab] = [.. DrawItems<ItemShopNoxhall>(place, sold, UIItemType.ItemShop).OfType<ItemShopNoxhall>()];
    }
}
