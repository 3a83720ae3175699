/*
 * Answers requests for bundles from the game's own resources. GetAll turns a type into paths by
 * PathsOf and loads each, Get loads the one path it is given, and scenes are answered with null.
 */
namespace Fairground.Tarnvey;

/// <summary>What other games fetch in bundles has come with this one.</summary>
public sealed class OwnBundles : StaticBehaviour, IAssetBundlesLoader
{
    public override StaticType StaticType => StaticType.AssetBundlesLoader;

    /// <summary>
    /// OfType drops a path that loads nothing, so the array can be shorter than the list of paths.
    /// A type unknown to PathsOf gives an empty array, not null.
    /// </summary>
    public T[]? GetAll<T>(AssetBundleType type) where T : class => [.. PathsOf(type).Select(Resources.Load<T>).OfType<T>()];

    public T? Get<T>(AssetBundleType type, string path) where T : class => Resources.Load<T>(path);

    public SceneLoad? LoadScene(AssetBundleType type, string scene) => null;

    public SceneLoad? LoadSceneFullPath(AssetBundleType type, string scene) => null;

    public string[]? GetAllScenesPath(AssetBundleType type) => null;

    static IEnumerable<string> PathsOf(AssetBundleType type) => type switch
    {
        AssetBundleType.Units => Fighters.Paths,
        AssetBundleType.SkinsUnits => Skins.Paths,
        AssetBundleType.PickUps => Supplies.Paths,
        AssetBundleType.Weapons =>
        [
            "Weapons/Weapon_HeavyPistol_Name",
            .. Rifles.All.Select(static rifle => $"Rifles/{rifle.Name}"),
            .. Arms.Paths,
        ],
        _ => [],
    };
}
