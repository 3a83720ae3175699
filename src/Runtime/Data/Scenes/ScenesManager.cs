namespace Fairground.Runtime;

/// <summary>
/// Opens the shooters' maps: the one that a message names, else any battle map. What it has to say about levels goes to
/// its own subscribers.
/// </summary>
public class ScenesManager : StaticBehaviour, IScenesManager
{
    const string MapsFolder = "Entities/Maps";

    readonly MapRequest request = new();
    IMapEntity? current;

    List<IMapEntity>? maps;
    Dictionary<string, IMapEntity>? mapsDictionary;

    /// <summary>A number that battle maps must have to be drawn, for testers; -1 is any.</summary>
    public int MapId { get; set; } = -1;

    public override StaticType StaticType => StaticType.ScenesManager;

    [NotAuthored]
    public override string Description { get => $"[Connector] {Name}"; set => base.Description = value; }

    public bool InBattle => Current?.IsBattle ?? false;

    public IMapEntity? Current => current ??= Maps.FirstOrDefault();

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Cheat && parameters.Get<Cheat>() == Cheat.SetMap)
            MapId = (int)parameters.Get<float>();
        else if (message == Message.LoadLevelRequest && !request.IsOpen)
            LoadLevelRequest(parameters);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
        Listen(Scenes.Loaded, TellLoaded);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.Console);
    }

    /// <summary>The first text names the map.</summary>
    protected virtual void LoadLevelRequest(object?[] parameters)
    {
        Log.Told($"LoadLevelRequest: {parameters.ToStringDebug()}", this);
        var name = parameters.Str() is { Length: > 0 } wanted ? wanted : GetRandomMap();
        if (GetMapEntity(name) is not { } map)
        {
            MapRequest.Refuse();
            return;
        }
        SendEventOnRequest(name, map);
        Open(map);
    }

    /// <summary>In place of the present scene.</summary>
    protected virtual void Open(IMapEntity map) => Run(request.Load(map, () => LoadLevel(map.Path)));

    protected virtual void SendEventOnRequest(string name, IMapEntity map)
    {
        if (map.IsBattle)
            Event(Message.ToBattle, name, map);
    }

    /// <summary>Null when there is no such scene.</summary>
    protected virtual SceneLoad? LoadLevelMethod(string path) => Scenes.Load(path);

    protected SceneLoad? LoadLevel(string path)
    {
        Event(Message.LevelLoading, 0.85f);
        var load = LoadLevelMethod(path);
        Event(Message.LevelLoading, 0.95f);
        return load;
    }

    /// <summary>Everybody is told of it.</summary>
    protected virtual bool IsLevel(Scene scene) => scene == Scenes.Main;

    /// <summary>By which its map knows it.</summary>
    protected virtual string PathOf(Scene scene) => scene.Path;

    void TellLoaded(Scene scene)
    {
        if (!IsLevel(scene))
            return;
        current = request.Finish(scene) ?? MapOf(scene);
        if (!current.IsBattle)
            StaticType.CursorController.Instance<ICursorController>()?.EnableCursor(true);
        Event(Message.LevelLoading, 1f);
        Log.Info($"LevelLoaded: current.ID '{current.ID}', current.Path '{current.Path}', current.IsBattle '{current.IsBattle}'!"
            .FormatString("color:orange"), this);
        Event(Message.LevelLoaded, current.ID, current.Path, current.IsBattle, current);
    }

    // Which maps there are.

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

    IMapEntity MapOf(Scene scene)
    {
        var path = PathOf(scene);
        if (ByPath.TryGetValue(path, out var map))
            return map;
        Log.Error($"{path} is absent in maps, fix it!", this);
        return ByPath[path] = new MapEntitySimple(path);
    }
}
