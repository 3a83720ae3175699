namespace Fairground.Quiblo;

/// <summary>A ball slides through a maze and paints every tile that it passes.</summary>
public sealed class Quiblo : Edition
{
    public override string Name => "Quiblo";

    public override string Title => Theme.Name;

    public override Picture? Emblem => Resources.Load<Picture>("units.ball.icon");

    public override string FirstScene => "Scenes/Quiblo";

    public override IEnumerable<ReferenceCollection> Tables => [LevelTable.Table, SkinTable.Skins, .. Records.Tables];

    public override void Begin()
    {
        UiLook.Current = Theme.Interface;
        base.Begin();
    }
}
