namespace Fairground.Tarnvey;

/// <summary>Where one can be. The first scene is always there: the others are added to it.</summary>
static class SceneTable
{
    public const string Camp = "camp", Town = "town", Range = "range";

    public static ReferenceScenes Table => new()
    {
        ["scenes.tarnvey"] = new() { Path = "tarnvey" },
        ["scenes.camp"] = new() { Path = Camp, ID = 1 },
        ["scenes.town"] = Battle(Town, 2),
        ["scenes.range"] = Battle(Range, 3, isAvailable: false),
    };

    static ReferenceScene Battle(string path, int id, bool isAvailable = true) => new()
    {
        ID = id,
        Path = path,
        Name = $"scenes.{path}.name",
        Icon = $"UI/Icons/Maps/{path}",
        Location = $"scenes.{path}.location",
        MapType = MapType.Battle,
        IsBattle = true,
        IsAvailable = isAvailable,
    };
}
