namespace Fairground.Engine;

/// <summary>
/// On a settable member that is no setting: it shows another one in a different way, or belongs to the running game.
/// Copies leave it alone.
/// </summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class NotAuthoredAttribute : Attribute;
