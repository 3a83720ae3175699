namespace Fairground.Shooter;

/// <summary>
/// A place of the player's equipment: shows what is in it, and lets him choose something else. Of the weapons that he takes into
/// a match there are several places in a row, and each opens when those before it are full.
/// </summary>
public sealed class ItemSelector : UIBase, IUIItem, ISender, ISubscriber
{
    IShopEntity? currentEntity;
    bool hasStarted;

    public Image? ItemIcon { get; set; }

    public Label? IndexTitle { get; set; }

    public Label? ItemTitle { get; set; }

    /// <summary>What fits in.</summary>
    public ItemShopType ShopType { get; set; }

    public WeaponSlot Slot { get; set; }

    public int ID { get; set; } = -1;

    /// <summary>Shown while a place before this one is empty.</summary>
    public SceneObject? LockElement { get; set; }

    /// <summary>Shown while the player chooses.</summary>
    public SceneObject? SelectionBorder { get; set; }

    /// <summary>The player may leave it empty.</summary>
    public bool AllowEmptyElements { get; set; }

    /// <summary>One of the weapons for a match.</summary>
    public bool IsStacked { get; set; }

    /// <summary>Tells what is in it now.</summary>
    public Message Message { get; set; } = Message.WeaponChase;

    /// <summary>The player was asked, and hasn't chosen yet.</summary>
    public bool IsActiveSelection { get; private set; }

    public UIItemType ItemType => UIItemType.ItemWindowSelectItem;

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => "[Window Select Item] "; set { } }

    static IStackController? Stack => StaticType.StackController.Instance<IStackController>();

    Button? Button => Get<Button>();

    int PresentID => (IsStacked ? Stack?.GetWeaponID(ID) : StaticType.Profile.Instance<IProfile>()?.GetWeaponIdInSlot(Slot)) ?? -1;

    public void Initialize(object?[] parameters) => Init(
        parameters.Int(), parameters.Get<ItemShopType>(), parameters.Get<WeaponSlot>(),
        parameters.Get<bool>(), parameters.Get<bool>(1), parameters.Get<bool>(2));

    public void Init(int id, ItemShopType itemShopType, WeaponSlot weaponSlot, bool allowEmptyElements, bool isStacked, bool showIndex)
    {
        IndexTitle?.Object.Active = showIndex;
        (ID, ShopType, Slot, AllowEmptyElements, IsStacked) = (id, itemShopType, weaponSlot, allowEmptyElements, isStacked);
    }

    public void DestroySelf() => Object.Destroy();

    public void OnClick()
    {
        Tell(Message.SelectItem, MessageType.Request, ShopType, ID, AllowEmptyElements, currentEntity);
        SetActiveSelection(true);
        Log.Info($"[WindowSelectItem] Clicked slot {Slot} with item {currentEntity?.Name}", this);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.ItemChange: Change(parameters.Get<IShopEntity>(), parameters.Int()); break;
            case Message.CancelPage: SetActiveSelection(false); break;
            case Message.StackChange when parameters.Get<WeaponSlot>() == Slot && parameters.Int() == ID:
                Log.Info($"[WindowSelectItem] StackChange  element in slot {parameters.Get<int>(1)} to slot  {ID}", this);
                Tell(Message.ItemChange, EntitiesContainer.Present?.GetShopEntityByID(parameters.Get<int>(1)), ID);
                break;
            // Another one asks now.
            case Message.SelectItem when parameters.Get<MessageType>() == MessageType.Request: SetActiveSelection(false); break;
            case Message.SelectItem when parameters.Get<MessageType>() == MessageType.Answer && parameters.Get<IShopEntity>() is { } bought:
                Take(bought, parameters.Get<bool>());
                break;
        }
    }

    /// <summary>Shows what is in it, and tells the others.</summary>
    public void SetActiveElement(int entityID)
    {
        if (EntitiesContainer.Present?.ShopEntities.FirstOrDefault(entity => entity.ID == entityID) is { } entity)
        {
            Log.Info($"[Window select item] Selected item [{entityID}]{entity.Name} to slot {ID}", this);
            SendChangingEvent(entity);
        }
        else
        {
            Log.Error($"[Window select item] Entity with ID {entityID} not exist but is called!", this);
        }
    }

    /// <summary>Of the weapons for a match, each waits until those before it are chosen.</summary>
    public void CheckSlots()
    {
        if (!IsStacked || ID <= 0)
            return;
        Tell(Message.RefreshDebug);
        var isLocked = Enumerable.Range(0, ID).Any(static slot => Stack?.GetWeaponID(slot) is null or -1);
        LockElement?.Active = isLocked;
        Button?.Interactable = !isLocked;
        ItemIcon?.Object.Active = !isLocked;
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        if (StaticType.UI.Instance() is ISubscriber hub)
            Subscribers.Add(hub, this);
        Button?.Clicked.Add(OnClick);
        IndexTitle?.Text = $"{ID}";
        hasStarted = true;
        SetActiveElement(PresentID);
        SetActiveSelection(false);
        CheckSlots();
    }

    // While it was out of sight, another one may have changed what is in it.
    protected override void OnEnable()
    {
        if (!hasStarted)
            return;
        if (EntitiesContainer.Present?.ShopEntities.FirstOrDefault(entity => entity.ID == PresentID) is { } present)
            Show(currentEntity = present);
        SetActiveSelection(false);
        CheckSlots();
    }

    void SendChangingEvent(IShopEntity entity)
    {
        if (currentEntity is { } former && former != entity)
        {
            former.Deselect();
            if (Slot == WeaponSlot.Primary)
                Tell(Message.DeselectSlot, ID);
        }
        currentEntity = entity;
        entity.Select();
        Tell(Message, entity.ID, entity.ItemShopType, Slot, ID);
        Show(entity);
    }

    void Show(IShopEntity entity)
    {
        ItemIcon.Show($"Textures/ShopItems/{entity.Icon}");
        ItemTitle?.ShowKey(entity.Title);
    }

    // Every selector hears of every change. The one that asked takes it, or the one that is named.
    void Change(IShopEntity? entity, int slot)
    {
        var fits = entity is { ItemShopType: ItemShopType.ItemEmpty }
            || (entity is { State: ItemShopState.Available } && entity.ItemShopType == ShopType);
        if (fits && (IsActiveSelection || (slot == ID && entity!.ItemShopType == ShopType)))
            SetActiveElement(entity!.ID);
        CheckSlots();
        SetActiveSelection(false);
    }

    void Take(IShopEntity bought, bool isForAny)
    {
        if (bought.ItemShopType != ShopType && !(IsActiveSelection && bought.ItemShopType == ItemShopType.ItemEmpty))
            return;
        Tell(Message.ItemChange, bought, IsActiveSelection || !IsStacked || isForAny ? ID : 0);
    }

    void SetActiveSelection(bool value)
    {
        IsActiveSelection = value;
        SelectionBorder?.Active = value;
    }

    void Tell(Message message, params object?[] parameters) => Subscribers.Tell(message, parameters);
}
