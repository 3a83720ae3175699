namespace Fairground.World;

/// <summary>A row for somebody who waits for the match. No game uses it yet.</summary>
public sealed class ItemWaiting : UIBase, IUIItem
{
    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemWaiting;

    public void Initialize(object?[] parameters) { }

    public void DestroySelf() => Object.Destroy();
}

/// <summary>Where a game puts those who play. No game uses it yet.</summary>
public sealed class PanelPlayers : UIBase;
