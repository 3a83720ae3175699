using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// The shelves of the shop, one department at a time. What the player has he can take or wear, what he hasn't he can buy, once he
/// has said so twice. In the cloakroom the same shelves show what there is to wear.
/// </summary>
public sealed class WindowArmory : Window
{
    readonly Rows<ItemShop> rows = new();
    ItemShopType[] shown = [];

    /// <summary>The place that waits for a choice; null when the player only looks around.</summary>
    int? askingSlot;

    IShopEntity? bought, described;

    /// <summary>Where the rows go.</summary>
    public SceneObject? Shelves { get; set; }

    /// <summary>One for each department.</summary>
    public List<Department> Departments { get; } = [];

    /// <summary>Says what the thing is good for that the player looks at.</summary>
    public Label? Info { get; set; }

    public Button? SellButton { get; set; }

    public Label? SellText { get; set; }

    static IItemShopController? Controller => StaticType.ItemShopController.Instance<IItemShopController>();

    static IReadOnlyList<ShopEntity> Entities => EntitiesContainer.Present?.ShopEntities ?? [];

    static Wardrobe? Hero => StaticType.UnitsLoader.Instance<UnitsLoader>()?.CurrentUnit?.Get<Wardrobe>();

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        switch (message)
        {
            case Message.ItemShopClick: Look(parameters.Get<ItemShop>()); break;
            case Message.ItemShopBuy: AskToBuy(EntityOf(parameters.Get<ItemShop>())); break;
            case Message.ItemShopSelect or Message.ItemDoubleClick: Use(EntityOf(parameters.Get<ItemShop>())); break;
            // Between the cloakroom and the shop it stays on the screen.
            case Message.SetPage when Object.IsActive && Pages.Contains(parameters.Get<Page>()): Arrange(); break;
            // After a match his rank may have opened something.
            case Message.SetPage when parameters.Get<Page>() == Page.Base: StaticType.UI.Reaction(Message.RefreshShopItemStats); break;
            case Message.SelectItem when parameters.Get<MessageType>() == MessageType.Request && Object.IsActive: Offer(parameters); break;
            case Message.SelectItem when parameters.Get<MessageType>() == MessageType.Answer: Receive(parameters.Get<IShopEntity>()); break;
            case Message.EntitySell: Sounds?.Play(SoundId.Coin); break;
            case Message.RefreshShopItemStats when parameters.Get<MessageType>() == MessageType.Answer: UseBought(); break;
        }
    }

    /// <summary>All of it, and not only what somebody has asked for.</summary>
    public bool Shows(Department department) => shown == department.Types;

    /// <summary>The player has turned to another shelf.</summary>
    public void Open(Department department)
    {
        askingSlot = null;
        // What he looked at before he no longer tries on either.
        Controller?.DetailedEntity = null;
        Hero?.TryOn(null);
        Scenes.First<CampView>()?.Turn(toBack: department.Types.Contains(ItemShopType.ItemBags));
        Fill(department.Types);
        Shelves?.GetAbove<ScrollView>()?.Position = Vector2.UnitY;
    }

    protected override void OnStart()
    {
        base.OnStart();
        SellButton?.OnPress(AskToSell);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        StaticType.UI.Reaction(Message.RefreshShopItemStats);
        Arrange();
    }

    void Arrange()
    {
        var isCloakroom = UI?.CurrentPage == Page.CloakRoom;
        foreach (var department in Departments)
            department.Object.Active = !isCloakroom || department.IsToWear;
        if (Departments.Find(static department => department.Object.Active) is { } first)
            first.Choose();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Hero?.TryOn(null);
        // He may have shown his pack.
        if (shown.Contains(ItemShopType.ItemBags))
            Scenes.First<CampView>()?.Turn(toBack: false);
    }

    // One of the places of the player's equipment wants something.
    void Offer(object?[] parameters)
    {
        var type = parameters.Get<ItemShopType>();
        if (Departments.Find(department => department.Types.Contains(type)) is not { } department)
            return;
        department.Choose();
        askingSlot = parameters.Int();
        // Nobody goes without a hat here.
        Fill(parameters.Get<bool>() && !department.IsToWear ? [type, ItemShopType.ItemEmpty] : [type]);
    }

    void Fill(ItemShopType[] types)
    {
        shown = types;
        rows.Clear();
        foreach (var entity in Entities.Where(entity => entity.IsAvailable && types.Contains(entity.ItemShopType)))
            rows.Add(UIItemType.ItemShop, Shelves, rows.Count, entity)?.Object.Name = entity.Icon;
        Refresh();
    }

    void Refresh()
    {
        Describe();
        foreach (var row in rows)
        {
            if (EntityOf(row) is not { } entity)
                continue;
            row.SetShopItemStateIcon(entity);
            row.SetCurrentBorder(entity == described);
        }
    }

    // Until he looks at something, that is what he has chosen here.
    void Describe()
    {
        var entity = Controller?.DetailedEntity is { } seen && shown.Contains(seen.ItemShopType)
            ? seen
            : rows.Select(EntityOf).FirstOrDefault(static thing => thing?.State == ItemShopState.Selected);
        described = entity;
        Info?.ShowKey(entity switch
        {
            null => "",
            { Slot: WeaponSlot.Helmet or WeaponSlot.Neck or WeaponSlot.Bags } => "shop_looks",
            _ => $"{entity.Title}_text",
        });
        var canSell = entity is { State: ItemShopState.Available or ItemShopState.Selected } && entity.Cost > 0;
        SellButton?.Object.Active = canSell;
        if (canSell)
            SellText?.Says(() => string.Format("shop_sell".Translate(), SellingPriceOf(entity!).ToFormatNumberSimple()));
    }

    void Look(ItemShop? row)
    {
        if (EntityOf(row) is not { } entity)
            return;
        Controller?.DetailedEntity = entity;
        // He has seen it now.
        entity.IsNew = false;
        Hero?.TryOn(EntitiesContainer.Present?.GetWeaponByID(entity.ID));
        Refresh();
    }

    // What he hasn't yet he may want to buy.
    void Use(IShopEntity? entity)
    {
        if (entity is null or { State: ItemShopState.Selected or ItemShopState.Locked })
            return;
        if (entity.State == ItemShopState.Priced)
            AskToBuy(entity);
        else
            Take(entity);
        Controller?.DetailedEntity = entity;
        Refresh();
    }

    void Receive(IShopEntity? thing)
    {
        bought = thing;
        Sounds?.Play(SoundId.Buy);
    }

    // Some things have found their place by now.
    void UseBought()
    {
        if (bought is { State: ItemShopState.Available } thing)
            Take(thing);
        bought = null;
        TakeUsual();
        Refresh();
    }

    // In place of what he has just sold.
    void TakeUsual()
    {
        foreach (var usual in Entities.Where(static entity => Wares.IsUsual(entity.ID)))
        {
            if (!Entities.Any(other => other.ItemShopType == usual.ItemShopType && other.State == ItemShopState.Selected))
                Take(usual);
        }
    }

    void Take(IShopEntity entity)
    {
        StaticType.UI.Reaction(Message.ItemChange, entity, askingSlot ?? 0);
        askingSlot = null;
        if (entity.ItemShopType != ItemShopType.ItemEmpty && entity.State == ItemShopState.Available)
            PutOn(entity);
    }

    // None of its places is in sight.
    static void PutOn(IShopEntity entity)
    {
        foreach (var other in Entities.Where(other => other.ItemShopType == entity.ItemShopType))
            other.Deselect();
        entity.Select();
        StaticType.UI.Reaction(Message.WeaponChase, entity.ID, entity.ItemShopType, entity.Slot, 0);
    }

    void AskToBuy(IShopEntity? entity)
    {
        if (entity is not { IsBuyAvailable: true })
            return;
        entity.IsNew = false;
        Ask(ItemOperationType.Buy, "shop_buy_title", "shop_buy_text", entity, entity.Cost);
    }

    void AskToSell()
    {
        if (described is { } entity)
            Ask(ItemOperationType.Sell, "shop_sell_title", "shop_sell_text", entity, SellingPriceOf(entity));
    }

    void Ask(ItemOperationType operation, string title, string text, IShopEntity entity, double credits) => Event(
        Message.ItemShopOperation,
        false,
        title,
        string.Format(text.Translate(), entity.Title.Translate(), credits.ToFormatNumberSimple()),
        operation,
        entity);

    static double SellingPriceOf(IShopEntity entity) => entity.Cost * 4 / 5;

    static IShopEntity? EntityOf(ItemShop? row) => row is null ? null : Entities.FirstOrDefault(entity => entity.ID == row.ID);
}
