/*
 * Reports a compile error on an override that leaves out a base call which is needed. Check runs
 * for each method declaration and passes over those that override nothing or that CallsBase finds
 * in order. For the rest it climbs the chain of overridden methods until one carries
 * MustCallBaseAttribute or IsHookInUse accepts it, and that first find ends the climb with one
 * error.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Fairground.Generators;

/// <summary>Says at once what would otherwise go wrong later and elsewhere: an override that has forgotten its base.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class BaseRules : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor forgotten = new("FAIR007", "Overrides call their base",
        "'{0}' leaves out what {1} does there: call base.{0}, or suppress this rule with the reason", "Bases",
        DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics { get; } = [forgotten];

    public override void Initialize(AnalysisContext context)
    {
        // Check may run for several methods at once, so it must keep no state in fields.
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterSyntaxNodeAction(Check, SyntaxKind.MethodDeclaration);
    }

    static void Check(SyntaxNodeAnalysisContext context)
    {
        var method = (MethodDeclarationSyntax)context.Node;
        if (!method.Modifiers.Any(SyntaxKind.OverrideKeyword) || CallsBase(method))
            return;
        // Each turn goes one override up, so a mark on a distant ancestor counts even if those
        // between don't repeat it.
        for (var above = (context.ContainingSymbol as IMethodSymbol)?.OverriddenMethod; above is not null; above = above.OverriddenMethod)
        {
            if (!above.Has("MustCallBaseAttribute") && !IsHookInUse(above))
                continue;
            var location = method.Identifier.GetLocation();
            context.ReportDiagnostic(Diagnostic.Create(forgotten, location, above.Name, above.ContainingType.Name));
            return;
        }
    }

    /// <summary>The hooks of a component are empty, and what a class makes of them its descendants still need.</summary>
    static bool IsHookInUse(IMethodSymbol method)
    {
        var first = method;
        while (first.OverriddenMethod is { } above)
            first = above;
        // The declaration in Component is no override, so it asks for nothing by itself. If B
        // derives from Component and C from B, and both override a hook, C must call its base and
        // B needn't.
        return method.IsOverride && first.ContainingType.Name == "Component";
    }

    /// <summary>
    /// Compares syntax alone: the name after "base." must equal the method's own, wherever in the
    /// method it stands.
    /// </summary>
    static bool CallsBase(MethodDeclarationSyntax method) => method.DescendantNodes().OfType<MemberAccessExpressionSyntax>()
        .Any(access => access.Expression is BaseExpressionSyntax && access.Name.Identifier.Text == method.Identifier.Text);
}
