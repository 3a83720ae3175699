/*
 * Generates Resources.g.cs, which registers the methods marked as templates or resources under
 * their paths. MethodsWith finds them and reduces each attribute to a Method record. File then
 * asks each record for its Entry, the line that registers it, and its Calls, the accessors which
 * that line uses. Both get the same number, which ties the names Make0 and Names0 in the list to
 * their declarations. A module initializer hands Fill to Resources.Join when the assembly starts.
 */
using System.Collections.Immutable;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Fairground.Generators;

/// <summary>Lists the methods that make resources, so that they are found by path without looking for them.</summary>
[Generator]
public sealed class ResourceGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var templates = MethodsWith(context, "Fairground.Engine.TemplateAttribute");
        var others = MethodsWith(context, "Fairground.Engine.ResourceAttribute");
        context.RegisterSourceOutput(templates.Combine(others), static (output, found) =>
        {
            // Templates come first, and the place in the joined array becomes the number in the
            // generated names. Without any method no source is added, and so nothing is joined.
            var all = found.Left.AddRange(found.Right);
            if (!all.IsEmpty)
                output.AddSource("Resources.g.cs", File(all));
        });
    }

    /// <summary>
    /// A method may carry several of these attributes, so each use makes a record of its own and
    /// SelectMany flattens them into one list.
    /// </summary>
    static IncrementalValueProvider<ImmutableArray<Method>> MethodsWith(
        IncrementalGeneratorInitializationContext context, string attribute) =>
        context.SyntaxProvider.ForAttributeWithMetadataName(attribute, static (_, _) => true, static (found, _) =>
                found.Attributes.Select(use => new Method((IMethodSymbol)found.TargetSymbol, use)).ToImmutableArray())
            .SelectMany(static (methods, _) => methods).Collect();

    static string File(ImmutableArray<Method> methods)
    {
        var list = new StringBuilder();
        var calls = new StringBuilder();
        for (var i = 0; i < methods.Length; i++)
        {
            list.AppendLine("        " + methods[i].Entry(i));
            calls.Append(methods[i].Calls(i));
        }
        return $$"""
            #nullable enable annotations
            #pragma warning disable
            using System.Runtime.CompilerServices;
            using Fairground.Engine;

            file static class GeneratedResources
            {
                [ModuleInitializer]
                internal static void Join() => Resources.Join(Fill);

                static void Fill(ResourceList list)
                {
            {{list}}    }
            {{calls}}}
            """;
    }

    /// <summary>Keeps only texts, so that nothing is written anew while they are the same.</summary>
    readonly record struct Method(string Space, string Path, string Type, string Name, string Returns, string? Names, string? NamesReturn)
    {
        /// <summary>
        /// Names and NamesReturn start as null and are set together, which Calls relies on when it
        /// takes NamesReturn as present.
        /// </summary>
        public Method(IMethodSymbol method, AttributeData use) : this(
            Quote(method.ContainingNamespace.ToDisplayString()), use.ConstructorArguments[0].Value as string ?? "",
            method.ContainingType.RuntimeName(), method.Name, method.ReturnType.Code(), null, null)
        {
            if (use.NamedArguments.FirstOrDefault(argument => argument.Key == "Names").Value.Value is not string names)
                return;
            var source = method.ContainingType.GetMembers(names).FirstOrDefault();
            // A property can only be called through its getter, so its name is replaced by the
            // getter's: All becomes get_All.
            var getter = source as IMethodSymbol ?? (source as IPropertySymbol)?.GetMethod;
            (Names, NamesReturn) = (getter?.Name, getter?.ReturnType.Code());
        }

        bool IsFamily => Path.EndsWith("*");

        public string Entry(int i) => IsFamily
            ? $"list.AddFamily({Space}, {Quote(Path.TrimEnd('*'))}, static name => Make{i}(null, name)"
                + (Names is null ? ");" : $", static () => Names{i}(null));")
            : $"list.Add({Space}, {Quote(Path)}, static () => Make{i}(null));";

        /// <summary>
        /// The string parameter must appear here just when Entry passes a name, so both ask
        /// IsFamily.
        /// </summary>
        public string Calls(int i) => Call(Returns, $"Make{i}", Name, IsFamily ? ", string name" : "")
            + (Names is null ? "" : Call(NamesReturn!, $"Names{i}", Names, ""));

        // Templates stand in private methods: only this kind of call reaches them.
        string Call(string returns, string alias, string name, string parameter) => $"""

                [UnsafeAccessor(UnsafeAccessorKind.StaticMethod, Name = "{name}")]
                static extern {returns} {alias}([UnsafeAccessorType("{Type}")] object? type{parameter});

            """;

        /// <summary>
        /// Quotes and backslashes are escaped, so that a path or namespace becomes a valid C#
        /// literal.
        /// </summary>
        static string Quote(string text) => SymbolDisplay.FormatLiteral(text, quote: true);
    }
}
