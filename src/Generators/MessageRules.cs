/*
 * Checks each call and object creation that passes a Message along with an object array, and
 * reports an error where the values fit no shape that the message declares. Check finds the two
 * arguments, ValuesOf reads the types out of the array, NamesIn tells which constants the message
 * can be, and MessageShape compares them. What can't be told while compiling, such as an array or
 * a message held in a variable, is passed over.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Fairground.Generators;

/// <summary>Says at once what whoever hears a message would otherwise read as 0 or null: a parameter of the wrong type.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class MessageRules : DiagnosticAnalyzer
{
    const string Message = "Fairground.Runtime.Message";

    static readonly DiagnosticDescriptor wrongShape = new("FAIR008", "Messages carry what they say",
        "{0} carries {1}, not {2}: change what is sent, or give Message.{0} another [Carries]", "Messages",
        DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics { get; } = [wrongShape];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        // Calls and constructors are different kinds of operation with the same sort of arguments,
        // so each is unwrapped here and both share one check.
        context.RegisterOperationAction(
            found => Check(found, ((IInvocationOperation)found.Operation).Arguments), OperationKind.Invocation);
        context.RegisterOperationAction(
            found => Check(found, ((IObjectCreationOperation)found.Operation).Arguments), OperationKind.ObjectCreation);
    }

    static void Check(OperationAnalysisContext context, ImmutableArray<IArgumentOperation> arguments)
    {
        if (!arguments.Any(argument => IsMessage(argument.Value.Type)))
            return;
        // A params object[] is found too: the compiler puts an array creation around loose values,
        // and ValuesOf reads that.
        var carried = arguments.FirstOrDefault(argument =>
            argument.Parameter?.Type is IArrayTypeSymbol { ElementType.SpecialType: SpecialType.System_Object });
        // Null and empty differ here: null means that the values aren't known and ends the check,
        // while an empty list means that there are none, which a shape must still allow.
        if (carried is null || ValuesOf(carried.Value) is not { } values)
            return;
        foreach (var message in NamesIn(arguments.First(argument => IsMessage(argument.Value.Type)).Value))
        {
            var shapes = MessageShape.Of(message).ToList();
            // One fitting shape is enough. A message that declares no shape fits nothing, so it is
            // reported even when the array is empty.
            if (shapes.Any(shape => shape.Fits(values, context.Compilation)))
                continue;
            var expected = shapes.Count == 0 ? "nothing that is known" : string.Join(" or ", shapes);
            var place = context.Operation.Syntax.GetLocation();
            context.ReportDiagnostic(Diagnostic.Create(wrongShape, place, message.Name, expected, MessageShape.List(values)));
        }
    }

    /// <summary>
    /// The short name is compared first, so that the full one is built only for enums that may be
    /// the right one.
    /// </summary>
    static bool IsMessage(ITypeSymbol? type) => type is { TypeKind: TypeKind.Enum, Name: "Message" } && type.ToDisplayString() == Message;

    // A choice between two messages is a publication of both.
    static IEnumerable<IFieldSymbol> NamesIn(IOperation message) => message switch
    {
        IFieldReferenceOperation { Field: { IsConst: true } name } => [name],
        IConditionalOperation { WhenFalse: { } other } choice => NamesIn(choice.WhenTrue).Concat(NamesIn(other)),
        _ => [],
    };

    /// <summary>The types of the values, null standing for null itself; nothing at all where they come from elsewhere.</summary>
    static IReadOnlyList<ITypeSymbol?>? ValuesOf(IOperation carried) => carried switch
    {
        { ConstantValue: { HasValue: true, Value: null } } => [],
        IConversionOperation conversion => ValuesOf(conversion.Operand),
        IArrayCreationOperation { Initializer: { } list } => list.ElementValues.Select(TypeOf).ToList(),
        IArrayCreationOperation { DimensionSizes: { Length: 1 } sizes } when sizes[0].ConstantValue.Value is 0 => [],
        ICollectionExpressionOperation list when !list.Elements.Any(part => part is ISpreadOperation) =>
            list.Elements.Select(TypeOf).ToList(),
        _ => null,
    };

    /// <summary>
    /// An int in an object array is wrapped in an implicit conversion, and going below it gives int
    /// where the wrapper would give object. A cast that is written out stays, so (object)5 counts
    /// as object. The literal null has no type and gives null.
    /// </summary>
    static ITypeSymbol? TypeOf(IOperation value) =>
        value is IConversionOperation { IsImplicit: true } boxed ? TypeOf(boxed.Operand) : value.Type;
}
