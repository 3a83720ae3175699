using System.Text;
using Microsoft.CodeAnalysis;

namespace Fairground.Generators;

/// <summary>Writes the code that copies the members which one class declares. Its bases have code of their own.</summary>
sealed class CopierWriter(INamedTypeSymbol type)
{
    readonly string id = "Of" + new string([.. type.RuntimeName().Select(sign => char.IsLetterOrDigit(sign) ? sign : '_')]);
    readonly StringBuilder body = new();
    readonly StringBuilder setters = new();

    public (string Name, string Case, string Code) Write()
    {
        foreach (var part in Parts())
            WriteMembers(part);
        return (type.RuntimeName(), Case(), Code());
    }

    string Case() =>
        $"new({(type.CanBeMade() ? $"static () => new {type.Code()}(){Required()}" : "null")}, "
        + $"{(body.Length > 0 ? $"new({id})" : "null")})";

    string Code() => body.Length == 0 ? "" : $$"""
            static void {{id}}(object from, object to, Copier copier)
            {
                var original = ({{type.Code()}})from;
                var copy = ({{type.Code()}})to;
        {{body}}    }
        {{setters}}
        """;

    string Required()
    {
        var names = type.SelfAndBases().SelectMany(part => part.GetMembers())
            .Where(member => member is IPropertySymbol { IsRequired: true } or IFieldSymbol { IsRequired: true })
            .Select(member => member.Name + " = default!").Distinct().ToList();
        return names.Count == 0 ? "" : $" {{ {string.Join(", ", names)} }}";
    }

    // Code that serves every closed form of a generic class can't be found by name: who derives from one copies for it.
    IEnumerable<INamedTypeSymbol> Parts() =>
        new[] { type }.Concat(type.SelfAndBases().Skip(1).TakeWhile(part => part.IsGenericType)).Reverse();

    void WriteMembers(INamedTypeSymbol part)
    {
        foreach (var member in part.GetMembers())
        {
            if (member.IsStatic || member.IsImplicitlyDeclared || !member.IsOpen() || member.Has("NotAuthoredAttribute"))
                continue;
            if (member is IFieldSymbol { IsConst: false } field)
                WriteMember(field, field.Type, !field.IsReadOnly, field.IsReadOnly);
            else if (member is IPropertySymbol { IsIndexer: false, IsOverride: false, GetMethod: not null } property)
                WriteProperty(part, property);
        }
    }

    void WriteProperty(INamedTypeSymbol part, IPropertySymbol property)
    {
        if (property.SetMethod is { IsInitOnly: true } init && init.IsOpen())
            WriteInitOnly(part, property);
        else
            WriteMember(property, property.Type, property.SetMethod?.IsOpen() == true, IsKept(part, property));
    }

    // A property that only shows something is no place of its own.
    static bool IsKept(INamedTypeSymbol part, IPropertySymbol property) => property.SetMethod is null
        && part.GetMembers().OfType<IFieldSymbol>()
            .Any(field => SymbolEqualityComparer.Default.Equals(field.AssociatedSymbol, property));

    void WriteMember(ISymbol member, ITypeSymbol memberType, bool isSettable, bool isKept)
    {
        var (from, to) = ($"original.{member.Name}", $"copy.{member.Name}");
        if (memberType.TakesOver() && (isSettable || isKept))
            Line($"copier.TakeOver({from}, {to}{(isSettable ? " ??= new()" : "")});");
        else if (isSettable)
            Line($"{to} = {Values.Copy(memberType, from) ?? from};");
        else if (isKept && Values.Refill(memberType, from, to) is { } refill)
            Line(refill + ";");
        else if (isKept && memberType.IsPlain())
            Line($"copier.TakeOver({from}, {to});");
    }

    void WriteInitOnly(INamedTypeSymbol part, IPropertySymbol property)
    {
        var setter = $"Set_{id}_{property.Name}";
        setters.AppendLine($"""
                [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "set_{property.Name}")]
                static extern void {setter}({part.Code()} copy, {property.Type.Code()} value);
            """);
        Line($"{setter}(copy, {Values.Copy(property.Type, $"original.{property.Name}") ?? $"original.{property.Name}"});");
    }

    void Line(string code) => body.Append("        ").AppendLine(code);
}
