/*
 * Turns one class into the C# text of its copier: a factory, a Copy method with a statement for
 * each member that can be carried over, and accessors for init-only setters. Write goes through
 * the members before it calls Code, because Code reads what lines and setters have gathered by
 * then. Both only grow, so an instance is good for one call of Write.
 */
using System.Text;
using Microsoft.CodeAnalysis;

namespace Fairground.Generators;

/// <summary>Writes the code that copies the members which one class declares. Its bases have code of their own.</summary>
sealed class CopierWriter(INamedTypeSymbol type)
{
    /// <summary>
    /// All generated names contain this, which keeps the copiers of many classes apart in one
    /// static class. A name such as A.B+C becomes OfA_B_C.
    /// </summary>
    readonly string id = "Of" + new string([.. type.RuntimeName().Select(sign => char.IsLetterOrDigit(sign) ? sign : '_')]);
    readonly StringBuilder lines = new();
    readonly StringBuilder setters = new();

    /// <summary>The class's name while the game runs, the expression that makes its copier, and the code behind it.</summary>
    public (string Name, string Copier, string Code) Write()
    {
        foreach (var member in Parts().SelectMany(part => part.Authored()))
            WriteMember(member, Members.TypeOf(member), "original." + member.Name, "copy." + member.Name);
        return (type.RuntimeName(), id + "()", Code());
    }

    string Code() => $$"""

            static TypeCopier {{id}}() => new({{Create()}}, {{(lines.Length > 0 ? "Copy" + id : "null")}});
        {{(lines.Length > 0 ? CopyMembers() : "")}}{{setters}}
        """;

    string Create() => type.CanBeMade() ? $"static () => new {type.Code()}(){Required()}" : "null";

    string Required()
    {
        // The compiler refuses "new" while a required member has no value, inherited ones
        // included, so each gets default! for the moment. Distinct is needed because an override
        // repeats its base's name and an initializer may set a name only once.
        var names = type.SelfAndBases().SelectMany(part => part.GetMembers())
            .Where(member => member is IPropertySymbol { IsRequired: true } or IFieldSymbol { IsRequired: true })
            .Select(member => member.Name + " = default!").Distinct().ToList();
        return names.Count == 0 ? "" : $" {{ {string.Join(", ", names)} }}";
    }

    string CopyMembers() => $$"""

            static void Copy{{id}}(object from, object to, Copier copier)
            {
                var original = ({{type.Code()}})from;
                var copy = ({{type.Code()}})to;
        {{lines}}    }

        """;

    // A generic base has no code of its own, for each of its closed forms would need another.
    IEnumerable<INamedTypeSymbol> Parts() =>
        type.SelfAndBases().Skip(1).TakeWhile(part => part.IsGenericType).Reverse().Append(type);

    /// <summary>
    /// The first branch that fits wins, and a member that fits none is left out. Members that can
    /// be set may be assigned; kept ones can only be filled where they are.
    /// </summary>
    void WriteMember(ISymbol member, ITypeSymbol kind, string from, string to)
    {
        var canBeSet = Members.CanBeSet(member);
        // The copy's own object is filled, not replaced. Where an ordinary setter exists, ??=
        // first makes one if the copy has none.
        if (kind.TakesOver() && (canBeSet || Members.IsKept(member)))
            Line($"copier.TakeOver({from}, {to}{(canBeSet && !Members.IsInitOnly(member) ? " ??= new()" : "")});");
        else if (Members.IsInitOnly(member) && canBeSet)
            Line($"{Setter(member, kind)}(copy, {Values.Copy(kind, from) ?? from});");
        else if (canBeSet)
            Line($"{to} = {Values.Copy(kind, from) ?? from};");
        else if (Members.IsKept(member) && Values.Refill(kind, from, to) is { } refill)
            Line(refill + ";");
        else if (Members.IsKept(member) && kind.IsPlain())
            Line($"copier.TakeOver({from}, {to});");
    }

    /// <summary>
    /// C# lets an init property be set only while its object is being made, so the accessor binds
    /// to the set_ method directly. Its first parameter is the declaring class, since an accessor
    /// doesn't search base classes.
    /// </summary>
    string Setter(ISymbol member, ITypeSymbol kind)
    {
        var name = $"Set{id}_{member.Name}";
        setters.AppendLine($"""

                [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "set_{member.Name}")]
                static extern void {name}({member.ContainingType.Code()} copy, {kind.Code()} value);
            """);
        return name;
    }

    void Line(string code) => lines.Append("        ").AppendLine(code);
}
