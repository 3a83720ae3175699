namespace Fairground.Grovil;

/// <summary>Nine beds pay in gold, also while nobody looks, and each harvest makes them richer for good.</summary>
public sealed class Grovil : Edition
{
    public override string Name => "Grovil";

    public override Picture? Emblem => Resources.Load<Picture>($"{YardPictures.Elements}/Cart_Full");

    public override string FirstScene => "Scenes/Grovil";

    /// <summary>It earns by the clock, nothing can happen to the player, and people watch it beside other work.</summary>
    public override bool RunInBackground => true;

    /// <summary>The garden has a calendar of its own.</summary>
    public override IReadOnlyList<string> LeftOut => ["UI/Parts/Common/DailyBonus"];

    public override IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceGrovil(),
        BedTable.Table,
        PlantTable.Table,
        SiloTable.Table,
        BonusTable.Table,
        BoxTable.Table,
        WeatherTable.Table,
        RankTable.Table,
        QuestTable.Table,
        GiftTable.Table,
        TutorialTable.Table,
        .. ShopTable.Tables,
        .. Records.Tables,
    ];

    public override void Begin()
    {
        UiLook.Current = Theme.Look;
        base.Begin();
    }
}
