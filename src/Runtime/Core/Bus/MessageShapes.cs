using System.Reflection;

namespace Fairground.Runtime;

/// <summary>
/// Holds messages against what they should carry where the compiler couldn't, since a wrong type is read as 0 or null
/// in silence. For developers and tests: players don't wait for it.
/// </summary>
public static class MessageShapes
{
    /// <summary>Whoever switches this on before the first message has all of them checked.</summary>
    public const string Switch = "Fairground.ChecksMessages";

    static readonly ILookup<Message, CarriesAttribute> shapes = ReadShapes();

    internal static bool AreChecked { get; } =
        DevelopmentInfo.IsForDevelopers || (AppContext.TryGetSwitch(Switch, out var isOn) && isOn);

    internal static void Check(Message message, object?[]? parameters)
    {
        // A lone null stands for the whole list.
        parameters ??= [];
        foreach (var shape in shapes[message])
        {
            if (Fits(shape, parameters))
                return;
        }
        var expected = string.Join(
            " or ", shapes[message].Select(shape => List(shape.Types, shape.More)).DefaultIfEmpty("nothing that is known"));
        Log.Error($"{message} carries {expected}, not {List(parameters.Select(value => value?.GetType()))}. "
            + $"Its shape stands in {nameof(Message)}.");
    }

    static bool Fits(CarriesAttribute shape, object?[] parameters) =>
        (shape.More ? shape.Types.Length <= parameters.Length : shape.Types.Length == parameters.Length)
        && Fits(shape.Types, parameters, 0, 0);

    // Whichever value stands for a type is taken for it; few messages carry more than three.
    static bool Fits(Type[] types, object?[] parameters, int next, int taken)
    {
        if (next == types.Length)
            return true;
        for (var i = 0; i < parameters.Length; i++)
        {
            if ((taken & (1 << i)) == 0 && IsFor(types[next], parameters[i]) && Fits(types, parameters, next + 1, taken | (1 << i)))
                return true;
        }
        return false;
    }

    static bool IsFor(Type type, object? value) => value is null ? !type.IsValueType : type.IsInstanceOfType(value);

    static string List(IEnumerable<Type?> types, bool more = false) =>
        $"({string.Join(", ", [.. types.Select(type => type?.Name ?? "null"), .. more ? ["..."] : Array.Empty<string>()])})";

    static ILookup<Message, CarriesAttribute> ReadShapes() =>
        (from name in typeof(Message).GetFields(BindingFlags.Public | BindingFlags.Static)
         from shape in name.GetCustomAttributes<CarriesAttribute>()
         select (Message: (Message)name.GetValue(null)!, Shape: shape)).ToLookup(pair => pair.Message, pair => pair.Shape);
}
