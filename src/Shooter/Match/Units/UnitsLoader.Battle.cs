namespace Fairground.Shooter;

// What a model needs to become a unit that fights.
public partial class UnitsLoader
{
    const float Mass = 75, Height = 1.9f, Radius = 0.3f, HeadRadius = 0.25f;

    /// <summary>How the unit moves in a battle; null for as its model does.</summary>
    public AnimatorStates? BattleController { get; set; }

    /// <summary>How its body slides and bounces.</summary>
    public Surface BodyMaterial { get; set; } = Surface.Plain;

    /// <summary>Every unit begins with it.</summary>
    public string DefaultWeapon { get; set; } = "Weapon_HeavyPistol_Name";

    static IWeaponsLoader? Weapons => StaticType.WeaponsLoader.Instance<IWeaponsLoader>();

    public virtual SceneObject? Create(int unitId, bool isMine, bool ai)
    {
        // A bot that this machine plays is none of the player's: it would wear and change what he has chosen.
        if (InstantiateUnit(unitId, null, isMine && !ai) is not { } unit)
            return null;
        PrepareUnitModelToControl(unit);
        InitController(unit, isMine && !ai);
        if (isMine)
            SetControlType(unit, ai ? UnitControlType.AI : UnitControlType.Local);
        return unit;
    }

    public override void PrepareModelToSpawn(SceneObject model) => PrepareUnitModelToControl(model);

    /// <summary>Gives it all but somebody who steers it.</summary>
    [MustCallBase]
    public virtual void PrepareUnitModelToControl(SceneObject unit)
    {
        Obey(unit, BattleController);
        var handler = unit.Add<AnimatorHandler>();
        // Who comes from the stand has looked for a handler long ago.
        if (unit.Get<CapsuleController>() is { } knees)
            handler.Subscribers.Add(knees, handler);
        unit.Add(new AnimatorSystemBase { LogicType = AnimatorLogicType.SoldierPack });
        AddBody(unit);
        unit.Add(new SettingsContainer { Settings = Numbers });
        InitController(unit, isMine: false);
        unit.GetOrAdd<HitPointsSystem>().Init();
        unit.GetOrAdd<SimpleNetPlayer>().TeamID = 0;
        unit.GetOrAdd<Inventory>().Init();
        Arm(unit);
    }

    public virtual void InitController(SceneObject unit, bool isMine) => unit.GetOrAdd<SimpleController>().IsMine = isMine;

    public void SetControlType(SceneObject unit, UnitControlType type)
    {
        if (type == UnitControlType.AI)
            SetAI(unit);
        else if (type == UnitControlType.Local)
            SetMine(unit);
    }

    /// <summary>Gives the player its eyes. At the end of the frame everybody hears that he is there.</summary>
    [MustCallBase]
    public virtual void SetMine(SceneObject unit)
    {
        Rig = CameraTemplate?.Copy();
        Run(Announce(unit));
        unit.SetLayer(Layers.Player);
        unit.Get<Inventory>()?.Hear(StaticType.Input);
        unit.GetOrAdd<BuffInteractor>().Type = BuffInteractorType.Unit;
    }

    /// <summary>Somebody on another machine steers it.</summary>
    public void SetRemote(SceneObject unit) { }

    [MustCallBase]
    public virtual void SetAI(SceneObject unit)
    {
        unit.SetLayer(UnitLayers.UnitEnemy);
        var brain = MakeBrain();
        unit.Add(brain);
        unit.Get<UnitControllerBase>()?.AI = brain;
        unit.GetOrAdd<AISettings>().SetRandomWay();
    }

    /// <summary>A game says here what its bots have in mind.</summary>
    protected virtual AI MakeBrain() => new();

    /// <summary>What all units can do.</summary>
    protected virtual Settings Numbers => new() { [SettingName.Speed] = new(1, 4.2f, 6), [SettingName.HP] = new(100) };

    protected virtual void AddBody(SceneObject unit)
    {
        unit.Add(new CharacterMover { Radius = Radius, Height = Height, Center = new(0, Height / 2, 0) });
        unit.Get<Body>()?.Mass = Mass;
        unit.Get<CapsuleCollider>()?.Surface = BodyMaterial;
        AddHead(unit);
    }

    protected static void AddHead(SceneObject unit)
    {
        if (unit.Descendant("Head") is not { } head)
            return;
        var skull = head.GetOrAdd<SphereCollider>();
        (skull.Radius, skull.IsTrigger) = (HeadRadius, true);
    }

    /// <summary>As if it had picked the weapon up.</summary>
    protected virtual void Arm(SceneObject unit)
    {
        var switcher = new WeaponSwitcher();
        unit.Add(switcher);
        if (Weapons?.GetWeaponByName(DefaultWeapon) is not { } template || unit.Get<IUnitController>() is not { } controller)
            return;
        var (point, weapon) = (switcher.WeaponPoint, template.Copy());
        (weapon.Transform.Position, weapon.Transform.Rotation) = (point.Position, point.Rotation);
        Weapons.PrepareModelToSpawn(weapon);
        weapon.Get<IPickUpItem>()?.Interact(controller);
    }

    IEnumerator<Wait> Announce(SceneObject unit)
    {
        yield return Wait.FrameEnd;
        if (unit.IsAlive())
            Event(Message.UnitInstantiated, unit.Transform);
    }
}
