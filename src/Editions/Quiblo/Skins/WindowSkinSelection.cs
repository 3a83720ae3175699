namespace Fairground.Quiblo;

/// <summary>The skins that there are.</summary>
public sealed class WindowSkinSelection : Window
{
    DataUnitsQuiblo? units;

    /// <summary>A place for each skin; further skins are not shown.</summary>
    public List<ItemSkinQuiblo> Items { get; } = [];

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        units ??= Records.Skins.Data;
        for (var i = 0; i < Items.Count && i < units?.Items.Count; i++)
            Items[i].Initialize(units.Items[i]);
    }
}

public sealed class ItemSkinQuiblo : UIBase, IUIItem
{
    DataUnitQuiblo? unit;

    public Label? Title { get; set; }

    public Image? Icon { get; set; }

    /// <summary>The mark of the skin that the ball wears.</summary>
    public SceneObject? Worn { get; set; }

    public UIItemType ItemType => UIItemType.ItemObject;

    public void Initialize(params object?[] parameters)
    {
        unit = parameters.Get<DataUnitQuiblo>();
        if (unit?.Reference is not { } skin)
            return;
        Title?.Key = skin.Name;
        Worn?.Active = unit.IsCurrent;
        if (ResourcesLoader?.Load<Picture>(skin.Icon) is { } picture)
            Icon?.Picture = picture;
    }

    public void DestroySelf() => Object.Destroy();
}
