namespace Fairground.Fusemark;

/// <summary>A cheerful evening in a harbour among the stars.</summary>
static class Theme
{
    public static UiLook Look => new()
    {
        Accent = Color.Hex(0x4BCB5C),
        Active = Color.Hex(0x7C6BF2),
        Ink = Color.Hex(0x43347F),
        Deep = Color.Hex(0x352E70),
        Paper = Color.Hex(0xFBEFD9),
        Top = Color.Hex(0x5A6CE8),
        Bottom = Color.Hex(0xA265E2),
    };
}
