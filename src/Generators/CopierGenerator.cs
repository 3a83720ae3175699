/*
 * Generates Copiers.g.cs, which holds the copiers of the classes that IsCopied accepts and of the
 * closed generic forms that their members use. Initialize sends each class declaration to Write,
 * which filters by symbol, gathers the generic forms through AddGenerics and has a CopierWriter
 * make the texts. File joins these into a switch from runtime name to copier, and a module
 * initializer hands that to TypeCopier.Join when the assembly starts.
 */
using System.Collections.Immutable;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Fairground.Generators;

/// <summary>
/// Writes, for every class that can be authored, the code that copies its members, so that nothing is looked up
/// while the game runs.
/// </summary>
[Generator]
public sealed class CopierGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var copiers = context.SyntaxProvider
            .CreateSyntaxProvider(static (node, _) => node is ClassDeclarationSyntax, Write)
            .SelectMany(static (copiers, _) => copiers);
        // Collect waits for the results of all classes, because a single switch must list them.
        context.RegisterSourceOutput(copiers.Collect(), static (output, all) => output.AddSource("Copiers.g.cs", File(all)));
    }

    static ImmutableArray<(string Name, string Copier, string Code)> Write(
        GeneratorSyntaxContext context, CancellationToken stop)
    {
        // A partial class has a node for each of its parts, and only the first goes on, so that
        // its copier is written once. An open generic class stops here too: its closed forms come
        // in through AddGenerics.
        if (context.SemanticModel.GetDeclaredSymbol(context.Node, stop) is not INamedTypeSymbol type
            || type.DeclaringSyntaxReferences[0].GetSyntax(stop) != context.Node
            || type.IsGenericType || !IsCopied(type))
            return [];
        var all = new HashSet<INamedTypeSymbol>(SymbolEqualityComparer.Default) { type };
        AddGenerics(type, all);
        return [.. all.Select(each => new CopierWriter(each).Write())];
    }

    // Scene objects and transforms are copied by hand: setting them member by member would tell the whole tree.
    static bool IsCopied(INamedTypeSymbol type) => type.IsReachable()
        && (type.IsPlain() || (type.IsComponent() && !type.SelfAndBases().Any(part => part.Is("Transform"))));

    /// <summary>Generic classes are copied in the forms in which members use them.</summary>
    static void AddGenerics(INamedTypeSymbol type, HashSet<INamedTypeSymbol> all)
    {
        var members = type.SelfAndBases().SelectMany(part => part.Authored());
        foreach (var used in members.SelectMany(member => Named(Members.TypeOf(member))))
        {
            // Add answers false for a form that is already there, which ends the recursion where
            // types contain each other.
            if (used.IsGenericType && used.IsPlain() && used.IsReachable() && all.Add(used))
                AddGenerics(used, all);
        }
    }

    /// <summary>
    /// Arguments come before the type that has them: List&lt;Foo&lt;int&gt;&gt;[] yields int,
    /// Foo&lt;int&gt; and then List&lt;Foo&lt;int&gt;&gt;.
    /// </summary>
    static IEnumerable<INamedTypeSymbol> Named(ITypeSymbol type) => type switch
    {
        IArrayTypeSymbol array => Named(array.ElementType),
        INamedTypeSymbol named => named.TypeArguments.SelectMany(Named).Append(named),
        _ => [],
    };

    static string File(ImmutableArray<(string Name, string Copier, string Code)> copiers)
    {
        var cases = new StringBuilder();
        var code = new StringBuilder();
        // Two classes that use the same closed form each bring its copier. A repeated name would
        // give the switch an arm that can't be reached, which doesn't compile, so the first of
        // each name is kept.
        foreach (var copier in copiers.GroupBy(copier => copier.Name).Select(same => same.First()))
        {
            cases.AppendLine($"        \"{copier.Name}\" => {copier.Copier},");
            code.Append(copier.Code);
        }
        return $$"""
            #nullable enable annotations
            #pragma warning disable
            using System.Runtime.CompilerServices;
            using Fairground.Engine;

            file static class GeneratedCopiers
            {
                [ModuleInitializer]
                internal static void Join() => TypeCopier.Join(typeof(GeneratedCopiers).Assembly, Find);

                static TypeCopier? Find(string type) => type switch
                {
            {{cases}}        _ => null,
                };
            {{code}}}
            """;
    }
}
