/*
 * Finds the classes that a type needs by reading the IL bytes of its methods. MethodsOf collects
 * the methods, nested types included; the byte reader steps through each body and resolves the
 * tokens of methods and fields; the last overload decides which of these members count as a use.
 * Results are folded by Owner to the outermost class, so that they can be compared with top-level
 * types. Uses follows code and base class, Mentions only fields and parameters.
 */
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using Fairground.Engine;

namespace Fairground.Player.Tests;

/// <summary>Reads in compiled code which classes make or call which others.</summary>
static class CompiledUses
{
    /// <summary>
    /// DeclaredOnly leaves inherited members to the class that declares them; Uses adds the base
    /// class on its own.
    /// </summary>
    const BindingFlags All =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Keyed by the signed value of the code: one-byte codes lie from 0 to 255, two-byte codes are
    /// negative, as FE 01 is 0xFE01, or -511.
    /// </summary>
    static readonly Dictionary<short, OperandType> operands = typeof(OpCodes).GetFields()
        .Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => code.Value, static code => code.OperandType);

    /// <summary>The class in which it is written: closures and routines are classes of their own by now.</summary>
    public static Type Owner(this Type type) =>
        type.DeclaringType is { } outer ? outer.Owner() : type.IsGenericType ? type.GetGenericTypeDefinition() : type;

    public static bool HasTemplates(this Type type) => type.GetMethods(All).Any(IsTemplate);

    /// <summary>Of others nothing is left to be found: constants stand where they were read, and interfaces do nothing.</summary>
    public static bool IsMadeOrCalled(this Type type) =>
        type.IsClass && !type.IsGenerated() && !type.IsDefined(typeof(CompilerGeneratedAttribute))
        && !type.IsAssignableTo(typeof(Delegate)) && !type.IsAssignableTo(typeof(Attribute))
        && !(type is { IsAbstract: true, IsSealed: true } && type.GetMethods(All).Length == 0);

    /// <summary>What it makes or calls, and stands on.</summary>
    public static IEnumerable<Type> Uses(this Type type, bool alsoInTemplates = true)
    {
        var methods = MethodsOf(type).Where(method => alsoInTemplates || !IsTemplate(method))
            .SelectMany(method => UsesOf(method, canMake: !type.IsGenerated()));
        // The base class counts only together with templates. PartsOf adds its type arguments too,
        // so a base Shelf<Book> gives both Shelf<> and Book.
        return alsoInTemplates && type.BaseType is { } parent ? methods.Concat(PartsOf(parent)) : methods;
    }

    /// <summary>What it has, takes or gives.</summary>
    public static IEnumerable<Type> Mentions(this Type type) => type.GetFields(All).Select(static field => field.FieldType)
        .Concat(MethodsOf(type).SelectMany(static method => method.GetParameters()).Select(static parameter => parameter.ParameterType))
        .SelectMany(PartsOf);

    /// <summary>Can make all that may ever be copied or saved, and is no reason to.</summary>
    public static bool IsGenerated(this Type type) => type.Name.Contains("__Generated");

    static bool IsTemplate(MethodBase method) => method.GetCustomAttributes<ResourceAttribute>().Any();

    /// <summary>
    /// Dictionary&lt;string, Book[]&gt; gives Dictionary&lt;,&gt;, string, Book[] and Book.
    /// </summary>
    static IEnumerable<Type> PartsOf(Type type) =>
        [type.Owner(), .. type.GetGenericArguments().Concat(type.HasElementType ? [type.GetElementType()!] : []).SelectMany(PartsOf)];

    /// <summary>
    /// Nested types must be read along, as the bodies of lambdas and iterators stand there. Static
    /// constructors are among the constructors, and with them the initializers of static fields.
    /// </summary>
    static IEnumerable<MethodBase> MethodsOf(Type type) =>
        [.. type.GetMethods(All), .. type.GetConstructors(All), .. type.GetNestedTypes(All).SelectMany(MethodsOf)];

    static IEnumerable<Type> UsesOf(MethodBase method, bool canMake)
    {
        // Abstract methods have no body and give nothing.
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (var i = 0; i < code.Length;)
        {
            // FE announces a second byte. The step inside the index leaves i on the last byte of
            // the code either way, so the next line reaches the operand.
            var operation = code[i] == 0xFE ? unchecked((short)(0xFE00 | code[++i])) : code[i];
            i++;
            var operand = operands[operation];
            // Tokens of types are passed over: a cast or a typeof is no use.
            if (operand is OperandType.InlineMethod or OperandType.InlineField)
            {
                var member = MemberAt(method, BitConverter.ToInt32(code, i));
                foreach (var used in UsesOf(member, isMade: operation == OpCodes.Newobj.Value, canMake))
                    yield return used;
            }
            // Each operand must be skipped by its exact size, or the next byte read as a code
            // would be none. A switch holds a count and as many targets: three cases take 4 + 4 *
            // 3 = 16 bytes.
            i += operand switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, i),
                _ => 4,
            };
        }
    }

    /// <summary>
    /// Tokens in generic code may stand for type parameters and need the arguments around them.
    /// Constructors refuse to be asked for theirs, hence the null.
    /// </summary>
    static MemberInfo? MemberAt(MethodBase method, int token) => method.Module.ResolveMember(
        token, method.DeclaringType!.GetGenericArguments(), method.IsGenericMethod ? method.GetGenericArguments() : null);

    static IEnumerable<Type> UsesOf(MemberInfo? member, bool isMade, bool canMake)
    {
        // Calls on an instance do not count, as somebody had to make it first. Static members
        // count even where canMake is false.
        if ((isMade && canMake) || member is MethodInfo { IsStatic: true } or FieldInfo { IsStatic: true })
            yield return member!.DeclaringType!.Owner();
        if (!canMake || member is not MethodInfo { IsGenericMethod: true } generic)
            yield break;
        // Whoever asks for a class that he can make, makes it.
        foreach (var (place, type) in generic.GetGenericMethodDefinition().GetGenericArguments().Zip(generic.GetGenericArguments()))
        {
            // A call of Add<Door>() counts as making Door if Add asks for new() of its parameter.
            if (place.GenericParameterAttributes.HasFlag(GenericParameterAttributes.DefaultConstructorConstraint))
                yield return type.Owner();
        }
    }
}
