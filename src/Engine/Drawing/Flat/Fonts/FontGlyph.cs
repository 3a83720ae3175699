using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>One character of a font. Lengths are in parts of the text's size.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly record struct FontGlyph(
    float Advance, // how far the next character stands from this one
    Vector2 Corner, // of the quad that shows it with all its surroundings, from the pen's place on the base line
    Vector2 Size, // of that quad; nothing for a space
    Vector2 TextureCorner,
    Vector2 TextureSize);
