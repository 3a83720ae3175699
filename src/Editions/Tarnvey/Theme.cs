namespace Fairground.Tarnvey;

/// <summary>A canyon town late in the afternoon. Teal is the player's side, rust the other.</summary>
static class Theme
{
    public static readonly Color Teal = Color.Hex(0x2FA39A), Rust = Color.Hex(0xC8552F), Gold = Color.Hex(0xF0B840), Paper = Color.Hex(0xF7E6C4);

    public static UiLook Look => new()
    {
        Accent = Color.Hex(0x4FA85A),
        Active = Gold,
        Ink = Color.Hex(0x4A2E22),
        Deep = Color.Hex(0x3A241C),
        Paper = Paper,
        Top = Color.Hex(0xF2C98A),
        Bottom = Color.Hex(0xD98A5A),
    };
}
