/*
 * Turns the properties marked with the saved attribute into one generated source, Saved.g.cs.
 * Initialize collects a Member for each of them, and its constructor already works out that
 * property's pieces of code as texts: write, read, hold and, where needed, a setter. File groups
 * the members by class and joins the pieces into a switch from runtime type name to delegates. A
 * module initializer in the generated code hands that switch to SavedMembers.Join, so nobody has
 * to register it by hand.
 */
using System.Collections.Immutable;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Fairground.Generators;

/// <summary>Writes, for every class with saved members, the code that stores them and reads them back.</summary>
[Generator]
public sealed class SavedGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        // The attribute alone selects the members, so the syntax check lets all of them through.
        // The cast demands that it sits on properties.
        var members = context.SyntaxProvider.ForAttributeWithMetadataName("Fairground.Runtime.SavedAttribute",
            static (_, _) => true,
            static (found, _) => new Member(
                (IPropertySymbol)found.TargetSymbol, found.Attributes[0]));
        context.RegisterSourceOutput(members.Collect(), static (output, all) =>
        {
            if (!all.IsEmpty)
                output.AddSource("Saved.g.cs", File(all));
        });
    }

    static string File(ImmutableArray<Member> members)
    {
        var cases = new StringBuilder();
        var setters = new StringBuilder();
        // A partial class can have members in several files. They have to end in one case, as the
        // switch can't hold the same name twice.
        foreach (var type in members.GroupBy(member => (member.Class, member.Code)))
        {
            var writes = string.Concat(type.Select(member => member.Write));
            var reads = string.Concat(type.Select(member => member.Read));
            var holds = string.Concat(type.Select(member => member.Hold));
            // Without any bounds in the class the third delegate is left out, so SavedMembers has
            // to do without it.
            if (holds.Length > 0)
                holds = $", static (object record, ref Beyond? beyond) => {{ var it = ({type.Key.Code})record; {holds} }}";
            cases.AppendLine($$"""
                        "{{type.Key.Class}}" => new(
                            static (record, data) => { var it = ({{type.Key.Code}})record; {{writes}} },
                            static (record, data) => { var it = ({{type.Key.Code}})record; {{reads}} }{{holds}}),
                """);
            setters.Append(string.Concat(type.Select(member => member.Setter)));
        }
        return $$"""
            #nullable enable
            #pragma warning disable
            // What can be missing has to be written by hand.
            #pragma warning restore CS8604
            using System.Runtime.CompilerServices;
            using Fairground.Runtime;

            file static class GeneratedSaved
            {
                [ModuleInitializer]
                internal static void Join() => SavedMembers.Join(typeof(GeneratedSaved).Assembly, Find);

                static SavedMembers? Find(string type) => type switch
                {
            {{cases}}        _ => null,
                };
            {{setters}}}
            """;
    }

    /// <summary>Keeps only texts, so that nothing is written anew while they are the same.</summary>
    readonly record struct Member(string Class, string Code, string Write, string Read, string Hold, string Setter)
    {
        public Member(IPropertySymbol member, AttributeData saved) : this(
            member.ContainingType.RuntimeName(), member.ContainingType.Code(), "", "", "", "")
        {
            var place = SymbolDisplay.FormatLiteral((string)saved.ConstructorArguments[0].Value!, quote: true);
            var (type, name) = (member.Type.Code(), member.Name);
            Write = $"data[{place}] = SavedValues.Write(it.{name}); ";
            // ReadInto gets the object that the property already holds and nothing is assigned, so
            // such a member needs no setter, and its bounds are not looked at. Strings have a
            // special type and go on to be assigned.
            if (member.Type is INamedTypeSymbol { TypeKind: TypeKind.Class, SpecialType: SpecialType.None } nested
                && !nested.IsFromSystem())
            {
                Read = $"SavedValues.ReadInto(it.{name}, data, {place}); ";
                return;
            }
            // Most records let nobody else set what they remember.
            var isOpen = Members.CanBeSet(member) && !Members.IsInitOnly(member);
            // The setters of all classes land in one generated class, so the class name is part of
            // theirs: N.Car+Wheel with a property Size gives Set_N_Car_Wheel_Size.
            var setter = $"Set_{new string([.. Class.Select(sign => char.IsLetterOrDigit(sign) ? sign : '_')])}_{name}";
            string Set(string value) => isOpen ? $"it.{name} = {value}; " : $"{setter}(it, {value}); ";
            Read = Set($"SavedValues.Read(it.{name}, data, {place})");
            if (BoundsOf(member, saved) is { } bounds)
                Hold = Set($"SavedValues.Hold(ref beyond, {place}, it.{name}{bounds})");
            if (isOpen)
                return;
            // The runtime finds the accessor by this exact name and signature, whatever its
            // access, so the value's type must be the property's own.
            Setter = $"""

                    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "set_{name}")]
                    static extern void {setter}({Code} it, {type} value);

                """;
        }

        /// <summary>As further arguments. Null for what can have any value.</summary>
        static string? BoundsOf(IPropertySymbol member, AttributeData saved)
        {
            // Min = 1 becomes ", min: 1", so the key in small letters has to be the name of a
            // parameter of SavedValues.Hold.
            var bounds = saved.NamedArguments.Select(bound => $", {bound.Key.ToLowerInvariant()}: {ValueOf(bound.Value)}");
            // An enum without flags is held even when no bounds are named: it yields an empty text
            // instead of null, and Hold is called without further arguments.
            var isChoice = member.Type.TypeKind == TypeKind.Enum
                && !member.Type.GetAttributes().Any(found => found.AttributeClass?.Name == "FlagsAttribute");
            return isChoice || saved.NamedArguments.Length > 0 ? string.Concat(bounds) : null;
        }

        /// <summary>
        /// A text names another member of the same object, read when the check runs: "Limit" gives
        /// it.Limit.
        /// </summary>
        static string ValueOf(TypedConstant bound) => bound.Value is string other
            ? $"it.{other}"
            : SymbolDisplay.FormatPrimitive(bound.Value!, quoteStrings: false, useHexadecimalNumbers: false);
    }
}
