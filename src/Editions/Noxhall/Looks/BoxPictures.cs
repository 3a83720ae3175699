/*
 * Draws the icons of the boxes from one sketch recipe, with a wood and a metal colour for each
 * kind. Names offers three names for a kind, and Box splits such a name again to learn which parts
 * to draw.
 */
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

    /// <summary>Behind a box's path: what flies away, and what stays.</summary>
    public const string Lid = "lid", Opened = "opened";

    /// <summary>
    /// "iron" yields "iron", "iron_lid" and "iron_opened".
    /// </summary>
    static IEnumerable<string> Names => boxes.Keys.SelectMany(static name => new[] { name, $"{name}_{Lid}", $"{name}_{Opened}" });

    [Resource("UI/Icons/Boxes/*", Names = nameof(Names))]
    static Picture? Box(string name)
    {
        // Only a name with exactly one underscore is split; otherwise the whole name must be a
        // kind, or the answer is null.
        var (kind, part) = name.Split('_') is [var whole, var half] ? (whole, half) : (name, "");
        if (!boxes.TryGetValue(kind, out var box))
            return null;
        var sketch = new Sketch();
        if (part != Opened)
            sketch.Solid("M8 44Q8 16 30 16H70Q92 16 92 44Z", box.Wood);
        else
            sketch.Solid("M12 40H88V52H12Z", 0x120D1C).Flat(Sketch.Box(18, 43, 64, 9, 4), 0xFFE08A);
        if (part != Lid)
            sketch.Solid("M8 44H92V88H8Z", box.Wood);
        // The metal bands follow the part: 16 to 88 when closed, 16 to 44 on the lid alone, 44 to
        // 88 on the opened box.
        var (top, bottom) = (part == Opened ? 44 : 16, part == Lid ? 44 : 88);
        sketch.Solid($"M22 {top}H34V{bottom}H22ZM66 {top}H78V{bottom}H66Z", box.Metal, 3);
        if (part != Opened)
            sketch.Solid(Sketch.Box(40, 36, 20, 24, 5), 0xF6E9D0, 3);
        return sketch.ToPicture(name);
    }
}
