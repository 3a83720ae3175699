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
            .Where(static copier => copier.Name is not null);
        context.RegisterSourceOutput(copiers.Collect(), static (output, all) => output.AddSource("Copiers.g.cs", File(all)));
    }

    static (string Name, string Case, string Code) Write(GeneratorSyntaxContext context, CancellationToken stop)
    {
        if (context.SemanticModel.GetDeclaredSymbol(context.Node, stop) is not INamedTypeSymbol type
            || type.DeclaringSyntaxReferences[0].GetSyntax(stop) != context.Node
            || type.IsGenericType || !type.IsReachable() || !(IsCopiedComponent(type) || type.IsPlain()))
            return default;
        return new CopierWriter(type).Write();
    }

    // Scene objects and transforms are copied by hand: setting them member by member would tell the whole tree.
    static bool IsCopiedComponent(INamedTypeSymbol type) =>
        type.IsComponent() && !type.SelfAndBases().Any(part => part.Is("Transform"));

    static string File(ImmutableArray<(string Name, string Case, string Code)> copiers)
    {
        var file = new StringBuilder("""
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

            """);
        foreach (var copier in copiers)
            file.AppendLine($"        \"{copier.Name}\" => {copier.Case},");
        file.AppendLine("        _ => null,").AppendLine("    };").AppendLine();
        foreach (var copier in copiers)
            file.Append(copier.Code);
        return file.AppendLine("}").ToString();
    }
}
