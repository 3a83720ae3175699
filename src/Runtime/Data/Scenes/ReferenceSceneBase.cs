namespace Fairground.Runtime;

/// <summary>A scene that the table-based games can load.</summary>
public class ReferenceSceneBase : Reference
{
    public string Description { get; set; } = "";

    public string Path { get; set; } = "";

    public MapType MapType { get; set; }

    public bool IsAvailable { get; set; } = true;

    public override Dictionary<string, object?> Serialize() =>
        base.Serialize().With("description", Description).With("path", Path).With("mapType", (long)MapType);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Description = data.Extract<string>("description") ?? "";
        Path = data.Extract<string>("path") ?? "";
        MapType = data.Extract<MapType>("mapType");
    }
}
