namespace Fairground.Shooter;

/// <summary>All maps to fight on.</summary>
public sealed class WindowMode : Window
{
    readonly List<IUIItem> items = [];

    /// <summary>Where the rows go.</summary>
    public SceneObject? MapsRoot { get; set; }

    [NotAuthored]
    public override string Description { get => $"[WindowMode] {Name}"; set => base.Description = value; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        var maps = StaticType.ScenesManager.Instance<ScenesManager>()?.GetMapsByType(MapType.Battle) ?? [];
        Log.Told($"'{Name}' show: maps: '{maps.Count}'", this);
        items.ForEach(static row => row.DestroySelf());
        items.Clear();
        foreach (var map in maps)
        {
            if (UIItemType.ItemMap.Create(MapsRoot, map) is { } row)
                items.Add(row);
        }
    }
}
