/*
 * Draws a ribbon and a face once and puts them together as a new medal at each call of Of. Both
 * images are handed back, so that the reward window can colour them separately.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>White, so that each place has its colours; stars burst out of it when it appears.</summary>
static class Medal
{
    static readonly Picture ribbon = new Sketch()
        .Solid("M28 52L18 92L34 84L44 96L54 60ZM72 52L82 92L66 84L56 96L46 60Z", 0xFFFFFF, shade: 3)
        .ToPicture("medal ribbon");

    static readonly Picture face = new Sketch()
        .Solid(Sketch.Star(50, 42, 40, 34, 14), 0xFFFFFF, shade: 5)
        .Stroke(Sketch.Circle(49, 41, 25), 0x5B2A78, 4, 0.3f)
        .Flat(Sketch.Star(49, 42, 17, 8), 0x5B2A78, 0.3f)
        .Light("M22 34A30 30 0 0 1 36 17")
        .ToPicture("medal");

    /// <summary>
    /// The stars are added first and the face last, so the face covers the upper ends of the
    /// ribbon. The stars bring their own four colours and aren't handed back.
    /// </summary>
    public static SceneObject Of(out Image main, out Image shadow)
    {
        var stars = FlyingResources.Stars();
        stars.Colors = [Color.Hex(0xFFB81F), Color.Hex(0xFF6B5E), Color.Hex(0x4FBDF5), Color.Hex(0x9A7BF0)];
        return new SceneObject("Medal")
        {
            new SceneObject("Stars") { stars },
            Picture(ribbon, 300).As(out shadow).Filling(),
            Picture(face, 300).As(out main).Filling(),
        }.Size(300, 300);
    }
}
