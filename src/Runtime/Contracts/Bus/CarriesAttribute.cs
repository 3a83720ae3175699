namespace Fairground.Runtime;

/// <summary>
/// The types of what a message carries, in their order; once more for each other shape that it has. The compiler holds
/// every publication against it. Values are read by type, so order counts only among those of one type, and an int is
/// never read as a long. Where the type itself lives in a game, its nearest ancestor stands here.
/// </summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public class CarriesAttribute(params Type[] types) : Attribute
{
    public Type[] Types { get; } = types;

    /// <summary>Anything may follow, for whoever knows the sender.</summary>
    public bool More { get; init; }
}

public sealed class CarriesAttribute<T>() : CarriesAttribute(typeof(T));

public sealed class CarriesAttribute<T1, T2>() : CarriesAttribute(typeof(T1), typeof(T2));

public sealed class CarriesAttribute<T1, T2, T3>() : CarriesAttribute(typeof(T1), typeof(T2), typeof(T3));

public sealed class CarriesAttribute<T1, T2, T3, T4>() : CarriesAttribute(typeof(T1), typeof(T2), typeof(T3), typeof(T4));

public sealed class CarriesAttribute<T1, T2, T3, T4, T5>()
    : CarriesAttribute(typeof(T1), typeof(T2), typeof(T3), typeof(T4), typeof(T5));

public sealed class CarriesAttribute<T1, T2, T3, T4, T5, T6>()
    : CarriesAttribute(typeof(T1), typeof(T2), typeof(T3), typeof(T4), typeof(T5), typeof(T6));
