/*
 * Reports a read from a message's parameters when no message possible at that place carries the
 * wanted type. Check gets the type from WantedBy, and MessagesAt climbs the operation tree from
 * the call to the nearest construct that names messages. NamesIn reads the constants out of
 * conditions, patterns and case labels, LeftAfter out of early returns. MessageShape.Offers then
 * decides, and where no message can be made out nothing is reported.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Fairground.Generators;

/// <summary>
/// Says at once what whoever hears a message would read as 0 or null for ever: a type that it doesn't carry. It is known which
/// message is meant within its case of a switch, behind a comparison with it, and after a return for all others.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class ReaderRules : DiagnosticAnalyzer
{
    const string Readers = "Fairground.Runtime.ExtensionMethods";

    static readonly DiagnosticDescriptor neverThere = new("FAIR010", "Readers ask for what a message carries",
        "{0} carries {1}: this reads no {2} there, but its default for ever", "Messages", DiagnosticSeverity.Error,
        isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics { get; } = [neverThere];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterOperationAction(static found => Check(found, (IInvocationOperation)found.Operation), OperationKind.Invocation);
    }

    static void Check(OperationAnalysisContext context, IInvocationOperation call)
    {
        if (WantedBy(call) is not { } wanted)
            return;
        var messages = MessagesAt(call).ToList();
        var shapes = messages.SelectMany(MessageShape.Of).ToList();
        // The second argument counts among values of the wanted type: index 1 needs a shape with
        // two of them. One that isn't known while compiling is taken as 0, the mildest demand.
        var index = call.Arguments.ElementAtOrDefault(1)?.Value.ConstantValue is { HasValue: true, Value: int number } ? number : 0;
        // One shape that offers the type is enough, even if another message possible here has
        // none. With no shapes, either no message was made out or those found declare nothing, and
        // the read passes.
        if (shapes.Count == 0 || shapes.Any(shape => shape.Offers(wanted, index, context.Compilation)))
            return;
        var names = string.Join(" or ", messages.Select(message => message.Name));
        context.ReportDiagnostic(
            Diagnostic.Create(neverThere, call.Syntax.GetLocation(), names, string.Join(" or ", shapes), MessageShape.List([wanted])));
    }

    /// <summary>The type that is looked for among the parameters of a message.</summary>
    static ITypeSymbol? WantedBy(IInvocationOperation call)
    {
        // Readers are extension methods, so what stands before the dot arrives as the first
        // argument. It must be a parameter used directly: a local or a field ends the check.
        var (method, source) = (call.TargetMethod, call.Arguments.FirstOrDefault()?.Value);
        if (method.ContainingType.ToDisplayString() != Readers || source is not IParameterReferenceOperation)
            return null;
        // Inside a generic method the type argument may itself be a type parameter. OfType drops
        // it, and the read goes unchecked.
        return method.Name is "Int" or "Str" ? method.ReturnType
            : method.Name == "Get" ? method.TypeArguments.OfType<INamedTypeSymbol>().FirstOrDefault()
            : null;
    }

    /// <summary>Those of which one has come for the program to be here; none where that can't be told.</summary>
    static IEnumerable<IFieldSymbol> MessagesAt(IOperation place)
    {
        // The variable part stays one step below whole, so that each construct can tell from which
        // side the climb came. A condition holds only in its true branch, the left of && only for
        // its right, and in a block only the steps before the call count.
        for (var (part, whole) = (place, place.Parent); whole is not null; (part, whole) = (whole, whole.Parent))
        {
            var known = whole switch
            {
                IPatternCaseClauseOperation clause => NamesIn(clause.Pattern),
                ISwitchCaseOperation section => section.Clauses.SelectMany(NamesIn),
                ISwitchExpressionArmOperation arm => NamesIn(arm.Pattern),
                IConditionalOperation choice when part == choice.WhenTrue => NamesIn(choice.Condition),
                IBinaryOperation { OperatorKind: BinaryOperatorKind.ConditionalAnd } both when part == both.RightOperand =>
                    NamesIn(both.LeftOperand),
                IBlockOperation block => block.Operations.TakeWhile(step => step != part).SelectMany(LeftAfter),
                _ => [],
            };
            // The innermost construct that names a message settles it, and those further out
            // aren't asked. With "case A: case B:" around the call, both are possible.
            if (known.Any())
                return known;
        }
        return [];
    }

    /// <summary>
    /// A default label names nothing, so a section with no other label lets the climb go on
    /// outward.
    /// </summary>
    static IEnumerable<IFieldSymbol> NamesIn(ICaseClauseOperation clause) => clause switch
    {
        ISingleValueCaseClauseOperation single => NamesIn(single.Value),
        IPatternCaseClauseOperation pattern => NamesIn(pattern.Pattern),
        _ => [],
    };

    /// <summary>
    /// For "message is Message.A or Message.B" both names come back. With == the constant is sought
    /// on the right. Other forms, such as || or a "not" pattern, fall to the last arm and tell
    /// nothing.
    /// </summary>
    static IEnumerable<IFieldSymbol> NamesIn(IOperation condition) => condition switch
    {
        IFieldReferenceOperation { Field: { IsConst: true, ContainingType.Name: "Message" } name } => [name],
        IBinaryOperation { OperatorKind: BinaryOperatorKind.Equals } equal => NamesIn(equal.RightOperand),
        IBinaryOperation { OperatorKind: BinaryOperatorKind.ConditionalAnd } both =>
            NamesIn(both.LeftOperand).Concat(NamesIn(both.RightOperand)),
        IIsPatternOperation test => NamesIn(test.Pattern),
        IConstantPatternOperation constant => NamesIn(constant.Value),
        IBinaryPatternOperation { OperatorKind: BinaryOperatorKind.Or } either =>
            NamesIn(either.LeftPattern).Concat(NamesIn(either.RightPattern)),
        _ => [],
    };

    /// <summary>What may still come after "if (message != Message.Result) return;".</summary>
    static IEnumerable<IFieldSymbol> LeftAfter(IOperation step) => step switch
    {
        IConditionalOperation leave when Returns(leave.WhenTrue) => leave.Condition switch
        {
            IBinaryOperation { OperatorKind: BinaryOperatorKind.NotEquals } other => NamesIn(other.RightOperand),
            IIsPatternOperation { Pattern: INegatedPatternOperation { Pattern: var pattern } } => NamesIn(pattern),
            _ => [],
        },
        _ => [],
    };

    /// <summary>
    /// Only the last step of a block counts, so one that does some work and then returns is
    /// accepted. A throw isn't.
    /// </summary>
    static bool Returns(IOperation step) =>
        step is IReturnOperation || (step as IBlockOperation)?.Operations.LastOrDefault() is IReturnOperation;
}
