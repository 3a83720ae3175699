using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Fairground.Generators;

/// <summary>One of the ways in which a message may be filled.</summary>
sealed class MessageShape
{
    readonly IReadOnlyList<ITypeSymbol> types;
    readonly bool more;

    MessageShape(AttributeData use)
    {
        types = use.AttributeClass!.IsGenericType
            ? use.AttributeClass.TypeArguments
            : use.ConstructorArguments.SelectMany(list => list.Values).Select(type => (ITypeSymbol)type.Value!).ToList();
        more = use.NamedArguments.Any(argument => argument is { Key: "More", Value.Value: true });
    }

    public static IEnumerable<MessageShape> Of(IFieldSymbol message) =>
        message.GetAttributes().Where(static use => use.AttributeClass?.Name == "CarriesAttribute")
            .Select(static use => new MessageShape(use));

    /// <summary>Whether there may be a value of that type behind as many others of it.</summary>
    public bool Offers(ITypeSymbol wanted, int index, Compilation compilation) =>
        more || types.Count(type => CanBe(type, Bare(wanted), compilation)) > index;

    public bool Fits(IReadOnlyList<ITypeSymbol?> values, Compilation compilation) =>
        (more ? types.Count <= values.Count : types.Count == values.Count) && Fits(values, compilation, 0, 0);

    // Order counts only among values of one type: whichever value stands for a type is taken for it.
    bool Fits(IReadOnlyList<ITypeSymbol?> values, Compilation compilation, int next, int taken) =>
        next == types.Count || Enumerable.Range(0, values.Count).Any(i => (taken & (1 << i)) == 0
            && CanBe(values[i], types[next], compilation) && Fits(values, compilation, next + 1, taken | (1 << i)));

    // What is known as something wider may be right: the running program looks at it again.
    static bool CanBe(ITypeSymbol? value, ITypeSymbol type, Compilation compilation)
    {
        if (value is null)
            return type.IsReferenceType;
        var conversion = compilation.ClassifyConversion(Bare(value), type);
        return conversion.IsIdentity || conversion.IsReference || conversion.IsBoxing || conversion.IsUnboxing;
    }

    static ITypeSymbol Bare(ITypeSymbol type) =>
        type is INamedTypeSymbol { OriginalDefinition.SpecialType: SpecialType.System_Nullable_T } maybe ? maybe.TypeArguments[0] : type;

    public static string List(IEnumerable<ITypeSymbol?> types, bool more = false)
    {
        var names = types.Select(type => type?.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat) ?? "null");
        return $"({string.Join(", ", more ? names.Append("...") : names)})";
    }

    public override string ToString() => List(types, more);
}
