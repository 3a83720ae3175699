namespace Fairground.Tarnvey;

/// <summary>Puts into the player's own hands what his unit holds, and lets them do with it what the unit does.</summary>
public sealed class HeldWeapon : ModelSwitcher
{
    WeaponBehavior? weapon;
    Transform? barrel;
    Model? model;

    public HandsAnimator? Hands { get; set; }

    public override bool Check(Message message, params object?[] parameters) =>
        message == Message.WeaponChase && parameters.Get<IWeaponBehaviour>() is not null;

    public override Model? SetModel(params object?[] parameters)
    {
        Release();
        weapon = parameters.Get<IWeaponBehaviour>() as WeaponBehavior;
        if (weapon is null || Hands?.RightPoint is not { } hand)
            return null;
        model = ModelOf(weapon);
        model.SetParent(hand, ModelPointType.FirstPerson);
        Hands.Play(HandsAnimationType.Take);
        foreach (var listener in Listeners)
            weapon.AddSubscriber(listener);
        // One sees the flash at the end of this barrel.
        barrel = weapon.Weapon?.Point;
        if (model.Object.Descendant("Muzzle") is { } muzzle)
            weapon.Weapon?.SetPoint(muzzle.Transform);
        weapon.GetAbove<Marksman>()?.IsSeenThrough = true;
        return model;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.WeaponUsed)
            Hands?.PlayWeaponAnimation("Bolt");
        else
            base.Reaction(message, parameters);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Join(Hands);
        if (GameManager?.Current?.WeaponSwitcher?.CurrentWeapon is { } present)
            Show(present);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Release();
    }

    IEnumerable<ISubscriber> Listeners => new ISubscriber?[] { Hands, GetBelow<IIKController>(), this }.OfType<ISubscriber>();

    // What has no model for the hands is shown as it is.
    static Model ModelOf(WeaponBehavior weapon)
    {
        if (Resources.Load<Model>($"Models/Weapons/Primary/{weapon.WeaponData?.Name}") is { } template)
            return template.Copy();
        var plain = new SceneObject(weapon.Name) { new ModelWeapon() };
        if (weapon.Get<MeshDrawer>()?.Mesh is { } mesh)
            plain.Add(mesh);
        Scenes.Main.Add(plain);
        return plain.Get<Model>()!;
    }

    void Release()
    {
        model.Alive()?.DestroySelf();
        if (weapon.Alive() is not { } former)
            return;
        foreach (var listener in Listeners)
            former.Subscribers.Remove(listener);
        if (barrel.Alive() is { } end)
            former.Weapon?.SetPoint(end);
    }
}
