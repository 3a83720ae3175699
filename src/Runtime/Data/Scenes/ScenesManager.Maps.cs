namespace Fairground.Runtime;

// Which maps there are.
public partial class ScenesManager
{
    const string MapsFolder = "Entities/Maps";

    List<IMapEntity>? maps;
    Dictionary<string, IMapEntity>? mapsDictionary;

    /// <summary>Those of the design table, else of the resource folder, else the present scene alone.</summary>
    public IReadOnlyList<IMapEntity> Maps => maps ??= FindMaps();

    /// <summary>By their paths, however these are spelled.</summary>
    public IReadOnlyDictionary<string, IMapEntity> MapsDictionary => ByPath;

    public List<IMapEntity> GetMapsByType(MapType type) => [.. Maps.Where(map => map.MapType == type)];

    protected Dictionary<string, IMapEntity> ByPath
    {
        get
        {
            if (mapsDictionary is not null)
                return mapsDictionary;
            mapsDictionary = new(StringComparer.OrdinalIgnoreCase);
            foreach (var map in Maps)
                mapsDictionary.TryAdd(map.Path, map);
            return mapsDictionary;
        }
    }

    /// <summary>The path of one of the battle maps that are open to the player; empty when there is none.</summary>
    protected virtual string GetRandomMap() =>
        Maps.Where(map => map is { IsBattle: true, IsAvailable: true } && (MapId < 0 || map.ID == MapId)).ToList()
            .RandomElement()?.Path ?? "";

    protected virtual IMapEntity? GetMapEntity(string name)
    {
        if (ByPath.TryGetValue(name, out var map))
            return map;
        Log.Error($"Scene by name '{name}' is not found!", this);
        return null;
    }

    static List<IMapEntity> FindMaps()
    {
        if (ReferenceType.Scenes.GetRefs<ReferenceScenes>() is { Records.Count: > 0 } table)
            return [.. table.Records];
        var authored = Resources.LoadAll<MapEntity>(MapsFolder);
        return authored.Count > 0 ? [.. authored] : [new MapEntitySimple(Scenes.Main.Path)];
    }

    // A scene out of a bundle has another name there than in the program.
    IMapEntity MapOf(Scene scene)
    {
        if ((ByPath.GetValueOrDefault(scene.Path) ?? requested) is { } map)
            return map;
        Log.Error($"{scene.Path} is absent in maps, fix it!", this);
        return ByPath[scene.Path] = new MapEntitySimple(scene.Path);
    }
}
