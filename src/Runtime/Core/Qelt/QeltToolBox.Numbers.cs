using System.Numerics;

namespace Fairground.Runtime;

// Numbers, moments and places.
public static partial class QeltToolBox
{
    static readonly PerRun<double> lastClickTime = new(() => 0);

    /// <summary>In real seconds since the start.</summary>
    public static double LastClickTime => lastClickTime.Value;

    /// <summary>How often a number can be divided by ten and stay above ten: 0 for 10, 1 for 11 and 100, 2 for 101.</summary>
    public static int Value10Degree(float value)
    {
        var degree = 0;
        for (; value > 10; value /= 10)
            degree++;
        return degree;
    }

    /// <summary>The smallest number there is for an empty list.</summary>
    public static int GetMax(IEnumerable<int> list) => list.Append(int.MinValue).Max();

    /// <summary>One for each sign; only a 1 is true.</summary>
    public static List<bool> StringToListOfBool(string source) => [.. source.Select(static sign => sign == '1')];

    public static Vector3 GetV3(Vector2 v, float z = 0) => new(v, z);

    /// <summary>Halves go to the even neighbour.</summary>
    public static Vector2 Round(Vector2 v) => Vector2.Round(v);

    /// <inheritdoc cref="Round(Vector2)"/>
    public static Vector3 Round(Vector3 v) => Vector3.Round(v);

    /// <summary>Without what stands behind the point.</summary>
    public static Vector2 Clamp(Vector2 v) => Vector2.Truncate(v);

    /// <inheritdoc cref="Clamp(Vector2)"/>
    public static Vector3 Clamp(Vector3 v) => Vector3.Truncate(v);

    /// <summary>Seconds from the first moment to the second.</summary>
    public static double GetUnixEpochDif(DateTime dateTime1, DateTime dateTime2) =>
        (dateTime2.ToUniversalTime() - dateTime1.ToUniversalTime()).TotalSeconds;

    public static void StoreClickTime() => lastClickTime.Value = Time.UnscaledNow;

    /// <summary>What the main camera sees first at a pixel of the screen; null where there is nothing.</summary>
    public static Hit? RayCastHit(Vector2 input, LayerMask layers = default)
    {
        if (BehaviourBase.MainCamera is not { } camera)
            return null;
        var ray = camera.Camera.RayThrough(input);
        return Physics.Ray(ray.Origin, ray.Direction, out var hit, layers: layers) ? hit : null;
    }

    /// <summary>Whether that is this object.</summary>
    public static bool RayCastHit(Vector2 input, SceneObject go) => RayCastHit(input)?.Object == go;
}
