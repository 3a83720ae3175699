namespace Fairground.Shooter;

public interface IItemCustomizationSlot
{
    void UpdateInfo();
}

/// <summary>A part of the body with an arrow on each side: what it looks like, and what else it could.</summary>
public sealed class ItemCustomizationSlot : UIBase, IItemCustomizationSlot, IUIItem
{
    ICustomizationSlot? slot;

    /// <summary>Names the part of the body.</summary>
    public Label? Title { get; set; }

    public Label? CurrentItem { get; set; }

    public Button? NextButton { get; set; }

    public Button? PreviousButton { get; set; }

    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemCustomizationSlot;

    public void Initialize(object?[] parameters)
    {
        slot = parameters.Get<ICustomizationSlot>();
        Title?.ShowKey($"part_{slot?.Parameter}");
        UpdateInfo();
        NextButton?.OnPress(() => Turn(1));
        PreviousButton?.OnPress(() => Turn(-1));
    }

    public void UpdateInfo()
    {
        if (slot?.CurrentItem is { } item)
            CurrentItem?.ShowKey(item.Name);
    }

    public void DestroySelf() => Object.Destroy();

    void Turn(int direction)
    {
        slot?.Next(direction);
        UpdateInfo();
    }
}
