namespace Fairground.Runtime;

/// <summary>Pictures and templates by their resource path, each loaded once.</summary>
public interface IResourcesLoader
{
    T? Load<T>(string path) where T : class;

    /// <summary>Whoever uses the thing keeps it. Who asks for it again gets one that is made anew.</summary>
    void Unload(string path);

    void UnloadAll();
}
