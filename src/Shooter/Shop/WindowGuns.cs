/*
 * Puts one selector for each weapon slot into GunsScroller when the window starts; each row gets
 * its slot number and is offered as a primary weapon.
 */
namespace Fairground.Shooter;

/// <summary>The weapons that the player takes into a match: a selector for each.</summary>
public sealed class WindowGuns : Window
{
    readonly Rows<IUIItem> selectors = new();

    /// <summary>Where the selectors go.</summary>
    public SceneObject? GunsScroller { get; set; }

    public int SlotsCount { get; set; } = 1;

    [NotAuthored]
    public override string Description { get => $"[WindowGuns] {Name}"; set => base.Description = value; }

    /// <summary>
    /// Clears first, so another call replaces the rows, and a changed SlotsCount shows only then.
    /// With 3, the slots are 0, 1 and 2.
    /// </summary>
    public void FillContainerDictionary()
    {
        selectors.Clear();
        selectors.Fill(
            UIItemType.ItemWindowSelectItem, GunsScroller, Enumerable.Range(0, SlotsCount),
            static (slot, _) => [slot, ItemShopType.ItemPrimary, WeaponSlot.Primary, true, true, true]);
    }

    public void CloseWindow() => Show(false);

    protected override void OnStart()
    {
        base.OnStart();
        FillContainerDictionary();
    }
}
