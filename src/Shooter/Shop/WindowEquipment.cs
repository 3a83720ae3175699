namespace Fairground.Shooter;

/// <summary>What the player's unit looks like: a row for each part of the body, and the pattern that it wears.</summary>
public sealed class WindowEquipment : Window
{
    readonly Rows<ItemCustomizationSlot> items = new();
    List<ICustomizationSlot> slots = [];

    /// <summary>Where the rows go.</summary>
    public SceneObject? Content { get; set; }

    public Button? RandomButton { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.ItemsInited && parameters.Get<List<ICustomizationSlot>>() is { } found)
            Fill(found);
    }

    public void OnRandomClick()
    {
        foreach (var (slot, row) in slots.Zip(items))
        {
            slot.Randomize();
            row.UpdateInfo();
        }
    }

    protected override void Init()
    {
        base.Init();
        RandomButton?.OnPress(OnRandomClick);
    }

    // The unit has told what there is when it came, and that was long ago.
    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        StaticType.UI.Reaction(Message.InitSlots);
    }

    void Fill(List<ICustomizationSlot> found)
    {
        if (Content is null)
            return;
        slots = found;
        items.Clear();
        items.Fill(UIItemType.ItemCustomizationSlot, Content, slots);
    }
}
