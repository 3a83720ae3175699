namespace Fairground.Noxhall;

/// <summary>Three friends are locked in on a farm at night, and a butcher is in there with them.</summary>
public sealed class Noxhall : Edition
{
    public override string Name => "Noxhall";

    public override string FirstScene => "Scenes/Noxhall";

    public override IReadOnlyList<Type> Layers => [typeof(World.Layers)];

    public override bool IsWide => true;

    /// <summary>Languages are chosen right in the settings.</summary>
    public override IReadOnlyList<string> LeftOut => ["UI/Parts/Common/Language"];

    public override IEnumerable<ReferenceCollection> Tables =>
    [
        Roster.Table, SceneTable.Table, new ReferenceWeaponsBase(), PriorityTable.Table, RankTable.Table, AbilityTable.Table,
        TaskTable.Table, BoxTable.Table, SocialTable.Table,
        new ReferenceRewardCards { Type = ReferenceType.Cards }, .. ShopTable.Tables, .. PayTable.Tables, .. Records.Tables,
    ];

    public override void Begin()
    {
        UiLook.Current = Theme.Look;
        base.Begin();
        AnimatorSystemBase.Register(AnimatorLogicType.Noxhall, () => new AnimatorAnimsetNoxhall());
        Physics.LetMeet([.. World.Layers.Meetings, .. FarmLayers.Meetings]);
    }
}
