namespace Fairground.Runtime;

/// <summary>Content that comes in bundles, by its kind. What isn't there yet reads as null.</summary>
public interface IAssetBundlesLoader
{
    /// <summary>Null when the bundle has no such scene.</summary>
    SceneLoad? LoadScene(AssetBundleType type, string scene);

    /// <inheritdoc cref="LoadScene"/>
    SceneLoad? LoadSceneFullPath(AssetBundleType type, string scene);

    string[]? GetAllScenesPath(AssetBundleType type);

    T[]? GetAll<T>(AssetBundleType type) where T : class;

    T? Get<T>(AssetBundleType type, string path) where T : class;
}
