namespace Fairground.Tarnvey;

/// <summary>Two sides of three marksmen in a canyon town, and a striped curtain between them that falls when play starts.</summary>
public sealed class Tarnvey : Edition
{
    public override string Name => "Tarnvey";

    public override Picture? Emblem => Signs.Hat;

    public override string FirstScene => "Scenes/Tarnvey";

    public override IReadOnlyList<Type> Layers => [typeof(Shots), typeof(World.Layers)];

    public override bool IsWide => true;

    public override IEnumerable<ReferenceCollection> Tables => [SceneTable.Table, WeaponTable.Table, RankTable.Table, .. Records.Tables];

    public override void Begin()
    {
        UiLook.Current = Theme.Look;
        base.Begin();
        Physics.LetMeet(World.Layers.Meetings);
        Physics.LetMeet(UnitLayers.Meetings);
        MarksmanKeys.Map(Input.KeyMap.Buttons);
    }
}
