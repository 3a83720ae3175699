/*
 * Lists the battle maps as rows below MapsRoot. The list is built anew at each showing: the old
 * rows are cleared first, or the maps would appear twice. Without a scenes manager it stays empty.
 */
namespace Fairground.Shooter;

/// <summary>All maps to fight on.</summary>
public sealed class WindowMode : Window
{
    readonly Rows<IUIItem> items = new();

    /// <summary>Where the rows go.</summary>
    public SceneObject? MapsRoot { get; set; }

    [NotAuthored]
    public override string Description { get => $"[WindowMode] {Name}"; set => base.Description = value; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        var maps = StaticType.ScenesManager.Instance<ScenesManager>()?.GetMapsByType(MapType.Battle) ?? [];
        Log.Told($"'{Name}' show: maps: '{maps.Count}'", this);
        items.Clear();
        items.Fill(UIItemType.ItemMap, MapsRoot, maps);
    }
}
