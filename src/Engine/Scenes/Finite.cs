using System.Numerics;
using System.Runtime.CompilerServices;

namespace Fairground.Engine;

/// <summary>
/// Keeps out what can't be worked with: the direction of a zero vector, a division by zero, and whatever is so large
/// that its square is infinite. One such number spreads to everything that it touches.
/// </summary>
static class Finite
{
    const float Most = 1e9f;

    public static bool Is(Vector3 numbers) => Vector3.LessThanAll(Vector3.Abs(numbers), new Vector3(Most));

    public static bool Is(Quaternion turn) => turn.LengthSquared() is > 0 and < Most;

    /// <summary>Whether a setting can take a value. If not, it says so: whoever worked it out finds his fault there.</summary>
    public static bool Accepts<T>(T value, object owner, [CallerMemberName] string setting = "")
    {
        var isGood = value switch
        {
            float number => MathF.Abs(number) < Most,
            Vector3 numbers => Is(numbers),
            Quaternion turn => Is(turn),
            _ => true,
        };
        if (!isGood)
            Log.Error($"{setting} of {owner} can't be {value}: was a zero vector normalised, or something divided by zero?", owner);
        return isGood;
    }
}
