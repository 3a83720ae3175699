namespace Fairground.Runtime;

/// <summary>Pictures and templates by their resource path, each loaded once.</summary>
public interface IResourcesLoader
{
    T? Load<T>(string path) where T : class;

    void Unload(string path);

    void UnloadAll();
}
