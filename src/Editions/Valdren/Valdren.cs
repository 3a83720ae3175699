namespace Fairground.Valdren;

/// <summary>A small hero crosses islands at dawn, throws his weapon, and builds a tower with the stars he brings home.</summary>
public sealed class Valdren : Edition
{
    public override string Name => "Valdren";

    public override Picture? Emblem => Resources.Load<Picture>("UI/Icons/Heroes/squire");

    public override string FirstScene => "Scenes/Valdren";

    public override IEnumerable<ReferenceCollection> Tables => [
        HeroTable.Table, HeroProducts.Table, WeaponTable.Table, StageTable.Table, TowerTable.Table, WheelTable.Table, GiftTable.Table,
        .. Records.Tables,
    ];

    public override void Begin()
    {
        UiLook.Current = Theme.Look;
        base.Begin();
    }
}
