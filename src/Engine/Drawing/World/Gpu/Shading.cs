namespace Fairground.Engine;

/// <summary>What the shaders of the world have to do. Each set of tasks is a short program of its own.</summary>
[Flags]
enum Shading
{
    Plain = 0,
    Lit = 1,

    /// <summary>Light is worked out for each pixel, not for each corner: for what shines, and for own looks.</summary>
    Fine = 2,

    Textured = 4,

    /// <summary>With a few lines of its own.</summary>
    Own = 16,

    /// <summary>The sun throws shadows. Without, things only darken the ground below them.</summary>
    Shadows = 8,

    /// <summary>And they have soft edges.</summary>
    Soft = 32,

    /// <summary>Lamps burn. Where there are none, nobody pays for them.</summary>
    Lamps = 64,
}
