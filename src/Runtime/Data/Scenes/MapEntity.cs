/*
 * Two forms of a map for the scene managers, which list maps, find them by path and draw battle
 * maps at random. MapEntity is loaded from resources with its details, and its pictures are looked
 * up by name; MapEntitySimple is made on the spot for a scene that no list knows, and counts as a
 * battle map.
 */
namespace Fairground.Runtime;

/// <summary>A map as the shooter's resource folder has it. No game uses it yet.</summary>
[Shared]
public sealed class MapEntity : IMapEntity
{
    const string Pictures = "Textures/UI/Maps/";

    public int ID { get; set; }

    public string Name { get; set; } = "";

    public string Description { get; set; } = "";

    public string Icon { get; set; } = "";

    public string Picture { get; set; } = "";

    public UIItemType ItemType { get; set; } = UIItemType.None;

    public bool IsAvailable { get; set; } = true;

    public bool IsBattle { get; set; }

    public string Path { get; set; } = "";

    public string Location { get; set; } = "iMoscow";

    public List<MapTheme> Themes { get; init; } = [];

    public MapType MapType { get; set; }

    /// <summary>
    /// Loaded at each call: an Icon of "harbour" is looked up as "Textures/UI/Maps/harbour". Null
    /// while there is no loader.
    /// </summary>
    public Picture? IconSprite => BehaviourBase.ResourcesLoader?.Load<Picture>(Pictures + Icon);

    public Picture? PictureSprite => BehaviourBase.ResourcesLoader?.Load<Picture>(Pictures + Picture);
}

/// <summary>A map of which only the path is known.</summary>
[Shared]
public sealed class MapEntitySimple : IMapEntity
{
    public MapEntitySimple(string path)
    {
        Path = path;
        Log.Told($"Create map: {path}");
    }

    public int ID { get; set; }

    public string Name { get; set; } = "";

    public string Description { get; set; } = "";

    public string Icon { get; set; } = "";

    public UIItemType ItemType => UIItemType.ItemMap;

    /// <summary>
    /// False until set, and the random choice in ScenesManager passes over such a map although it
    /// is a battle map.
    /// </summary>
    public bool IsAvailable { get; set; }

    public bool IsBattle => true;

    public string Path { get; }

    public string Location { get; set; } = "";

    public List<MapTheme> Themes { get; set; } = [];

    public MapType MapType => MapType.Battle;

    public Picture? IconSprite { get; set; }

    public Picture? PictureSprite { get; set; }
}
