namespace Fairground.Rookmere;

/// <summary>A toy city at noon. Pink is the player, and what he most likely wants.</summary>
static class Theme
{
    public static readonly Color Pink = Color.Hex(0xFF2F87), DeepPink = Color.Hex(0x8C1550);

    static readonly PerRun<string> title = new(() => "");

    /// <summary>The game has two names.</summary>
    public static string Title { get => title.Value; set => title.Value = value.ToUpperInvariant(); }

    /// <summary>Below what is written right on the city.</summary>
    public static BoxLook Plate =>
        new(Color.Hex(0x3A3260, 0.92f), Color.Hex(0x2A2347, 0.92f)) { Radius = 99, Border = 4, BorderColor = Color.Hex(0x1C1533) };

    /// <summary>White with a pink rim: the hand in which the game writes its own name.</summary>
    public static Label AsLogo(Label label)
    {
        var size = label.FontSize;
        label.Look = new() { Outline = size * 0.09f, OutlineColor = Pink, ShadowDrop = size * 0.07f, ShadowColor = DeepPink };
        return label;
    }

    public static UiLook Look => new()
    {
        Accent = Pink,
        Active = Color.Hex(0xFFB62E),
        Ink = Color.Hex(0x3A2F5C),
        Deep = Color.Hex(0x2E2748),
        Paper = Color.Hex(0xFFF3E2),
        Top = Color.Hex(0x8FD3F5),
        Bottom = Color.Hex(0xF5D9B8),
    };
}
