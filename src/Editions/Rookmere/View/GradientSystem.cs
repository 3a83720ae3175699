/*
 * Blends evenly spaced colours by how full a bar is.
 */
namespace Fairground.Rookmere;

/// <summary>The colours of life bars, from empty to full.</summary>
public static class GradientSystem
{
    static readonly Color[] health = [Color.Hex(0xF0433A), Color.Hex(0xFF9A2E), Color.Hex(0xC9D23A), Color.Hex(0x6FCF4B)],
        armor = [Color.Hex(0x2F7BE8), Color.Hex(0x58B7F5)],
        carHealth = [Color.Hex(0xF0433A), Color.Hex(0xFFC52E), Color.Hex(0xF6F2FF)];

    public static Color Health(float part) => At(health, part);

    public static Color Armor(float part) => At(armor, part);

    public static Color CarHealth(float part) => At(carHealth, part);

    static Color At(Color[] colors, float part)
    {
        // Not a number, as 0 / 0 gives, counts as full. Half of four colours gives 1.5, midway
        // between the second and the third.
        var place = Math.Clamp(float.IsNaN(part) ? 1 : part, 0, 1) * (colors.Length - 1);
        // At a full bar this keeps below + 1 inside the array.
        var below = Math.Min((int)place, colors.Length - 2);
        return Color.Lerp(colors[below], colors[below + 1], place - below);
    }
}
