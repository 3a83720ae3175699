/*
 * Builds prices and rewards in a balance named without its "resources." prefix, with the category
 * filled in, because a price without one is reported when paid.
 */
namespace Fairground.Runtime.Tests;

/// <summary>Prices and rewards with everything that a game gives them.</summary>
static class Money
{
    public const string Category = "test";

    public static ReferencePriceResource Costs(double amount, string balance = "gold") =>
        new(ReferenceType.Resources, $"resources.{balance}", amount) { Category = Category };

    public static ReferenceRewardUniversal Gives(double amount, string balance = "gold") =>
        new(ReferenceType.Resources, $"resources.{balance}", amount) { Category = Category };
}
