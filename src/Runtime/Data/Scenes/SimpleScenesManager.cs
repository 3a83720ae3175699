namespace Fairground.Runtime;

/// <summary>
/// Opens any scene of the kind that a message asks for, behind the loading page. While one is loading, other wishes are
/// not heard.
/// </summary>
public sealed class SimpleScenesManager : StaticBehaviour, IScenesManager
{
    /// <summary>The loading page has come by then.</summary>
    const float SecondsBeforeLoading = 0.1f;

    DataSceneBase? sceneToLoad;
    MapType loadingMapType;
    bool isLoading;

    public override StaticType StaticType => StaticType.ScenesManager;

    public bool InBattle => sceneToLoad?.IsBattle ?? false;

    public IMapEntity? Current => sceneToLoad;

    static IDataScenes? DataScenes => ReferenceType.Scenes.GetDatas<IDataScenes>();

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.LoadLevelRequest && !isLoading)
            LoadLevelRequest(parameters.Get<MapType>());
    }

    protected override void OnStart()
    {
        StaticType.UI.AddSubscriber(this);
        Listen(Scenes.Loaded, TellLoaded);
    }

    void LoadLevelRequest(MapType mapType)
    {
        if (DataScenes?.GetRandom(mapType) is not { } scene)
            return;
        isLoading = true;
        Run(Load(scene, mapType));
    }

    IEnumerator<Wait> Load(DataSceneBase scene, MapType mapType)
    {
        var (former, formerType) = (sceneToLoad, loadingMapType);
        (sceneToLoad, loadingMapType) = (scene, mapType);
        StaticType.UI.Reaction(Message.RequestPage, Page.Loading, scene);
        yield return Wait.Seconds(SecondsBeforeLoading);
        var load = Scenes.Load(scene.Path);
        while (!load.IsDone)
        {
            StaticType.UI.Reaction(Message.LevelLoading, 0f);
            yield return Wait.Frame;
        }
        if (load.Scene is not null)
            yield break;
        // There is no such scene. The player goes on where he was.
        (sceneToLoad, loadingMapType, isLoading) = (former, formerType, false);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
    }

    void TellLoaded(Scene scene)
    {
        if (scene != Scenes.Main)
            return;
        isLoading = false;
        StaticType.UI.Reaction(Message.LevelLoading, 1f);
        StaticType.UI.Reaction(Message.LevelLoaded, sceneToLoad, loadingMapType);
    }
}
