namespace Fairground.Rovanta;

/// <summary>The open road at noon.</summary>
static class Theme
{
    /// <summary>Money, and the name of the game.</summary>
    public static readonly Color Gold = Color.Hex(0xFFD23C);

    /// <summary>What is written on the road would have its dashes between the letters.</summary>
    public static BoxLook RoadSign => new(Color.Hex(0x3D86E8), Color.Hex(0x2B66C4))
    {
        Radius = 30,
        Border = 6,
        BorderColor = Color.White,
        Sheen = 0.2f,
        Shadow = 14,
    };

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
