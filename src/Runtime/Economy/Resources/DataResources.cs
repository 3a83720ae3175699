/*
 * Sets up the table of balances first, then hands it to FollowSources of each record.
 */
namespace Fairground.Runtime;

/// <summary>All balances of the player's.</summary>
public sealed class DataResources() : DataTable<DataResource>(ReferenceType.Resources)
{
    public override void Init()
    {
        base.Init();
        foreach (var record in Items)
            ((DataResource)record).FollowSources(this);
    }
}
