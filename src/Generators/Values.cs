/*
 * Builds C# expressions as text; the copying itself happens later, in the copier that those
 * expressions call. Copy chooses by the kind of the type and calls itself, through the helpers,
 * for items, nullable contents, struct members and the parts of pairs. Null travels back up as the
 * sign that nothing has to be copied, so no lambda or with expression is written for such a part.
 */
using Microsoft.CodeAnalysis;

namespace Fairground.Generators;

/// <summary>Writes the expression that makes a copy's value out of an original's.</summary>
static class Values
{
    /// <summary>Null when the value itself is right for the copy, as numbers, texts and shared things are.</summary>
    public static string? Copy(ITypeSymbol type, string value)
    {
        if (type.IsValueType)
            return CopyStruct((INamedTypeSymbol)type, value);
        if (type.TypeKind == TypeKind.Delegate)
            return $"copier.Delegate({value})";
        if (type.IsSceneThing())
            return $"copier.Reference({value})";
        if (type is IArrayTypeSymbol { Rank: 1 } array)
            return $"copier.Array({value}{Items(array.ElementType)})";
        // A dictionary comes here too, with KeyValuePair as its item. A member declared as an
        // interface such as IList doesn't, and ends at Any.
        if (type.TypeKind == TypeKind.Class && type.IsFromSystem() && ItemOf(type) is { } item)
            return $"copier.Collection<{type.Code()}, {item.Code()}>({value}, {Create(type)}{Items(item)})";
        return CanHoldParts(type) ? $"copier.Any({value})" : null;
    }

    /// <summary>For a collection that the copy has made itself.</summary>
    public static string? Refill(ITypeSymbol type, string value, string target) =>
        ItemOf(type) is { } item ? $"copier.Refill<{item.Code()}>({value}, {target}{Items(item)})" : null;

    /// <summary>False for objects that copies would share though they look like the owner's own.</summary>
    public static bool CanBeCopied(ITypeSymbol type)
    {
        if (ItemOf(type) is { } item && (type.IsFromSystem() || type is IArrayTypeSymbol))
            return CanBeCopied(item);
        // Queue and Stack are refused here: they are collections without the generic ICollection,
        // so Copy would hand on the very same object.
        if (type.IsFromSystem())
            return !type.AllInterfaces.Any(part => part.ToDisplayString() == "System.Collections.ICollection");
        return !type.IsPlain() || (type.IsOurs() && (type.IsAbstract || ((INamedTypeSymbol)type).CanBeMade())
            && ItemOf(type) is null);
    }

    /// <summary>
    /// The type itself is searched as well as its interfaces, since AllInterfaces of ICollection
    /// doesn't contain ICollection itself.
    /// </summary>
    static ITypeSymbol? ItemOf(ITypeSymbol type) => type is IArrayTypeSymbol array
        ? array.Rank == 1 ? array.ElementType : null
        : type.AllInterfaces.Concat(type.SelfAndBases()).FirstOrDefault(IsCollection)?.TypeArguments[0];

    static bool IsCollection(INamedTypeSymbol type) =>
        type.OriginalDefinition.SpecialType == SpecialType.System_Collections_Generic_ICollection_T;

    /// <summary>
    /// Without the original's comparer the copy would tell keys apart differently: texts that were
    /// equal regardless of case would become distinct.
    /// </summary>
    static string Create(ITypeSymbol type) =>
        type.GetMembers("Comparer").IsEmpty ? "static _ => new()" : "static original => new(original.Comparer)";

    static string Items(ITypeSymbol type) =>
        Copy(type, "item") is { } item ? $", static (item, copier) => {item}" : "";

    static bool CanHoldParts(ITypeSymbol type) => type.TypeKind switch
    {
        TypeKind.Interface or TypeKind.Dynamic or TypeKind.TypeParameter or TypeKind.Array => !type.IsShared(),
        _ => type.SpecialType == SpecialType.System_Object || type.IsPlain(),
    };

    static string? CopyStruct(INamedTypeSymbol type, string value)
    {
        if (type.OriginalDefinition.SpecialType == SpecialType.System_Nullable_T)
        {
            return Copy(type.TypeArguments[0], "present") is { } present
                ? $"({value} is {{ }} present ? {present} : null)"
                : null;
        }
        // Tuples are system types too, but their fields can be set, so they go on to the with
        // expression below.
        if (type.IsFromSystem() && !type.IsTupleType)
            return type.Name == "KeyValuePair" ? CopyPair(type, value) : null;
        // Only members that need copying are named, and with takes over the rest. A settable
        // delegate Done in a struct s gives (s with { Done = copier.Delegate(s.Done) }). The text
        // of the value is repeated, so evaluating it more than once must do no harm.
        var changes = type.Authored().Where(Members.CanBeSet)
            .Select(member => (member.Name, Value: Copy(Members.TypeOf(member), $"{value}.{member.Name}")))
            .Where(member => member.Value is not null)
            .Select(member => $"{member.Name} = {member.Value}").ToList();
        return changes.Count == 0 ? null : $"({value} with {{ {string.Join(", ", changes)} }})";
    }

    static string? CopyPair(INamedTypeSymbol type, string value)
    {
        var key = Copy(type.TypeArguments[0], value + ".Key");
        var item = Copy(type.TypeArguments[1], value + ".Value");
        // A pair has no setters, so as soon as one part needs copying a new pair is made, with the
        // other part taken as it is.
        return key is null && item is null
            ? null
            : $"new {type.Code()}({key ?? value + ".Key"}, {item ?? value + ".Value"})";
    }
}
