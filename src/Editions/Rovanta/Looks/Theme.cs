namespace Fairground.Rovanta;

/// <summary>The open road at noon.</summary>
static class Theme
{
    /// <summary>Money, and the name of the game.</summary>
    public static readonly Color Gold = Color.Hex(0xFFD23C);

    public static UiLook Look => new()
    {
        Accent = Color.Hex(0xFFC52E),
        Active = Color.Hex(0xFFC52E),
        Ink = Color.Hex(0x2C3A66),
        Deep = Color.Hex(0x2C3A66),
        Paper = Color.Hex(0xFFF3DC),
        Top = Color.Hex(0x3FA8F2),
        Bottom = Color.Hex(0xDDF4FF),
        Radius = 40,
    };

    /// <summary>Right on the road, in another colour than white.</summary>
    public static SceneObject In(this SceneObject text, Color color)
    {
        text.Get<Label>()!.Tint = color;
        return text;
    }
}
