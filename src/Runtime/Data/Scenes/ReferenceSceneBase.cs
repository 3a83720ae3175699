namespace Fairground.Runtime;

/// <summary>A scene that the table-based games can load.</summary>
public class ReferenceSceneBase : Reference
{
    [Saved("description")]
    public string Description { get; set; } = "";

    [Saved("path")]
    public string Path { get; set; } = "";

    [Saved("mapType")]
    public MapType MapType { get; set; }

    public bool IsAvailable { get; set; } = true;
}
