namespace Fairground.Engine;

/// <summary>
/// One and the same for all who refer to it: assets, design records, tables, services. Copies of templates keep
/// the reference. Records are shared without it.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Interface)]
public sealed class SharedAttribute : Attribute;
