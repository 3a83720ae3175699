namespace Fairground.Runtime;

// Enumerations, whose members are listed in the order of their numbers.
public static partial class QeltToolBox
{
    public static int EnumSize(Type type) => Enum.GetNames(type).Length;

    public static string[] EnumToStringArray(Type? type) => type is null ? [] : Enum.GetNames(type);

    public static List<string> EnumToStringList(Type? type) => [.. EnumToStringArray(type)];

    /// <summary>Puts the names of the members in place of what is in the list.</summary>
    public static void EnumToObjectList(List<object> list, Type? type)
    {
        list.Clear();
        list.AddRange(EnumToStringArray(type));
    }

    public static List<T> EnumToObjectList<T>(Type? type) => type is null ? [] : [.. Enum.GetValues(type).Cast<T>()];

    public static List<T> ListFromEnum<T>() where T : struct, Enum => [.. Enum.GetValues<T>()];

    /// <summary>Adds the members that are still missing.</summary>
    public static List<T> AddEnumValues<T>(List<T> source) where T : struct, Enum
    {
        source.AddRange(Enum.GetValues<T>().Except(source));
        return source;
    }

    /// <summary>Whether a value names a member, or is its number.</summary>
    public static bool Enamable<T>(object value) where T : struct, Enum => Enum.TryParse<T>($"{value}", out _);

    /// <summary>The member that a value names: ask <see cref="Enamable{T}"/> before.</summary>
    public static T ToEnum<T>(object value) where T : struct, Enum => Enum.Parse<T>($"{value}");

    /// <summary>The members of an enumeration in a ring: one step beyond the last is the first.</summary>
    public static T EnumMath<T>(T enumValue, int shiftValue) where T : struct, Enum =>
        Enum.GetValues<T>()[EnumMath(typeof(T), Convert.ToInt32(enumValue), shiftValue)];

    /// <summary>The same with places for members.</summary>
    public static int EnumMath(Type type, int enumValue, int shiftValue)
    {
        var (size, place) = (EnumSize(type), enumValue + shiftValue);
        return place < 0 ? place + size : place >= size ? place - size : place;
    }
}
