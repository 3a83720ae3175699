using Microsoft.CodeAnalysis;

namespace Fairground.Generators;

/// <summary>Which members of a class or struct can be authored.</summary>
static class Members
{
    /// <summary>Visible from outside and a place of its own, not a view on others.</summary>
    public static IEnumerable<ISymbol> Authored(this ITypeSymbol type) => type.GetMembers().Where(IsAuthored);

    public static ITypeSymbol TypeOf(ISymbol member) =>
        member is IFieldSymbol field ? field.Type : ((IPropertySymbol)member).Type;

    public static bool CanBeSet(ISymbol member) => member is IFieldSymbol field
        ? !field.IsReadOnly
        : ((IPropertySymbol)member).SetMethod?.IsOpen() == true;

    public static bool IsInitOnly(ISymbol member) => member is IPropertySymbol { SetMethod.IsInitOnly: true };

    /// <summary>
    /// Made with the object and never replaced, so that only what is inside can be authored. What nobody else sees is the
    /// object's own book-keeping.
    /// </summary>
    public static bool IsKept(ISymbol member) => member.DeclaredAccessibility == Accessibility.Public
        && (member is IFieldSymbol { IsReadOnly: true }
            || (member is IPropertySymbol { SetMethod: null } && member.ContainingType.GetMembers().OfType<IFieldSymbol>()
                .Any(field => SymbolEqualityComparer.Default.Equals(field.AssociatedSymbol, member))));

    static bool IsAuthored(ISymbol member) => !member.IsStatic && member.IsOpen() && !member.Has("NotAuthoredAttribute")
        && member switch
        {
            IFieldSymbol field => !field.IsConst && !IsSecondName(field),
            IPropertySymbol { IsIndexer: false, IsOverride: false, GetMethod: { } get } => get.IsOpen(),
            _ => false,
        };

    // A tuple's element is there under its own name and as Item1.
    static bool IsSecondName(IFieldSymbol field) =>
        field.CorrespondingTupleField is { } first && !SymbolEqualityComparer.Default.Equals(first, field);
}
