namespace Fairground.Quiblo;

/// <summary>The colours of a level.</summary>
public sealed record Mood(Color Paint, Color Wall, Color SkyTop, Color SkyBottom)
{
    /// <summary>Levels name them by number. Neighbours in this list differ clearly, for they follow each other.</summary>
    public static readonly IReadOnlyList<Mood> All =
    [
        new(Color.Hex(0xFF6A4D), Color.Hex(0x7C93FF), Color.Hex(0xE4F3FF), Color.Hex(0xA9D1FF)),
        new(Color.Hex(0x18B8A6), Color.Hex(0xFFB26B), Color.Hex(0xFFF6E6), Color.Hex(0xFFDDB8)),
        new(Color.Hex(0xF54F8E), Color.Hex(0x5CC3E8), Color.Hex(0xE9FBFF), Color.Hex(0xAFE6F2)),
        new(Color.Hex(0x3E8BFF), Color.Hex(0xFFD25E), Color.Hex(0xFFFBEA), Color.Hex(0xFFEBAF)),
        new(Color.Hex(0xE8374A), Color.Hex(0x9B7BF0), Color.Hex(0xF4EEFF), Color.Hex(0xD3C4FF)),
        new(Color.Hex(0x8A55F2), Color.Hex(0x7FD98B), Color.Hex(0xF1FFEC), Color.Hex(0xC4F0BE)),
        new(Color.Hex(0x2FB457), Color.Hex(0xFF8FA6), Color.Hex(0xFFF1F3), Color.Hex(0xFFCFD9)),
    ];

    public Background Sky => new(SkyTop, SkyBottom);

    public static Mood Of(long number) => All[(int)(Math.Max(0, number) % All.Count)];
}

/// <summary>Brings its level's colours along.</summary>
public sealed class LevelMood : Component
{
    public Mood Mood { get; set; } = Mood.Of(0);

    protected override void OnStart() => Scenes.First<BoardCamera>()?.Show(Mood);
}
