namespace Fairground.Runtime;

/// <summary>A map of the scene catalogue.</summary>
public sealed class ReferenceScene : ReferenceSceneBase, IMapEntity
{
    public int ID { get; set; }

    /// <summary>The resource path of a picture of the place.</summary>
    public string Picture { get; set; } = "";

    public string Location { get; set; } = "iMoscow";

    public List<MapTheme> Themes { get; init; } = [];

    public bool IsBattle { get; set; }

    public UIItemType ItemType => UIItemType.ItemMap;

    public Picture? IconSprite => GetSprite();

    public Picture? PictureSprite => BehaviourBase.ResourcesLoader?.Load<Picture>(Picture);

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("picture", Picture)
        .With("isBattle", IsBattle)
        .With("isAvailable", IsAvailable)
        .With("location", Location);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Picture = data.Extract<string>("picture") ?? "";
        IsBattle = data.Extract<bool>("isBattle");
        IsAvailable = data.Extract<bool>("isAvailable");
        Location = data.Extract<string>("location") ?? "";
    }
}

public sealed class ReferenceScenes() : ReferenceTable<ReferenceScene>(ReferenceType.Scenes);
