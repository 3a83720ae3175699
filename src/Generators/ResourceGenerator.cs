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
            var all = found.Left.AddRange(found.Right);
            if (!all.IsEmpty)
                output.AddSource("Resources.g.cs", File(all));
        });
    }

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
            var method = methods[i];
            list.AppendLine($"        list.Add({method.Space}, {method.Path}, new(Make{i}));");
            // Templates stand in private methods: only this kind of call reaches them.
            calls.AppendLine($"""

                    [UnsafeAccessor(UnsafeAccessorKind.StaticMethod, Name = "{method.Name}")]
                    static extern {method.Returns} Make{i}([UnsafeAccessorType("{method.Type}")] object? type);
                """);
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

    readonly record struct Method(string Space, string Path, string Type, string Name, string Returns)
    {
        public Method(IMethodSymbol method, AttributeData use) : this(
            Quote(method.ContainingNamespace.ToDisplayString()),
            Quote(use.ConstructorArguments[0].Value as string ?? ""),
            method.ContainingType.RuntimeName(), method.Name, method.ReturnType.Code())
        {
        }

        static string Quote(string text) => SymbolDisplay.FormatLiteral(text, quote: true);
    }
}
