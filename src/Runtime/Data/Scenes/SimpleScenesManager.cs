/*
 * Turns a LoadLevelRequest into a scene load and tells the UI how far it is. Reaction drops
 * requests while the shared MapRequest is open; otherwise a random record of the wanted MapType is
 * loaded through it. When the main scene has loaded, TellLoaded finishes the request and sets
 * Current before the UI hears LevelLoaded.
 */
namespace Fairground.Runtime;

/// <summary>Opens any scene of the kind that a message asks for, behind the loading page.</summary>
public sealed class SimpleScenesManager : StaticBehaviour, IScenesManager
{
    readonly MapRequest request = new();

    public override StaticType StaticType => StaticType.ScenesManager;

    public bool InBattle => Current?.IsBattle ?? false;

    /// <summary>Null in a scene that no record describes.</summary>
    public IMapEntity? Current { get; private set; }

    static IDataScenes? DataScenes => ReferenceType.Scenes.GetDatas<IDataScenes>();

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.LoadLevelRequest && !request.IsOpen)
            LoadLevelRequest(parameters.Get<MapType>());
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        Listen(Scenes.Loaded, TellLoaded);
    }

    void LoadLevelRequest(MapType mapType)
    {
        // Without a scene table, or without a record of this type, the request is refused and
        // Current stays as it was.
        if (DataScenes?.GetRandom(mapType) is { } scene)
            Run(request.Load(scene, () => Load(scene.Path)));
        else
            MapRequest.Refuse();
    }

    static SceneLoad Load(string path)
    {
        StaticType.UI.Reaction(Message.LevelLoading, 0f);
        return Scenes.Load(path);
    }

    void TellLoaded(Scene scene)
    {
        if (scene != Scenes.Main)
            return;
        // If the request yields no map, the table is searched for the scene; should that fail too,
        // LevelLoaded goes out with null and MapType.None.
        Current = request.Finish(scene) ?? DataScenes?.Find(scene);
        StaticType.UI.Reaction(Message.LevelLoading, 1f);
        StaticType.UI.Reaction(Message.LevelLoaded, Current, Current?.MapType ?? MapType.None);
    }
}
