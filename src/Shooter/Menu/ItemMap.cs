namespace Fairground.Shooter;

/// <summary>A map, and whether the player wants to be sent there. Below a group of toggles he can want one at a time.</summary>
public sealed class ItemMap : UIBase, IUIItem
{
    IMapEntity? mapEntity;

    public Image? Image { get; set; }

    public Toggle? Toggle { get; set; }

    public Label? Title { get; set; }

    [NotAuthored]
    public int ID { get => mapEntity?.ID ?? 0; set { } }

    public UIItemType ItemType => UIItemType.ItemMap;

    public void Initialize(object?[] parameters)
    {
        if (parameters.Get<IMapEntity>() is not { } map)
            return;
        mapEntity = map;
        Image?.Picture = map.IconSprite;
        Title?.Text = $"{Caption("label_CodeName")}: {map.Name.Translate()}\n{Caption("label_Location")}: {map.Location.Translate()}\n"
            + $"{Caption("label_Rank")}: {RankSystem?.Current?.Name.Translate()}";
        Toggle?.IsOn = map.IsAvailable;
        Toggle?.Changed.Add(value => map.IsAvailable = value);
        Toggle?.Group = GetAbove<ToggleGroup>();
    }

    public void DestroySelf()
    {
        // The next row for this map comes before this one is gone, and switches off whatever else is in the group.
        Toggle?.Group = null;
        Object.Destroy();
    }

    static string Caption(string key) => key.Translate().ToUpperInvariant();
}
