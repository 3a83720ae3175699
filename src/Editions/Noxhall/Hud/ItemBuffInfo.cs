/*
 * Binds one item of the screen to one buff at a time: UpdateItem(IBuffInfo) swaps the buff, paints
 * it and subscribes to its events. From then on the buff drives the item, through its progress,
 * its switching on and off and its own destruction. Release takes the handlers off before a swap
 * and when the item is destroyed.
 */
namespace Fairground.Noxhall;

/// <summary>Something that works on the player's unit for a while.</summary>
public interface IBuffInfo
{
    /// <summary>The key of its name.</summary>
    string Caption { get; }

    string Icon { get; }

    string IconBG { get; }

    Action<bool>? OnActivate { get; set; }
}

/// <summary>Shows that it works, and for how long.</summary>
public sealed class ItemBuffInfo : UIBase, IUIItem
{
    IBuffInfo? buffInfo;

    public Image Icon { get; set; } = null!;

    public Image? ImageBG { get; set; }

    public Image? FillBG { get; set; }

    public Label? CaptionText { get; set; }

    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemBuffInfo;

    public void Initialize(object?[] parameters)
    {
        Object.Active = false;
        UpdateItem(parameters.Get<IBuffInfo>());
    }

    public void UpdateItem(IBuffInfo? newBuff)
    {
        // Must run while the field still holds the former buff, or that one would go on moving the
        // fill and switching this item.
        Release();
        buffInfo = newBuff;
        UpdateItem();
        (newBuff as IUpdateObject)?.OnUpdate += UpdateItem;
        (newBuff as IDestroyObject)?.OnDestroyObject += DestroySelf;
        newBuff?.OnActivate += OnActivate;
    }

    public void UpdateItem()
    {
        Object.Active = buffInfo is not null;
        if (buffInfo is null)
            return;
        Icon.Show(buffInfo.Icon);
        ImageBG.Show(buffInfo.IconBG);
        CaptionText?.ShowKey(buffInfo.Caption);
        FillBG?.FillAmount = 1;
    }

    /// <summary>
    /// Runs on the buff's OnUpdate with a fraction, so 0.25 shows a quarter of the fill; pictures
    /// and caption stay untouched.
    /// </summary>
    public void UpdateItem(float percent)
    {
        Object.Active = buffInfo is not null;
        FillBG?.FillAmount = percent;
    }

    public void OnActivate(bool state) => Object.Active = state;

    /// <summary>Its object stays as it is.</summary>
    public void DestroySelf() => Destroy();

    protected override void OnDestroy() => Release();

    void Release()
    {
        (buffInfo as IUpdateObject)?.OnUpdate -= UpdateItem;
        (buffInfo as IDestroyObject)?.OnDestroyObject -= DestroySelf;
        buffInfo?.OnActivate -= OnActivate;
    }
}
