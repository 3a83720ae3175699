namespace Fairground.Rookmere;

/// <summary>Ten people are set down in a toy city with a knife each, and the last one standing has won.</summary>
public class Rookmere : Edition
{
    public override string Name => "Rookmere";

    public override string FirstScene => "Scenes/Rookmere";

    public override IReadOnlyList<Type> Layers => [typeof(World.Layers)];

    public override bool IsWide => true;

    public override IEnumerable<ReferenceCollection> Tables =>
    [
        SkinTable.Table, RankTable.Table, QuestTable.Table, RankTable.Places, RankTable.Match, DailyTable.Table,
        .. TopTable.Tables,
        EffectTable.Table,
        EventTable.Table, SeasonTable.Features, SeasonTable.Tests, SeasonTable.Table, SeasonTable.Products,
        .. Records.Tables,
    ];

    public override void Begin()
    {
        UiLook.Current = Theme.Look;
        Theme.Title = Name;
        ServerProgressComparerBase.Register(ProjectName.Rookmere, () => new ServerProgressComparerRookmere());
        base.Begin();
        Physics.LetMeet(World.Layers.Meetings);
    }
}

/// <summary>The same city under its second name.</summary>
public sealed class Pellix : Rookmere
{
    public override string Name => "Pellix";

    public override string SavedAs => "Rookmere";
}
