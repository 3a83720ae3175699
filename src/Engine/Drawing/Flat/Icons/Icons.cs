namespace Fairground.Engine;

/// <summary>Signs that every game needs, white, so that a tint gives them any colour.</summary>
public static partial class Icons
{
    public static Picture Close { get; } = Sign("close", "M28 28L72 72M72 28L28 72");

    public static Picture Back { get; } = Sign("back", "M78 50H26M48 25L23 50L48 75");

    /// <summary>Points to the right; turn it for other ways.</summary>
    public static Picture Arrow { get; } = Sign("arrow", "M38 22L66 50L38 78");

    public static Picture Check { get; } = Sign("check", "M22 53L42 73L79 30");

    public static Picture Plus { get; } = Sign("plus", "M50 23V77M23 50H77");

    public static Picture Minus { get; } = Sign("minus", "M23 50H77");

    public static Picture Menu { get; } = Sign("menu", "M22 22H78M22 50H78M22 78H78", thickness: 9);

    public static Picture Question { get; } = Sign("question", "M34 35A16.500 16.500 0 1 1 55 50Q50 53 50 61M50 80V80.100", thickness: 13);

    public static Picture Attention { get; } = Sign("attention", "M50 20V56M50 79V79.100");

    public static Picture Restart { get; } = new Sketch()
        .Bar("M66 26A29 29 0 1 0 75 65", thickness: 12)
        .Solid("M76 13Q79 9 81 14L89 40Q90 45 85 45L58 42Q53 41 56 37Z", 0xFFFFFF, shade: 3)
        .ToSign("restart");

    public static Picture Pause { get; } = new Sketch()
        .Solid(Sketch.Box(22, 18, 22, 64, 7), 0xFFFFFF, shade: 4)
        .Solid(Sketch.Box(56, 18, 22, 64, 7), 0xFFFFFF, shade: 4)
        .ToSign("pause");

    public static Picture Play { get; } = new Sketch()
        .Solid("M30 22Q30 13 38 17L80 44Q88 50 80 56L38 83Q30 87 30 78Z", 0xFFFFFF, shade: 5)
        .ToSign("play");

    /// <summary>Without an ink line: for gauges, which tint it.</summary>
    public static Picture Ring { get; } = new Sketch().Stroke(Sketch.Circle(50, 50, 42), 0xFFFFFF, 15).ToSign("ring");

    static Picture Sign(string name, string path, float thickness = 15) => new Sketch().Bar(path, thickness: thickness).ToSign(name);
}
