/*
 * Lists, by reflection over an assembly, the static fields that could carry something from one run
 * into the next, as "Type.Field". LeaksOf drops enums and generated types, then constants, then
 * whatever CanChange or IsKept rules out. The query is lazy: nothing is examined until a caller
 * enumerates it.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Fairground.Engine;

namespace Fairground.Harness;

/// <summary>Finds class-level state that would leak from one game into the next.</summary>
public static class StaticState
{
    const BindingFlags AllStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Static fields that can change, or whose content can, and that no new run empties.</summary>
    public static IEnumerable<string> LeaksOf(Assembly assembly) =>
        from type in assembly.GetTypes()
        where !type.IsEnum && !IsGenerated(type)
        from field in type.GetFields(AllStatic)
        where !field.IsLiteral && CanChange(field) && !IsKept(type, field)
        select $"{type.Name}.{field.Name}";

    /// <summary>
    /// A readonly List&lt;int&gt; counts, since its content can change; a readonly string does not.
    /// </summary>
    static bool CanChange(FieldInfo field) =>
        !typeof(IPerRun).IsAssignableFrom(field.FieldType) &&
        (!field.IsInitOnly || IsCollection(field.FieldType));

    /// <summary>
    /// Arrays implement ICollection too, hence the exclusion. HashSet&lt;T&gt; implements only the
    /// generic interface, hence the second test.
    /// </summary>
    static bool IsCollection(Type type) =>
        !type.IsArray && (typeof(ICollection).IsAssignableFrom(type) ||
        type.GetInterfaces().Any(part => part.IsGenericType && part.GetGenericTypeDefinition() == typeof(ICollection<>)));

    static bool IsKept(Type type, FieldInfo field)
    {
        if (field.IsDefined(typeof(KeptBetweenRunsAttribute)))
            return true;
        // An auto-property's attribute sits on the property, not on its field:
        // "<Count>k__BackingField" leads back to "Count".
        var property = field.Name.StartsWith('<') ? type.GetProperty(field.Name[1..field.Name.IndexOf('>')], AllStatic) : null;
        return property?.IsDefined(typeof(KeptBetweenRunsAttribute)) ?? false;
    }

    static bool IsGenerated(MemberInfo? member) =>
        member is Type type
        && (type.IsDefined(typeof(CompilerGeneratedAttribute)) || type.Name.StartsWith('<') || IsGenerated(type.DeclaringType));
}
