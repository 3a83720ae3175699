/*
 * Reports as compile errors the components that can't be copied and the methods that can't make a
 * resource. CheckType passes over what is no component, tests a class with Broken and sends its
 * settable members to CheckMember. CheckMethod holds each template or resource attribute of a
 * method against CanMake. The tests on types and members share helpers such as IsReachable and
 * Authored with the code that writes copiers, so a change to one of those moves both.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Fairground.Generators;

/// <summary>Says at once what would otherwise be missing from the copies of a template.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class CopyRules : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor unreachable = Rule("FAIR001", "Components must be reachable",
        "'{0}' can't be copied: make it internal or public, and every class around it too");

    static readonly DiagnosticDescriptor unmakeable = Rule("FAIR002", "Components are made without parameters",
        "'{0}' can't be copied: give it a constructor without parameters that is internal or public");

    static readonly DiagnosticDescriptor generic = Rule("FAIR003", "Generic components are bases",
        "'{0}' can't be copied: make it abstract and derive a class for each kind");

    static readonly DiagnosticDescriptor uncopied = Rule("FAIR004", "Authored members can be copied",
        "Copies would share the {1} in '{0}': mark the member [NotAuthored] if it is no setting, mark the class [Shared] "
        + "if that is right, or give the class a constructor without parameters");

    static readonly DiagnosticDescriptor initOnly = Rule("FAIR005", "Generic components use set",
        "'{0}' can't be copied from one generic component to another: write set in place of init");

    static readonly DiagnosticDescriptor noTemplate = Rule("FAIR006", "Resources are made without parameters",
        "'{0}' can't make a resource: it must be static, return the thing, a template a SceneObject, and take nothing, or "
        + "the name if its path ends in a star; Names is a static property or method of its class");

    /// <summary>
    /// The compiler accepts reports only for rules listed here, so a new descriptor must be added
    /// before it is used.
    /// </summary>
    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics { get; } =
        [unreachable, unmakeable, generic, uncopied, initOnly, noTemplate];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterSymbolAction(CheckType, SymbolKind.NamedType);
        context.RegisterSymbolAction(CheckMethod, SymbolKind.Method);
    }

    static DiagnosticDescriptor Rule(string id, string title, string message) =>
        new(id, title, message, "Copies", DiagnosticSeverity.Error, isEnabledByDefault: true);

    static void CheckType(SymbolAnalysisContext context)
    {
        var type = (INamedTypeSymbol)context.Symbol;
        if (!type.IsComponent())
            return;
        // An abstract class is never made itself, so it may be generic or lack a usable
        // constructor. Its members are checked all the same, since copies of its descendants
        // contain them.
        if (!type.IsAbstract && Broken(type) is { } rule)
            context.ReportDiagnostic(Diagnostic.Create(rule, type.Locations[0], type.Name));
        // Authored gives what the class itself declares, so an inherited member is reported once,
        // at the component that declares it, and not again in each descendant.
        foreach (var member in type.Authored().Where(Members.CanBeSet))
            CheckMember(context, member, Members.TypeOf(member));
    }

    static void CheckMember(SymbolAnalysisContext context, ISymbol member, ITypeSymbol kind)
    {
        if (!Values.CanBeCopied(kind))
        {
            var name = kind.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat);
            context.ReportDiagnostic(Diagnostic.Create(uncopied, member.Locations[0], member.Name, name));
        }
        // This test doesn't depend on the one before, so a member can get both errors.
        if (member.ContainingType.IsGenericType && Members.IsInitOnly(member))
            context.ReportDiagnostic(Diagnostic.Create(initOnly, member.Locations[0], member.Name));
    }

    /// <summary>
    /// Only the first fault in this order is reported: a private generic class hears that it is
    /// generic, and that it is unreachable only once that is mended.
    /// </summary>
    static DiagnosticDescriptor? Broken(INamedTypeSymbol type) =>
        type.IsGenericType ? generic : !type.IsReachable() ? unreachable : !type.CanBeMade() ? unmakeable : null;

    static void CheckMethod(SymbolAnalysisContext context)
    {
        var method = (IMethodSymbol)context.Symbol;
        foreach (var use in method.GetAttributes())
        {
            var isTemplate = use.AttributeClass?.Is("TemplateAttribute") == true;
            // Each attribute is judged by itself, so a method with two unfit ones gets two errors.
            if ((isTemplate || use.AttributeClass?.Is("ResourceAttribute") == true) && !CanMake(method, use, isTemplate))
                context.ReportDiagnostic(Diagnostic.Create(noTemplate, method.Locations[0], method.Name));
        }
    }

    static bool CanMake(IMethodSymbol method, AttributeData use, bool isTemplate)
    {
        var isFamily = use.ConstructorArguments[0].Value is string path && path.EndsWith("*");
        var names = use.NamedArguments.Select(argument => argument.Value.Value as string).FirstOrDefault();
        // Returning a SceneObject and being a template must go together: a template that returns
        // anything else fails, and so does a plain resource that returns a SceneObject. A list of
        // names is accepted only for a family, and its member must be found in the same class.
        return method is { IsStatic: true, IsGenericMethod: false, ReturnType.IsReferenceType: true }
            && !method.ContainingType.IsGenericType
            && method.ReturnType.Is("SceneObject") == isTemplate
            && method.Parameters.Select(parameter => parameter.Type.SpecialType)
                .SequenceEqual(isFamily ? [SpecialType.System_String] : [])
            && (names is null || (isFamily && method.ContainingType.GetMembers(names).Any(ListsNames)));
    }

    /// <summary>
    /// The generated call to this member passes no values, so a method may have no parameters and a
    /// property needs a getter.
    /// </summary>
    static bool ListsNames(ISymbol member) => member is IPropertySymbol { IsStatic: true, GetMethod: not null }
        or IMethodSymbol { IsStatic: true, IsGenericMethod: false, Parameters.Length: 0 };
}
