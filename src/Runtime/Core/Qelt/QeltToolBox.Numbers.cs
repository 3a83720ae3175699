using System.Numerics;

namespace Fairground.Runtime;

// Numbers, and the enumerations that stand for them.
public static partial class QeltToolBox
{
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

    /// <summary>One for each sign: only "1" is true.</summary>
    public static List<bool> StringToListOfBool(string source) => source.Select(sign => sign == '1').ToList();

    public static Vector3 GetV3(Vector2 v, float z = 0) => new(v, z);

    public static int EnumSize(Type type) => Enum.GetNames(type).Length;

    public static List<T> ListFromEnum<T>() where T : struct, Enum => [.. Enum.GetValues<T>()];

    /// <summary>Adds the members that are still missing.</summary>
    public static List<T> AddEnumValues<T>(List<T> source) where T : struct, Enum
    {
        source.AddRange(Enum.GetValues<T>().Except(source));
        return source;
    }

    /// <summary>Whether a value names a member, or is its number.</summary>
    public static bool Enamable<T>(object value) where T : struct, Enum => Enum.TryParse<T>($"{value}", out _);

    /// <summary>Ask <see cref="Enamable"/> first.</summary>
    public static T ToEnum<T>(object value) where T : struct, Enum => Enum.Parse<T>($"{value}");

    /// <summary>The members of an enumeration in a ring: one step beyond the last is the first.</summary>
    public static T EnumMath<T>(T enumValue, int shiftValue) where T : struct, Enum
    {
        var members = Enum.GetValues<T>();
        var place = Convert.ToInt32(enumValue) + shiftValue;
        return members[place < 0 ? place + members.Length : place >= members.Length ? place - members.Length : place];
    }
}
