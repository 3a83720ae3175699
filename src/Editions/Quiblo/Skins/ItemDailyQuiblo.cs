namespace Fairground.Quiblo;

/// <summary>
/// Keeps the place of a day's gift. It shows nothing, as there is nothing here that could be given. No game uses it yet.
/// </summary>
public sealed class ItemDailyQuiblo : UIBase, IUIItem
{
    public UIItemType ItemType => UIItemType.ItemDailyBonus;

    public void Initialize(params object?[] parameters)
    {
    }

    public void DestroySelf() => Object.Destroy();
}
