namespace Fairground.Shooter;

/// <summary>The weapons that the player takes into a match: a selector for each.</summary>
public sealed class WindowGuns : Window
{
    readonly List<IUIItem?> selectors = [];

    /// <summary>Where the selectors go.</summary>
    public SceneObject? GunsScroller { get; set; }

    public int SlotsCount { get; set; } = 1;

    [NotAuthored]
    public override string Description { get => $"[WindowGuns] {Name}"; set => base.Description = value; }

    public void FillContainerDictionary()
    {
        foreach (var selector in selectors)
            selector?.DestroySelf();
        selectors.Clear();
        for (var slot = 0; slot < SlotsCount; slot++)
            selectors.Add(
                UIItemType.ItemWindowSelectItem.Create(GunsScroller, slot, ItemShopType.ItemPrimary, WeaponSlot.Primary, true, true, true));
    }

    public void CloseWindow() => Show(false);

    protected override void OnStart()
    {
        base.OnStart();
        FillContainerDictionary();
    }
}
