namespace Fairground.Tarnvey;

/// <summary>Makes marksmen. Each has a seat in the match, and a bot has a marksman's habits.</summary>
public sealed class MarksmenLoader : UnitsLoader
{
    public override void PrepareUnitModelToControl(SceneObject unit)
    {
        // His weapons want to know whose they are.
        unit.Add(new LocalSync());
        base.PrepareUnitModelToControl(unit);
        unit.Add(new HitBox());
        unit.Add(new Presence());
        unit.Add(new Cartridges());
        unit.Add(new Nameplate());
        unit.Add(new NetObjectsDisabler());
    }

    public override void SetMine(SceneObject unit)
    {
        base.SetMine(unit);
        unit.Add(new DistanceCalculator());
    }

    public override void SetAI(SceneObject unit)
    {
        base.SetAI(unit);
        unit.Add(new Glint());
    }

    protected override AI MakeBrain() => new AIMarksman();
}
