namespace Fairground.Runtime;

/// <summary>
/// How everybody reaches what is there once: services by their key (<c>StaticType.UI.Reaction(...)</c>), design and
/// runtime records by table and id, values in stored dictionaries, the clock and the languages. All else that is short is
/// in <see cref="ExtensionMethods"/>.
/// </summary>
public static partial class ExtensionsBase;
