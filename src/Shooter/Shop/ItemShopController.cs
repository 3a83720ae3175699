/*
 * Keeps the goods of the shop and the one shown in detail, and carries out what is asked of them
 * by message. EntitiesInited has to come first, because an operation is only carried out on goods
 * that are in that list. Each operation ends the same way: goods of that slot that are out of use
 * are deselected, and an answer tells the others to show the new state. A request for fresh stats
 * takes the other path, through RefreshStats, which also finds out what has become new.
 */
namespace Fairground.Shooter;

public interface IItemShopController
{
    /// <summary>What fits into that slot and isn't there any more is no longer chosen.</summary>
    void ReselectEntities(WeaponSlot slot);

    /// <summary>What the player is looking at.</summary>
    IShopEntity? DetailedEntity { get; set; }

    List<IShopEntity> ShopEntities { get; set; }
}

/// <summary>The equipment shop: carries out what the player has confirmed, and tells him when his rank opens something new.</summary>
public sealed class ItemShopController : StaticBehaviour, IItemShopController
{
    const float SecondsOfNews = 2;

    /// <summary>
    /// Outlasts a single refresh, so that goods whose IsNew stays true don't bring the message up
    /// again.
    /// </summary>
    readonly HashSet<IShopEntity> announced = [];

    [NotAuthored]
    public IShopEntity? DetailedEntity { get; set; }

    [NotAuthored]
    public List<IShopEntity> ShopEntities { get; set; } = [];

    public override StaticType StaticType => StaticType.ItemShopController;

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.EntitiesInited: TakeEntities(parameters.Get<List<IShopEntity>>()); break;
            // The stack asks what to add; an answer is its own, coming back. Only what the player owns can be taken along.
            case Message.AddToStackNew when !parameters.Get<bool>()
                && DetailedEntity is { State: ItemShopState.Available or ItemShopState.Selected } entity:
                Event(Message.AddToStackNew, entity.ID, entity.ItemShopType, true);
                break;
            // Two flags have to be true; with either of them false nothing is carried out.
            case Message.ItemShopOperation when parameters.Get<bool>() && parameters.Get<bool>(1):
                ItemOperation(parameters.Get<IShopEntity>(), parameters.Get<ItemOperationType>());
                break;
            // Only a request is heard, since ItemOperation sends the same message as an answer,
            // and that must not start another refresh.
            case Message.RefreshShopItemStats when parameters.Get<MessageType>() == MessageType.Request: RefreshStats(); break;
        }
    }

    public void ItemOperation(IShopEntity? entity, ItemOperationType operation)
    {
        if (entity is null)
        {
            Log.Info("[ItemShopController] item is empty for Buy process!", this);
            return;
        }
        // Goods are matched by ID, but the operation runs on the object that was passed in. For an
        // ID that isn't on offer only the steps after this block happen.
        if (ShopEntities.Exists(offer => offer.ID == entity.ID))
        {
            DetailedEntity = entity;
            CarryOut(entity, operation);
        }
        ReselectEntities(entity.Slot);
        Event(Message.RefreshShopItemStats, MessageType.Answer);
    }

    public void ReselectEntities(WeaponSlot slot)
    {
        // Deselect changes only what is Selected, so locked or unpaid goods of the slot keep their
        // state.
        foreach (var entity in ShopEntities)
        {
            // Without a stack or a profile the comparison with null is false, so the goods then
            // count as unused.
            if (entity.Slot == slot && !IsUsed(entity))
                entity.Deselect();
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        // Linked both ways: this hears the UI, and the UI gets what is sent from here.
        this.Hear(StaticType.UI);
        AddSubscriber(UI as ISubscriber);
    }

    // Several weapons can be taken into a match; of everything else the player uses one.
    static bool IsUsed(IShopEntity entity) => entity.Slot == WeaponSlot.Primary
        ? StaticType.StackController.Instance<IStackController>()?.GetSlotID(entity.ID) >= 0
        : StaticType.Profile.Instance<IProfile>()?.GetWeaponIdInSlot(entity.Slot) == entity.ID;

    void TakeEntities(List<IShopEntity>? entities)
    {
        // Null or an empty list leaves the former goods and the former choice in place.
        if (entities is not [var first, ..])
        {
            Log.Info("[ItemShopController] no Items come to shop window!", this);
            return;
        }
        (DetailedEntity, ShopEntities) = (first, entities);
        Log.Info($"[ItemShopController] Entities inited! Count {entities.Count}", this);
    }

    void CarryOut(IShopEntity entity, ItemOperationType operation)
    {
        switch (operation)
        {
            case ItemOperationType.Buy:
                entity.Buy();
                Event(Message.SelectItem, MessageType.Answer, entity, true);
                break;
            case ItemOperationType.Sell:
                entity.Sell();
                // StackController reacts to this by emptying the slot that held the weapon.
                Event(Message.EntitySell, entity.ID);
                break;
            case ItemOperationType.Set:
                Log.Info($"Entity '{entity.Name}' select!", this);
                entity.Select();
                break;
            case ItemOperationType.Unlock: entity.Unlock(); break;
        }
    }

    // Of each thing the player hears once.
    void RefreshStats()
    {
        var isNews = false;
        foreach (var entity in ShopEntities)
        {
            // Has to run before IsNew is read, because it is what sets it when the rank is high
            // enough.
            entity.SetEntityStatus();
            // IsNew is asked first, so goods that aren't new yet stay out of the set and can still
            // be announced later. The |= evaluates its right side even when isNews is already
            // true, so three new goods are all entered at once and give one message, and the next
            // request gives none.
            isNews |= entity.IsNew && announced.Add(entity);
        }
        if (isNews)
            Event(Message.Warning, new WarningMsg("iComgratulates", "iCongratulateMessage", "Congratulates", SecondsOfNews));
    }
}
