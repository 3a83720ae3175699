/*
 * Turns the colour a text names into a Color: what begins with # goes to Color.TryParse, all else
 * is looked up in a short table.
 */
namespace Fairground.Engine;

/// <summary>The colours that texts name.</summary>
static class TextColors
{
    static readonly (string Name, uint Rgb)[] named =
    [
        ("white", 0xFFFFFF), ("black", 0x000000), ("red", 0xFF0000), ("green", 0x008000), ("blue", 0x0000FF),
        ("yellow", 0xFFFF00), ("orange", 0xFFA500), ("purple", 0x800080), ("brown", 0xA52A2A), ("grey", 0x808080),
        ("gray", 0x808080), ("cyan", 0x00FFFF), ("aqua", 0x00FFFF), ("magenta", 0xFF00FF), ("fuchsia", 0xFF00FF),
        ("lime", 0x00FF00), ("teal", 0x008080), ("navy", 0x000080), ("maroon", 0x800000), ("olive", 0x808000),
        ("silver", 0xC0C0C0), ("lightblue", 0xADD8E6), ("darkblue", 0x0000A0),
    ];

    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        // Its answer is final, so a faulty # colour isn't looked up among the names.
        if (text.StartsWith('#'))
            return Color.TryParse(text, out color);
        foreach (var (name, rgb) in named)
        {
            // Case doesn't matter, so "Red" and "red" both give 0xFF0000, but the whole text has
            // to match, spaces included.
            if (!text.Equals(name, StringComparison.OrdinalIgnoreCase))
                continue;
            color = Color.Hex(rgb);
            return true;
        }
        color = default;
        return false;
    }
}
