namespace Fairground.Runtime;

/// <summary>The player's side of a scene, and the scene as a map that lists can show.</summary>
public class DataSceneBase : Data, IMapEntity
{
    public override ReferenceSceneBase? Reference => base.Reference as ReferenceSceneBase;

    public int ID => (int)(Reference?.Order ?? 0);

    public string Name => Reference?.Name ?? "";

    public string Description => "";

    public string Icon => Reference?.Icon ?? "";

    public UIItemType ItemType => UIItemType.ItemMap;

    public bool IsAvailable { get; set; }

    public bool IsBattle => MapType == MapType.Battle;

    public string Path => Reference?.Path ?? "";

    public string Location => Reference?.TemplatePath ?? "";

    public List<MapTheme> Themes => [];

    public MapType MapType => Reference?.MapType ?? MapType.None;

    public Picture? IconSprite => Reference?.GetSprite();

    public Picture? PictureSprite => null;
}

/// <summary>The scenes of a table-based game, whatever else its records know.</summary>
public interface IDataScenes
{
    /// <summary>One of the scenes of a kind; null when there is none.</summary>
    DataSceneBase? GetRandom(MapType mapType);

    /// <summary>What belongs to a loaded scene, also while the profile itself is still loading.</summary>
    DataSceneBase? Find(Scene scene);
}

/// <inheritdoc cref="IDataScenes"/>
public class DataScenesBase<T> : DataTable<T>, IDataScenes where T : DataSceneBase, new()
{
    public DataScenesBase() : base(ReferenceType.Scenes) { }

    public T? Random => Items.Cast<T>().RandomElement();

    public DataSceneBase? GetRandom(MapType mapType)
    {
        var fitting = Items.Cast<T>().Where(scene => scene.MapType == mapType).ToList();
        if (fitting.Count == 0)
            Log.Error($"Map type: {mapType} was not found!");
        return fitting.RandomElement();
    }

    public DataSceneBase? Find(Scene scene)
    {
        var design = Reference?.Items.Find(design => design is ReferenceSceneBase { Path: var path } && path == scene.Path);
        return design is null ? null : GetItem<T>(design.Id) ?? Create(design) as T;
    }
}
