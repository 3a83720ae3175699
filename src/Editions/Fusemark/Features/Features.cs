namespace Fairground.Fusemark;

/// <summary>A part of the game that opens with a ship.</summary>
public sealed class ReferenceFeatureMerge : ReferenceFeature
{
    /// <summary>The leaderboard takes its level for a rank.</summary>
    public RequirementUnitLevel Requirement { get; set; } = new();
}

public sealed class ReferenceFeaturesMerge() : ReferenceTable<ReferenceFeatureMerge>(ReferenceType.Features);

/// <inheritdoc cref="ReferenceFeatureMerge"/>
public sealed class DataFeatureMerge : DataFeature
{
    public override ReferenceFeatureMerge? Reference => base.Reference as ReferenceFeatureMerge;

    public override void Subscribe()
    {
        if (Reference?.Requirement.DataUnit is not { } ship)
            return;
        // Every window that comes to show it subscribes, and windows come again.
        ship.OnChangedItem.Remove(OnChangedUnit);
        ship.OnChangedItem.Add(OnChangedUnit);
    }

    public override bool Opened(IPayer payer) => Reference?.Requirement.Check(payer) ?? false;

    void OnChangedUnit()
    {
        if (!Show)
            Send();
    }
}

public sealed class DataFeaturesMerge() : DataTable<DataFeatureMerge>(ReferenceType.Features);
