/*
 * Describes the maps of the design table, which ScenesManager prefers to those of the resource
 * folder as soon as the table has a record. Each record serves directly as a map entity, so the
 * managers use it without conversion.
 */
namespace Fairground.Runtime;

/// <summary>A map of the scene catalogue.</summary>
public sealed class ReferenceScene : ReferenceSceneBase, IMapEntity
{
    /// <summary>
    /// Not stored with the record; ScenesManager compares it with MapId when that is 0 or more.
    /// </summary>
    public int ID { get; set; }

    /// <summary>The resource path of a picture of the place.</summary>
    [Saved("picture")]
    public string Picture { get; set; } = "";

    [Saved("location")]
    public string Location { get; set; } = "iMoscow";

    public List<MapTheme> Themes { get; init; } = [];

    [Saved("isBattle")]
    public bool IsBattle { get; set; }

    public UIItemType ItemType => UIItemType.ItemMap;

    public Picture? IconSprite => GetSprite();

    public Picture? PictureSprite => BehaviourBase.ResourcesLoader?.Load<Picture>(Picture);

    /// <summary>
    /// The base class declares IsAvailable without a Saved key, so it is written by hand here and
    /// read back below.
    /// </summary>
    public override Dictionary<string, object?> Serialize() => base.Serialize().With("isAvailable", IsAvailable);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            IsAvailable = data.Extract<bool>("isAvailable");
    }
}

public sealed class ReferenceScenes() : ReferenceTable<ReferenceScene>(ReferenceType.Scenes);
