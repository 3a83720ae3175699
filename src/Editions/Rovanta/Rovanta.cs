namespace Fairground.Rovanta;

/// <summary>A car follows a winding road through traffic, picks up passengers and fills a garage.</summary>
public sealed class Rovanta : Edition
{
    public override string Name => "Rovanta";

    public override Picture? Emblem => Resources.Load<Picture>(GarageTable.Table.Records[0].Icon);

    public override string FirstScene => "Scenes/Rovanta";

    public override bool IsWide => true;

    public override IEnumerable<ReferenceCollection> Tables => [LevelTable.Table, GarageTable.Table, .. Records.Tables];

    public override void Begin()
    {
        UiLook.Current = Theme.Look;
        base.Begin();
    }
}
