/*
 * Draws the icons that SettingsRows puts on its vibration switch and its terms button. Each is a
 * static property with an initializer, so it is built once and the same Picture is handed to every
 * row that asks.
 */
namespace Fairground.Runtime;

static class SettingsPictures
{
    /// <summary>A phone that trembles.</summary>
    public static Picture Vibration { get; } = new Sketch()
        .Bar("M16 36V64M84 36V64", 0x4FBDF5, 5)
        .Solid(Sketch.Box(29, 10, 42, 80, 10), 0xB9C3E0, shade: 5)
        .Flat(Sketch.Box(36, 21, 28, 50, 3), 0xD9F3FF)
        .Flat(Sketch.Circle(50, 80, 4), 0x2A2150)
        .ToPicture("vibration");

    /// <summary>A written sheet with a seal.</summary>
    public static Picture Terms { get; } = new Sketch()
        .Solid("M20 12Q20 8 24 8H62L80 26V88Q80 92 76 92H24Q20 92 20 88Z", 0xFFF1DC, shade: 4)
        .Stroke("M32 34H66M32 48H66M32 62H50", 0x9A7BF0, 5)
        .Solid(Sketch.Circle(66, 74, 11), 0x62D26B, shade: 3)
        .ToPicture("terms");
}
