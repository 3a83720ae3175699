using System.Numerics;

namespace Fairground.Engine;

/// <summary>Bright dots all over its rectangle, the same ones each time.</summary>
public sealed class Specks : Element
{
    const float UnitsPerSpeck = 200;

    static readonly BoxLook dot = new(Color.White) { Radius = float.MaxValue };

    float strength = 0.35f;

    /// <summary>How bright the brightest are.</summary>
    public float Strength { get => strength; set => Set(ref strength, value); }

    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color)
    {
        var count = (int)(size.X * size.Y / (UnitsPerSpeck * UnitsPerSpeck));
        for (var i = 1; i <= count; i++)
        {
            // Steps by these two parts of one never meet, and look like chance.
            var at = new Vector2(i * 0.7548777f % 1, i * 0.5698403f % 1);
            var brightness = i * 0.618034f % 1;
            var width = 4 + 8 * brightness * brightness;
            var tint = color.WithAlpha(color.A * strength * (0.3f + 0.7f * brightness));
            painting.Box(Matrix3x2.CreateTranslation(at * size) * place, new Vector2(width), dot, tint);
        }
    }
}
