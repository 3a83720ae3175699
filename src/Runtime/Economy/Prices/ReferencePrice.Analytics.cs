/*
 * Reports a payment to analytics when Pay has passed Check and before Do charges anything, under
 * the event name that EventOf finds for the resource.
 */
namespace Fairground.Runtime;

// What analysts hear of expenses: only of the currencies that they follow, and only by category.
public abstract partial class ReferencePrice
{
    public virtual void Analitycs(IPayer payer)
    {
        if (EventOf(ResourceId) is not { } name)
            return;
        if (Category.Length == 0)
        {
            Log.Error($"The price '{Id}' has no category, so nobody counts it: set one.");
            return;
        }
        // The value is net of the discount: 100 at 0.2 off is sent as 80.
        BehaviourBase.Analytics?.SendEvent(name, new()
        {
            ["category"] = Category,
            ["item_id"] = Id,
            ["value"] = GetAmount(payer),
        });
    }

    /// <summary>
    /// Null ends the report before the category check, so other resources need no category.
    /// </summary>
    static string? EventOf(string resourceId) => resourceId switch
    {
        "resources.gold" => "soft_currency",
        "resources.gems" => "hard_currency",
        "resources.premium" => "upgrade_point_currency",
        _ => null,
    };
}
