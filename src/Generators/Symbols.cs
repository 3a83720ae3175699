/*
 * Answers questions about Roslyn symbols from the symbol alone, without any state. Code and
 * RuntimeName turn a type into text, the one for use in generated C#, the other for comparison
 * with names at run time. The rest are tests that build on each other: Is compares a single type
 * by its full name, SelfAndBases widens such a test to the ancestors, and IsPlain accepts only
 * classes that the tests for system types, scene things and shared types have refused.
 */
using Microsoft.CodeAnalysis;

namespace Fairground.Generators;

/// <summary>What the generators ask about types and members.</summary>
static class Symbols
{
    const string Engine = "Fairground.Engine.";

    public static string Code(this ITypeSymbol type) => type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat);

    /// <summary>The name as the running program says it: what <c>Type.ToString()</c> answers.</summary>
    public static string RuntimeName(this ITypeSymbol type)
    {
        // The element's name comes first, so int[][,] gives System.Int32[,][]. An array of rank 1
        // gets no comma.
        if (type is IArrayTypeSymbol array)
            return $"{array.ElementType.RuntimeName()}[{new string(',', array.Rank - 1)}]";
        var arguments = new List<string>();
        var name = type.MetadataName;
        // Goes from the type outwards, so outer names are put in front, and outer type arguments
        // as well. Inner of string within Outer of int, in namespace N, gives
        // N.Outer`1+Inner`1[System.Int32,System.String].
        for (var part = type; part is not null; part = part.ContainingType)
        {
            if (part is INamedTypeSymbol { IsGenericType: true } generic)
                arguments.InsertRange(0, generic.TypeArguments.Select(RuntimeName));
            if (part.ContainingType is { } outer)
                name = $"{outer.MetadataName}+{name}";
            else if (part.ContainingNamespace is { IsGlobalNamespace: false } space)
                name = $"{space.ToDisplayString()}.{name}";
        }
        return arguments.Count == 0 ? name : $"{name}[{string.Join(",", arguments)}]";
    }

    /// <summary>
    /// The flow state None keeps a question mark off the name, so a reference type compares the
    /// same whether or not it is annotated as nullable.
    /// </summary>
    public static bool Is(this ITypeSymbol type, string engineType) =>
        type.ContainingType is null && type.ToDisplayString(NullableFlowState.None) == Engine + engineType;

    public static bool Has(this ISymbol symbol, string attribute) =>
        symbol.GetAttributes().Any(found => found.AttributeClass?.Is(attribute) == true);

    public static IEnumerable<INamedTypeSymbol> SelfAndBases(this ITypeSymbol type)
    {
        // Arrays and type parameters are not named types and yield nothing, so tests built on this
        // are false for them.
        for (var part = type as INamedTypeSymbol; part is not null; part = part.BaseType)
            yield return part;
    }

    public static bool IsSceneThing(this ITypeSymbol type) => type.SelfAndBases().Any(part => part.Is("SceneThing"));

    public static bool IsComponent(this ITypeSymbol type) => type.SelfAndBases().Any(part => part.Is("Component"));

    /// <summary>
    /// AllInterfaces holds the inherited ones too, so it is enough that a base class implements it.
    /// </summary>
    public static bool TakesOver(this ITypeSymbol type) => type.AllInterfaces.Any(part => part.Is("ITakesOver"));

    /// <summary>
    /// Goes by the assembly's name. An array belongs to no assembly, so it isn't from the system,
    /// whatever its elements are.
    /// </summary>
    public static bool IsFromSystem(this ISymbol symbol) =>
        symbol.ContainingAssembly?.Name is { } name && (name.StartsWith("System") || name is "mscorlib" or "netstandard");

    public static bool IsOurs(this ISymbol symbol) => symbol.ContainingAssembly?.Name.StartsWith("Fairground.") == true;

    /// <summary>Never copied: one and the same for all who refer to it.</summary>
    public static bool IsShared(this ITypeSymbol type) =>
        type.IsRecord || type.SelfAndBases().Any(part => part.Has("SharedAttribute"))
        || type.AllInterfaces.Any(part => part.Has("SharedAttribute"));

    /// <summary>An object of our own that is copied member by member.</summary>
    public static bool IsPlain(this ITypeSymbol type) =>
        type is INamedTypeSymbol { TypeKind: TypeKind.Class, IsStatic: false, IsAnonymousType: false }
        && type.SpecialType == SpecialType.None && !type.IsFromSystem() && !type.IsSceneThing() && !type.IsShared()
        && !type.SelfAndBases().Any(part => part.IsFromSystem() && part.Name is "Exception" or "Attribute");

    public static bool IsReachable(this ISymbol symbol)
    {
        // What surrounds the symbol counts too: a public class inside a private one can't be
        // reached. A namespace ends the walk.
        for (var part = symbol; part is not null and not INamespaceSymbol; part = part.ContainingSymbol)
        {
            if (!part.IsOpen() || part is INamedTypeSymbol { IsFileLocal: true })
                return false;
        }
        return true;
    }

    /// <summary>Can be used from anywhere in its assembly.</summary>
    public static bool IsOpen(this ISymbol symbol) => symbol.DeclaredAccessibility
        is Accessibility.Public or Accessibility.Internal or Accessibility.ProtectedOrInternal;

    /// <summary>A class can be made where its members are written down: with the constructor that takes nothing.</summary>
    public static bool CanBeMade(this INamedTypeSymbol type) =>
        !type.IsAbstract && type.InstanceConstructors.Any(made => made.Parameters.Length == 0 && made.IsOpen());
}
