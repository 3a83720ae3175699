namespace Fairground.Shooter;

/// <summary>
/// The same for ships: a level has one of the two. Between the matches the player can look at each of them.
/// No game uses it yet.
/// </summary>
public sealed class ShipsLoader : UnitsLoader
{
    const float Mass = 75, Radius = 1.9f;

    protected override Settings Numbers => new()
    {
        [SettingName.Speed] = new(10, 10, 10),
        [SettingName.Accelerate] = new(3000, 3000, 3000),
        [SettingName.RotationSpeed] = new(1, 1, 1),
        [SettingName.HP] = new(100),
    };

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.NextUnit)
            Next(1);
    }

    public override void SetStartPoint()
    {
        if (UnitPointBattle is null)
            Log.Error("Start Points is null!", this);
        base.SetStartPoint();
    }

    /// <summary>After the last comes the first.</summary>
    public void Next(int direction)
    {
        if (Container.Count == 0)
            return;
        var index = (CurrentIndex + direction + Container.Count) % Container.Count;
        PrepareUnitModelToBase(index, InstantiateUnit(index, UnitPointBase, isMine: true));
    }

    /// <summary>Nobody asks for single ships.</summary>
    public override SceneObject? Create(int unitId, bool isMine, bool ai) => null;

    public override void PrepareModelToSpawn(SceneObject model)
    {
        base.PrepareModelToSpawn(model);
        SetAI(model);
    }

    public override void InitController(SceneObject unit, bool isMine) => unit.GetOrAdd<ShipController>().IsMine = isMine;

    /// <summary>It sails on where the battle has a scene of its own.</summary>
    public override void SetMine(SceneObject unit)
    {
        base.SetMine(unit);
        unit.SurviveSceneChanges();
        Rig?.SurviveSceneChanges();
    }

    /// <summary>Skins are for people.</summary>
    protected override void Dress(SceneObject unit, bool isMine) { }

    protected override void AddBody(SceneObject unit)
    {
        unit.Add(new Body { Mass = Mass, Locked = BodyAxes.Turn, IsSmooth = true });
        unit.Add(new SphereCollider { Radius = Radius, Center = new(0, Radius / 2, 0), Surface = BodyMaterial });
        AddHead(unit);
    }

    /// <summary>They fight with what is built into them.</summary>
    protected override void Arm(SceneObject unit) { }
}
