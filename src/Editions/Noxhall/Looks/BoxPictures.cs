namespace Fairground.Noxhall;

/// <summary>Pictures of the boxes. The richer, the more metal they have.</summary>
static class BoxPictures
{
    static readonly Dictionary<string, (uint Wood, uint Metal)> boxes = new()
    {
        ["wooden"] = (0xA87748, 0x6A4A34),
        ["iron"] = (0x7C88A4, 0x4A5470),
        ["golden"] = (0xF0B840, 0xB87A1E),
    };

    static IEnumerable<string> Names => boxes.Keys;

    [Resource("UI/Icons/Boxes/*", Names = nameof(Names))]
    static Picture? Box(string name) => !boxes.TryGetValue(name, out var box) ? null : new Sketch()
        .Solid("M8 44Q8 16 30 16H70Q92 16 92 44Z", box.Wood)
        .Solid("M8 44H92V88H8Z", box.Wood)
        .Solid("M22 16H34V88H22ZM66 16H78V88H66Z", box.Metal, 3)
        .Solid(Sketch.Box(40, 36, 20, 24, 5), 0xF6E9D0, 3)
        .ToPicture(name);
}
