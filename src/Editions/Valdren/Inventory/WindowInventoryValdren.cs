/*
 * Switches the inventory between its upright and its wide elements, and keeps the hero's details
 * in step with the list. The window looks at the canvas when it is shown and afterwards follows
 * the orientation messages. Each layout fills its list and details at the start, and then changes
 * the details with every click on a hero.
 */
namespace Fairground.Valdren;

/// <summary>Heroes and what they carry, laid out for upright and for wide windows.</summary>
public sealed class WindowInventoryValdren : Window
{
    /// <summary>For upright windows.</summary>
    public SceneObject? VElements { get; set; }

    public SceneObject? HElements { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // A hidden window may skip this, since AfterShow asks the canvas anew.
        if (message == Message.ChangeOrientation && Object.IsActive)
            UpdateOrientation(parameters.Get<bool>());
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateOrientation(Canvas.IsWide);
    }

    void UpdateOrientation(bool isLandscape)
    {
        VElements?.Active = !isLandscape;
        HElements?.Active = isLandscape;
    }
}

/// <summary>What the inventory holds: the list, and the hero that was picked in it.</summary>
public abstract class LayoutInventory : UIBase, ISubscriber
{
    public ItemUnitInfo? UnitInfo { get; set; }

    public ItemUnitListInfo? UnitListInfo { get; set; }

    public static DataUnitsValdren? Units => Records.Heroes.Data;

    [NotAuthored]
    public string Description
    {
        get => $"[LayoutInventory] {Name}";
        set => Object.Name = value;
    }

    protected override void OnStart()
    {
        UnitListInfo?.Initialize();
        UnitInfo?.UpdateItem(Units?.Current);
        // Subscribes last, so that no click reaches the details before the present hero has been
        // put there.
        this.Hear(StaticType.UI);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        // Clicks that carry no hero are ignored.
        if (message == Message.ItemClick && parameters.Get<DataUnitValdren>() is { } unit)
            UnitInfo?.UpdateItem(unit);
    }
}

public sealed class LayoutPortraitInventory : LayoutInventory;

public sealed class LayoutLandscapeInventory : LayoutInventory;
