namespace Fairground.Runtime;

/// <summary>A design record with a name for players to read.</summary>
public abstract class ReferenceName : ReferenceIcon
{
    /// <summary>The key of the name.</summary>
    [Saved("name")]
    public virtual string Name { get; set; } = "";
}
