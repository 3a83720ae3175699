namespace Fairground.Runtime;

/// <summary>A counter: how often something happened.</summary>
public sealed class ReferenceLong : ReferenceBase
{
    [Saved("defaultValue")]
    public long DefaultValue { get; set; }

    /// <summary>The key of a text with places for the value, {0}, and the highest one, {1}.</summary>
    public string Description { get; set; } = "";

    /// <summary>None when it is 0 or less.</summary>
    public long MaxValue { get; set; } = -1;
}

public sealed class ReferenceLongs() : ReferenceTable<ReferenceLong>(ReferenceType.Longs);

public sealed class DataLongs() : DataTable<DataLong>(ReferenceType.Longs);
