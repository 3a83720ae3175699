/*
 * Draws two pictures from vector paths once, as static fields that all users share. LevelCover
 * shows the hat when a map has no icon or there is no map.
 */
namespace Fairground.Tarnvey;

/// <summary>What stands for the ways out of the camp.</summary>
static class Signs
{
    public static readonly Picture Rifle = new Sketch(120, 70)
        .Solid("M4 60L12 40L38 36L46 28H78V42H56L50 58H40L38 46L20 60Z", 0xB8743C, shade: 3)
        .Solid("M46 26H116V34H80V42H54Z", 0x76809A, shade: 2)
        .Solid("M46 10H76V20H46Z", 0x5B6478, shade: 2)
        .ToPicture("rifle");

    /// <summary>
    /// Painted from back to front: the face first, then the hat over its top, the band and the
    /// eyes.
    /// </summary>
    public static readonly Picture Hat = new Sketch()
        .Solid("M30 58V74Q50 96 70 74V58Z", 0xF3C6A0, shade: 4)
        .Solid("M6 52Q50 70 94 52Q86 40 73 42Q71 12 50 15Q29 12 27 42Q14 40 6 52Z", 0xF3E2B8, shade: 4)
        .Stroke("M29 43Q50 51 71 43", 0x8DB01E, 7)
        .Flat(Sketch.Circle(42, 68, 3), 0x33211A).Flat(Sketch.Circle(58, 68, 3), 0x33211A)
        .ToPicture("hat");
}
