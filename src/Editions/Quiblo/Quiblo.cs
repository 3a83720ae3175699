namespace Fairground.Quiblo;

/// <summary>A ball slides through a maze and paints every tile that it passes.</summary>
public sealed class Quiblo : Edition
{
    public override string Name => "Quiblo";

    public override string FirstScene => "Scenes/Title";

    public override IEnumerable<ReferenceCollection> Tables => [LevelTable.Table, SkinTable.Skins, .. Records.Tables];
}
