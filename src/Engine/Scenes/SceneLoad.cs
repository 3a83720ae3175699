namespace Fairground.Engine;

/// <summary>A scene that was asked for.</summary>
public sealed class SceneLoad(string path)
{
    public string Path => path;

    public bool IsDone { get; internal set; }

    /// <summary>The new scene; null until it is there, and for good when there is none of that name.</summary>
    public Scene? Scene { get; internal set; }
}
