namespace Fairground.Valdren;

/// <summary>Islands at dawn: peach below, lilac above, a low sun behind everything.</summary>
static class Theme
{
    public static readonly Color SkyTop = Color.Hex(0x8E7BE0), SkyBottom = Color.Hex(0xFFC8A0);
    public static readonly Color
        Ink = Color.Hex(0x2A2150), Roof = Color.Hex(0xF0384A), Gold = Color.Hex(0xFFC531), Shade = Color.Hex(0x3A2260, 0.75f);

    public static UiLook Look => new()
    {
        Accent = Roof,
        Active = Color.Hex(0xFF7A5A),
        Ink = Color.Hex(0x5A3A78),
        Deep = Color.Hex(0x5B3F8A),
        Paper = Color.Hex(0xFFF0E2),
        Top = SkyTop,
        Bottom = SkyBottom,
    };

    public static Daylight Light => new()
    {
        Direction = new(0.5f, -0.9f, 0.42f),
        Sun = new(1, 0.88f, 0.7f),
        SunStrength = 0.85f,
        Sky = new(0.4f, 0.4f, 0.6f),
        Equator = new(0.46f, 0.38f, 0.46f),
        Ground = new(0.6f, 0.4f, 0.42f),
        FogStart = 800,
        FogEnd = 900,
        ShadowReach = 95,
        ShadowStrength = 0.9f,
    };

    /// <summary>A picture that stands with its lower edge on its place.</summary>
    public static SceneObject Standing(string name, Picture? picture, float height, int order = 0) => new(name)
    {
        new SceneObject("Picture", new(0, height / 2, 0)) { new SpriteDrawer { Picture = picture, Height = height, Order = order } },
    };

    /// <summary>Turns about the hand that holds it.</summary>
    public static SceneObject Held(Picture weapon, float size, int order) => new("Hand")
    {
        new SceneObject("Weapon", new(0, 0.3f * size, 0)) { new SpriteDrawer { Picture = weapon, Height = size, Order = order } },
    };

    public static SceneObject Tagged(this SceneObject thing, string tag)
    {
        thing.Tag = tag;
        return thing;
    }

    /// <summary>Lies on the ground below somebody.</summary>
    public static SceneObject Shadow(float size)
    {
        var shadow = new SceneObject("Shadow")
        {
            new SpriteDrawer { Picture = ParticlePictures.Soft, Height = size, Tint = Shade, Order = -1 },
        };
        shadow.Transform.LocalEulerAngles = new(90, 0, 0);
        return shadow;
    }
}

/// <summary>Scatters things the same way each time. What only looks different may not touch the dice of the game.</summary>
struct Scatter(uint seed)
{
    uint state = seed * 2654435761 + 1;

    /// <summary>From 0 to 1.</summary>
    public float Next()
    {
        state = state * 1664525 + 1013904223;
        return (state >> 8) / (float)(1 << 24);
    }

    public float Between(float from, float to) => from + (to - from) * Next();

    public int Below(int end) => (int)(Next() * end) % end;
}
