namespace Fairground.Fusemark;

/// <summary>
/// Takes over no profile as a whole: <see cref="ServerProgressComparerHarbolt"/> alone decides between the copies.
/// No game uses it yet.
/// </summary>
public sealed class ServerLoaderMerge : ServerLoader
{
    public override bool Check(Dictionary<string, object?> profile) => false;
}
