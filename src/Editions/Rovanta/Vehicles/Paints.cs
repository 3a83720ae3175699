/*
 * Lists the paint colours as red, green and blue in one number, the form that Coachwork.Build and
 * Color.Hex take, and turns a colour into the material of a painted body.
 */
namespace Fairground.Rovanta;

/// <summary>What vehicles can be painted with.</summary>
static class Paints
{
    public const uint Yellow = 0xFFC52E;
    public const uint Orange = 0xF08A3C;
    public const uint Coral = 0xFF7A66;
    public const uint Red = 0xE8323C;
    public const uint Brick = 0xC6503E;
    public const uint Pink = 0xFF9EC0;
    public const uint Violet = 0x9B7BF0;
    public const uint Navy = 0x2C3F8F;
    public const uint Midnight = 0x1F2A52;
    public const uint Blue = 0x4A90F0;
    public const uint Turquoise = 0x38C2C9;
    public const uint Teal = 0x28B6A2;
    public const uint Green = 0x5CCB7A;
    public const uint Grass = 0x3FAE58;
    public const uint Brown = 0xA8703C;
    public const uint Cream = 0xE9DFC9;
    public const uint White = 0xF4F6FF;

    const float Gloss = 0.35f;

    /// <summary>
    /// Makes a new material on each call, with one gloss for every colour; Build calls it for the
    /// Body.
    /// </summary>
    public static Material Material(Color color) => new() { Color = color, Gloss = Gloss };
}
