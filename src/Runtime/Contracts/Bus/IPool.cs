namespace Fairground.Runtime;

/// <summary>Keeps things that are used again and again. They lie by kind, which is mostly the template's name.</summary>
public interface IPool
{
    /// <summary>The one that lay there longest, else a new copy of the template. It stands in the main scene, below nothing.</summary>
    T? Get<T>(string kind, T template) where T : Component;

    /// <inheritdoc cref="Get{T}(string, T)"/>
    T? Get<T>(string kind, string templatePath) where T : Component;

    void PutIntoPool<T>(string kind, T thing) where T : Component;
}
