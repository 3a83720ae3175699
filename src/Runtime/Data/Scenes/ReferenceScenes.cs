namespace Fairground.Runtime;

/// <summary>A map of the scene catalogue.</summary>
public sealed class ReferenceScene : Reference, IMapEntity
{
    public int ID { get; set; }

    public string Description { get; set; } = "";

    /// <summary>The resource path of a picture of the place.</summary>
    public string Picture { get; set; } = "";

    public string Path { get; set; } = "";

    public string Location { get; set; } = "iMoscow";

    public List<MapTheme> Themes { get; init; } = [];

    public MapType MapType { get; set; }

    public bool IsBattle { get; set; }

    public bool IsAvailable { get; set; } = true;

    public UIItemType ItemType => UIItemType.ItemMap;

    public Picture? IconSprite => GetSprite();

    public Picture? PictureSprite => BehaviourBase.ResourcesLoader?.Load<Picture>(Picture);

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("description", Description)
        .With("path", Path)
        .With("picture", Picture)
        .With("isBattle", IsBattle)
        .With("mapType", (long)MapType)
        .With("isAvailable", IsAvailable)
        .With("location", Location);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Description = data.Extract<string>("description") ?? "";
        Path = data.Extract<string>("path") ?? "";
        Picture = data.Extract<string>("picture") ?? "";
        IsBattle = data.Extract<bool>("isBattle");
        MapType = data.Extract<MapType>("mapType");
        IsAvailable = data.Extract<bool>("isAvailable");
        Location = data.Extract<string>("location") ?? "";
    }
}

public sealed class ReferenceScenes() : ReferenceTable<ReferenceScene>(ReferenceType.Scenes)
{
    public override IReference CreateItem(Dictionary<string, object?>? data) => new ReferenceScene().From(data);
}
