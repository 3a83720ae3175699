namespace Fairground.Engine;

/// <summary>
/// On a virtual method that others rely on: the compiler refuses overrides that don't call it. A component's hooks, from
/// <c>OnWake</c> to <c>OnDestroy</c>, don't need it: there the same holds as soon as a class uses them.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class MustCallBaseAttribute : Attribute;
