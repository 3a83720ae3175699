namespace Fairground.Runtime;

/// <summary>A part of the game that opens to the player at some time.</summary>
public class ReferenceFeature : Reference;

/// <summary>One that opens when a counter is high enough.</summary>
public sealed class ReferenceFeatureLong : ReferenceFeature
{
    /// <summary>The counter.</summary>
    public ReferenceGetter DataLong { get; set; } = new(ReferenceType.Longs, "");

    public long Target { get; set; } = 1;
}

/// <summary>No game uses it yet.</summary>
public sealed class ReferenceFeatures() : ReferenceTable<ReferenceFeature>(ReferenceType.Features);

public sealed class ReferenceFeaturesLong() : ReferenceTable<ReferenceFeatureLong>(ReferenceType.Features);

/// <summary>No game uses it yet.</summary>
public sealed class DataFeatures() : DataTable<DataFeature>(ReferenceType.Features);

public sealed class DataFeaturesLong() : DataTable<DataFeatureLong>(ReferenceType.Features);
