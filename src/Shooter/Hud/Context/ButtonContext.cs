/*
 * Puts a picture over an equipped item and turns the pointer's doings there into messages for the
 * UI. Initialize stores the item type and slot and looks up the item's id; Click then asks for
 * that item's shop entry. OnUpdate reads the state of the Clickable below and hands it to Hover,
 * which reports changes alone. ItemContextEnabler switches the objects of the buttons it has found
 * on or off together.
 */
namespace Fairground.Shooter;

/// <summary>Stands over what the player wears, and leads to it in the shop.</summary>
public sealed class ButtonContext : ItemContext, IUIItem
{
    ItemShopType itemType;
    WeaponSlot slot;
    int itemId = -1;
    bool isHovered;

    public Image? Image { get; set; }

    public UIItemType ItemType => UIItemType.ItemLoginContext;

    Clickable? Button => field ??= GetBelow<Clickable>();

    public void Initialize(object?[] parameters)
    {
        SetTarget(parameters.Get<Transform>());
        Image?.Picture = parameters.Get<Picture>();
        (itemType, slot) = (parameters.Get<ItemShopType>(), parameters.Get<WeaponSlot>());
        // Looked up once, so Click keeps to the item that was in the slot at this moment; -1 if
        // there is no profile.
        itemId = StaticType.Profile.Instance<IProfile>()?.GetWeaponIdInSlot(slot) ?? -1;
    }

    public void DestroySelf() => Object.Destroy();

    public void Click() => StaticType.UI.Reaction(
        Message.SelectItem, MessageType.Request, itemType, 0, true, EntitiesContainer.Present?.GetShopEntityByID(itemId));

    public void OnHover() => StaticType.UI.Reaction(Message.HighlightItem, slot, true);

    public void OffHover() => StaticType.UI.Reaction(Message.HighlightItem, slot, false);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Hover(Button is { IsHovered: true });
    }

    /// <summary>
    /// A button that is switched off under the pointer must still take its highlight back.
    /// </summary>
    [MustCallBase]
    protected override void OnDisable() => Hover(false);

    void Hover(bool value)
    {
        // OnUpdate calls with the same value again and again; without this test each call would
        // send a message.
        if (isHovered == value)
            return;
        isHovered = value;
        if (value)
            OnHover();
        else
            OffHover();
    }
}

/// <summary>Shows all such buttons at once, or none. No game uses it yet.</summary>
public sealed class ItemContextEnabler : Component
{
    List<ButtonContext> buttons = [];

    /// <summary>Those that come after the first look stay as they are.</summary>
    public void Check(bool value)
    {
        // An empty result isn't kept: the next call searches again.
        if (buttons.Count == 0)
            buttons = Scenes.All<ButtonContext>(alsoInactive: true);
        foreach (var button in buttons)
            button.Alive()?.Object.Active = value;
    }

    protected override void OnStart() => Check(false);
}
