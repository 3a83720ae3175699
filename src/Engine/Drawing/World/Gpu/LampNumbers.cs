using System.Numerics;
using System.Runtime.CompilerServices;

namespace Fairground.Engine;

/// <summary>
/// The lamps that light a picture, as the shaders read them. For each: place and reach, colour and width, direction.
/// </summary>
[InlineArray(Most * Rows)]
struct LampNumbers
{
    public const int Most = 8, Rows = 3;

    /// <summary>Where the line of sight doesn't meet the ground, in units, people are about that far away.</summary>
    const float UsualDistance = 20, LongestDistance = 60;

    /// <summary>Over so many units a lamp fades that is about to make room for a nearer one.</summary>
    const float Fading = 3;

    Vector4 first;

    public static LampNumbers For(in View view)
    {
        var numbers = default(LampNumbers);
        if (Lamp.Burning.Count == 0)
            return numbers;
        var focus = FocusOf(view);
        // One more than can burn: it tells how near the others have to be.
        Span<(float Distance, int Lamp)> nearest = stackalloc (float, int)[Most + 1];
        nearest.Fill((float.PositiveInfinity, -1));
        for (var i = 0; i < Lamp.Burning.Count; i++)
        {
            var lamp = Lamp.Burning[i];
            if (lamp.Strength > 0 && lamp.Reach > 0)
                Insert(nearest, (Vector3.Distance(lamp.Transform.Position, focus) - lamp.Reach, i));
        }
        for (var i = 0; i < Most && nearest[i].Lamp >= 0; i++)
            numbers.Set(i * Rows, Lamp.Burning[nearest[i].Lamp], Math.Clamp((nearest[Most].Distance - nearest[i].Distance) / Fading, 0, 1));
        return numbers;
    }

    static Vector3 FocusOf(in View view)
    {
        var ahead = Vector3.Transform(Vector3.UnitZ, view.Rotation);
        var distance = ahead.Y < -0.1f ? Math.Clamp(view.Eye.Y / -ahead.Y, 0, LongestDistance) : UsualDistance;
        return view.Eye + ahead * distance;
    }

    static void Insert(Span<(float Distance, int Lamp)> nearest, (float Distance, int Lamp) one)
    {
        for (var i = 0; i < nearest.Length; i++)
        {
            if (one.Distance < nearest[i].Distance)
                (one, nearest[i]) = (nearest[i], one);
        }
    }

    void Set(int row, Lamp lamp, float part)
    {
        var isTorch = lamp.Angle < 360;
        this[row] = new Vector4(lamp.Transform.Position, 1 / (lamp.Reach * lamp.Reach));
        this[row + 1] = lamp.Color.ToVector() * lamp.Strength * part;
        this[row + 1].W = isTorch ? MathF.Cos(float.DegreesToRadians(lamp.Angle / 2)) : -2;
        this[row + 2] = new Vector4(Vector3.Transform(Vector3.UnitZ, lamp.Transform.Rotation), 0);
    }
}
