namespace Fairground.Fusemark;

/// <summary>Ships of a level merge into the next, and earn gold on the track, also while the game is closed.</summary>
public sealed class Fusemark : Edition
{
    public override string Name => "Fusemark";

    public override Picture? Emblem => Resources.Load<Picture>("UI/Icons/Units/unit_7");

    public override string FirstScene => "Scenes/Fusemark";

    /// <summary>It earns by the clock, nothing can happen to the player, and people watch it beside other work.</summary>
    public override bool RunInBackground => true;

    public override IEnumerable<ReferenceCollection> Tables =>
    [
        ShipTable.Table,
        new ReferenceSlots { [Records.AnySlot] = new() },
        BoxTable.Table,
        BonusTable.Table,
        BoostTable.Table,
        GiftTable.Table,
        RankTable.Table,
        RouletteTable.Table,
        QuestTable.Table,
        FeatureTable.Table,
        TutorialTable.Table,
        .. TopTable.Tables,
        .. ShopTable.Tables,
        .. Records.Tables,
    ];

    public override void Begin()
    {
        UiLook.Current = Theme.Look;
        ReferenceQuests.Kinds.Add(ReferenceQuestMerge.Kind, () => new ReferenceQuestMerge());
        ServerProgressComparerBase.Register(ProjectName.Harbolt, () => new ServerProgressComparerHarbolt());
        base.Begin();
    }
}
