namespace Fairground.Shooter;

public interface IItemFrag : IUIItem
{
    void On(bool value);
}

/// <summary>Stands for one hit that the present level takes, and lights up when it is done.</summary>
public sealed class ItemFrag : UIBase, IItemFrag
{
    public Toggle? Toggle { get; set; }

    [NotAuthored]
    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemFrag;

    public void Initialize(object?[] parameters) { }

    public void DestroySelf() => Object.Destroy();

    public void On(bool value) => Toggle?.IsOn = value;
}
