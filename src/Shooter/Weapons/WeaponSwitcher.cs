namespace Fairground.Shooter;

/// <summary>The weapons that a unit carries. The one in its hand obeys whoever steers the unit, the others wait.</summary>
public sealed class WeaponSwitcher : BehaviourBase, IWeaponSwitcher, ISubscriber
{
    readonly List<SceneObject> weapons = [];
    SceneObject? current;

    /// <summary>Keeps the unit's hands on its weapon.</summary>
    public IIKController? IKController { get => field ??= GetBelow<IIKController>(); set; }

    public IReadOnlyList<SceneObject> Weapons => weapons;

    public IWeaponBehaviour? CurrentWeapon => Current?.Get<IWeaponBehaviour>();

    [NotAuthored]
    public IUnitController? UnitController { get => field ??= Get<IUnitController>(); set; }

    /// <summary>Carries no more than fits in, if the unit has one.</summary>
    public IInventory? Inventory => field ??= Get<IInventory>();

    public Transform WeaponPoint => field ??= (Object.Descendant("WeaponContainer") ?? Object).Transform;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public bool IsMine
    {
        get
        {
            if (UnitController is { } unit)
                return unit.IsMine;
            Log.Error($"Unit Controller is NULL! {Name}", this);
            return false;
        }
    }

    /// <summary>Whoever lies there has nothing in his hands.</summary>
    bool CanChoose => UnitController is { IsMine: true } && Get<IHitPointsSystem>() is not { HitPoints.Minimum: true };

    SceneObject? Current => current.Alive();

    /// <summary>Those who show what the unit does with its weapon.</summary>
    IEnumerable<ISubscriber> Body => new ISubscriber?[] { Get<IAnimatorHandler>(), IKController }.OfType<ISubscriber>();

    /// <summary>Weapons of the player's unit hear his buttons, those of a bot its brain.</summary>
    ISender? Sender => IsMine ? InputController : (UnitController as UnitControllerBase)?.AI;

    public bool GetWeapon(SceneObject weapon, bool dropCurrent)
    {
        if (weapon == Current)
            return true;
        var carried = weapons.Count;
        var item = weapon.Get<IInventoryItem>();
        if (!weapons.Contains(weapon) && item is not null && Inventory?.TrySetItem(item, dropCurrent) == false)
            return false;
        // A full inventory has made room already.
        if (dropCurrent && weapons.Count == carried)
            Drop(Current);
        else
            PutAway(Current);
        Hold(weapon);
        if (!weapons.Contains(weapon))
            weapons.Add(weapon);
        item?.AddSubscriber(this);
        SetCurrent(weapon);
        return true;
    }

    /// <summary>Takes the weapon of that place in the order in which they came.</summary>
    public void SetCurrent(int next)
    {
        Forget();
        if (next < 0 || next >= weapons.Count || weapons[next] == Current)
            return;
        PutAway(Current);
        SetCurrent(weapons[next]);
    }

    /// <summary>Up is the one before, down the next. After the last comes the first.</summary>
    public void ChangeWeapon(float wheel)
    {
        const float stillness = 0.05f;
        if (MathF.Abs(wheel) <= stillness)
            return;
        Forget();
        if (weapons.Count == 0)
            return;
        var next = (Current is { } held ? weapons.IndexOf(held) : -1) - MathF.Sign(wheel);
        SetCurrent(next < 0 ? weapons.Count - 1 : next % weapons.Count);
    }

    /// <summary>Takes a weapon of this kind, or the next of them if one is in the hand already.</summary>
    public void ChangeWeapon(ItemShopType kind)
    {
        Forget();
        var held = Current is { } weapon ? weapons.IndexOf(weapon) : -1;
        for (var i = 1; i <= weapons.Count; i++)
        {
            var next = (held + i) % weapons.Count;
            if (weapons[next].Get<IInventoryItem>()?.ItemType != kind)
                continue;
            SetCurrent(next);
            return;
        }
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ItemDropped)
            Forget();
        else if (message == Message.Axis && parameters.Get<Runtime.Axis>() == Runtime.Axis.Mouse_Scroll && CanChoose)
            ChangeWeapon(parameters.Get<float>());
        else if (message == Message.Button && parameters.Get<ButtonMode>() == ButtonMode.Down && CanChoose)
            Press(parameters.Get<ButtonKey>());
    }

    protected override void OnWake() => (UnitController as UnitControllerBase)?.WeaponSwitcher = this;

    protected override void OnStart() => this.Hear(StaticType.Input);

    void Press(ButtonKey key)
    {
        if (key == ButtonKey.WeaponSlot0)
            ChangeWeapon(ItemShopType.ItemPrimary);
        else if (key == ButtonKey.WeaponSlot1)
            ChangeWeapon(ItemShopType.ItemSecondary);
    }

    void Hold(SceneObject weapon)
    {
        weapon.Get<IPickUpItem>()?.PickUp();
        var grip = weapon.Get<SimpleModelWeapon>()?.Point;
        weapon.Transform.SetParent(WeaponPoint, grip?.LocalPosition ?? default, grip?.LocalEulerAngles ?? default);
    }

    void SetCurrent(SceneObject weapon)
    {
        current = weapon;
        weapon.Active = true;
        var initializer = weapon.GetOrAdd<WeaponInitializer>();
        initializer.Inventory = Inventory;
        // What has no record of its own was given one by its makers.
        initializer.Init(weapon.Get<PickUpWeapon>()?.Design ?? initializer.Config, Transform);
        if (weapon.Get<WeaponBehavior>() is { } behaviour)
            Obey(behaviour, initializer.Config);
        if (weapon.Get<SimpleModelWeapon>() is { } model)
            IKController?.SetIKElements(model.IKElements);
    }

    void Obey(WeaponBehavior behaviour, ReferenceWeaponBase? design)
    {
        behaviour.WeaponData = design;
        // It may have been somebody else's before.
        if (Get<INetPlayer>() is { } player)
            (behaviour.PerformerId, behaviour.Team) = (player.PlayerID, player.TeamID);
        foreach (var body in Body)
            behaviour.AddSubscriber(body);
        Sender?.AddSubscriber(behaviour);
        if (!IsMine)
            return;
        StaticType.UI.AddSubscriber(behaviour);
        behaviour.AutoShot = behaviour.AutoShotEnabled && MainCamera is { Effecter.InZoom: true };
        StaticType.UI.Reaction(Message.WeaponChase, behaviour);
    }

    void PutAway(SceneObject? weapon)
    {
        if (weapon is null)
            return;
        weapon.Active = false;
        Release(weapon);
    }

    void Drop(SceneObject? weapon)
    {
        if (weapon is null)
            return;
        if (weapon.Get<IInventoryItem>() is { } item && Inventory is { } inventory)
            inventory.DropItem(item);
        else
            weapon.SetParent(null);
        Forget();
    }

    // The inventory lets things fall on its own account too.
    void Forget()
    {
        foreach (var weapon in weapons.FindAll(weapon => !weapon.IsAlive() || weapon.Parent != WeaponPoint.Object))
        {
            weapons.Remove(weapon);
            Release(weapon);
            weapon.Get<IInventoryItem>()?.RemoveSubscriber(this);
            if (weapon == current)
                current = null;
        }
    }

    /// <summary>It does nothing more that this unit's player or brain wants.</summary>
    void Release(SceneObject weapon)
    {
        if (weapon.Get<WeaponBehavior>() is not { } behaviour)
            return;
        behaviour.AutoShot = false;
        Sender?.RemoveSubscriber(behaviour);
        StaticType.UI.RemoveSubscriber(behaviour);
        foreach (var body in Body)
            behaviour.Subscribers.Remove(body);
    }
}
