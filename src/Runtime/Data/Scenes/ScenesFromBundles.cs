namespace Fairground.Runtime;

/// <summary>Opens maps that came in a bundle. No game uses it yet.</summary>
public sealed class ScenesFromBundles : ScenesManager
{
    static IAssetBundlesLoader? Bundles => StaticType.AssetBundlesLoader.Instance<IAssetBundlesLoader>();

    protected override string GetRandomMap() => Bundles?.GetAllScenesPath(AssetBundleType.Scenes).RandomElement() ?? "";

    protected override IMapEntity? GetMapEntity(string name)
    {
        if (name.Length == 0)
            return null;
        if (ByPath.TryGetValue(name, out var map))
            return map;
        Log.Warning($"Scene by name '{name}' is not found!", this);
        return ByPath[name] = new MapEntitySimple(name);
    }

    protected override void SendEventOnRequest(string name, IMapEntity map) { }

    protected override SceneLoad? LoadLevelMethod(string path) => Bundles?.LoadSceneFullPath(AssetBundleType.Scenes, path);
}

/// <summary>Opens the first scene of the bundles that came with the program. No game uses it yet.</summary>
public sealed class ScenesLoader : BehaviourBase
{
    /// <summary>The bundles' folders beside the program.</summary>
    public List<string> PathToScenes { get; } = [];

    protected override void OnStart()
    {
        foreach (var path in PathToScenes)
        {
            if (AssetBundle.OpenBeside(path) is not { } bundle)
            {
                Log.Error($"Failed to load AssetBundle '{path}'!", this);
                return;
            }
            if (bundle.ScenePaths.FirstOrDefault() is { } first)
                Scenes.Load(bundle.SceneOf(first)!);
        }
    }
}
