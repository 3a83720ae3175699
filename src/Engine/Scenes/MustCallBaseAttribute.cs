namespace Fairground.Engine;

/// <summary>On a virtual method that others rely on: the compiler refuses overrides that don't call it.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class MustCallBaseAttribute : Attribute;
