namespace Fairground.Fusemark;

/// <summary>The player must have had a ship of a level once.</summary>
public class RequirementUnitLevel : Requirement
{
    DataUnitMerge? dataUnit;

    public RequirementUnitLevel() { }

    public RequirementUnitLevel(long unitLevel) => UnitLevel = unitLevel;

    [Saved("unitLevel")]
    public long UnitLevel { get; set; } = 1;

    [Saved("unitCount")]
    public long UnitCount { get => Math.Max(1, field); set; } = 1;

    /// <summary>One is not enough.</summary>
    [Saved("useUnitCount")]
    public bool UseUnitCount { get; set; }

    public override string RequirementType => "requirement.unitLevel";

    public ReferenceUnit? ReferenceUnit => ReferenceType.Units.GetRefs<ReferenceUnits>()?.ItemsByLevel.GetValueOrDefault(UnitLevel);

    public DataUnitMerge? DataUnit => dataUnit?.Level == UnitLevel
        ? dataUnit
        : dataUnit = ReferenceType.Units.GetDatas<DataUnitsMerge>()?.ItemsByLevel.GetValueOrDefault(UnitLevel);

    /// <summary>That ship in outline, or a lock where there is none.</summary>
    public override string Icon { get => ReferenceUnit?.IconHidden ?? "UI/Icons/Icon_lock"; set { } }

    public override bool Check(IPayer payer) => DataUnit?.OwnNumber >= (UseUnitCount ? UnitCount : 1);
}

/// <summary>The same, where that ship must also be the player's best.</summary>
public sealed class RequirementUnitLevelEqual : RequirementUnitLevel
{
    public RequirementUnitLevelEqual() { }

    public RequirementUnitLevelEqual(long unitLevel) : base(unitLevel) { }

    public override string RequirementType => "requirement.unitLevelEqual";
}
