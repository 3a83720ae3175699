namespace Fairground.Shooter;

// What it hears, and what comes of it.
public sealed partial class WeaponBehavior
{
    /// <summary>Whether the player's sight may switch <see cref="AutoShot"/> on.</summary>
    public bool AutoShotEnabled { get; set; } = true;

    /// <summary>Seconds that an enemy has to stay in the cross.</summary>
    public Clamper AutoShotTime { get; set; } = new(1);

    /// <summary>Fires by itself at whoever stays in the cross.</summary>
    [NotAuthored]
    public bool AutoShot { get; set; }

    bool IsMine => Weapon?.IsMine == true;

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            // One that was put away still listens, and takes no notice.
            case Message.Button when IsRunning: Press(parameters.Get<ButtonKey>(), parameters.Get<ButtonMode>()); break;
            case Message.Targetting: Weapon?.SetTarget(parameters.Get<Transform>()); break;
            case Message.UpdateAmmo or Message.ImpactApplied: ShowMagazine(); break;
            case Message.Zoom when AutoShotEnabled: AutoShot = parameters.Get<bool>(); break;
            case Message.AnimationRequest: Subscribers.Tell(message, parameters); break;
            case Message.SoundRequest: soundSettings?.Play(parameters.Get<EffectTarget>(), Transform.Position); break;
        }
    }

    /// <summary>False when it can't fire just now.</summary>
    public bool Use()
    {
        if (Weapon is not { CanUse: true, HasPlace: true } ready)
            return false;
        ready.Use();
        return true;
    }

    /// <summary>Shows a shot that somebody has fired elsewhere.</summary>
    public void UseByNet() => Weapon?.Use();

    public void Prepare()
    {
        if (Weapon is not { CanUse: true } ready)
            return;
        ready.Prepare();
        Subscribers.Tell(Message.WeaponPrepared, []);
    }

    protected override void OnStep()
    {
        if (AutoShot && Weapon is { CanUse: true } ready)
            AimByItself(ready);
    }

    // It stays in the hand of whoever has fallen.
    bool IsHeldByDead => GetAbove<IHitPointsSystem>() is { HitPoints.Minimum: true };

    void Press(ButtonKey key, ButtonMode mode)
    {
        if (IsHeldByDead)
            return;
        if (key == KeyShoot && mode != Mode)
            Prepare();
        else if (key == KeyShoot && Use())
            ShowShot(Weapon!);
        if (key == ButtonKey.Reload && mode == ButtonMode.Down)
            Weapon?.Reload();
    }

    void ShowShot(WeaponLogic used)
    {
        const float kick = 250, weakest = 0.75f, strongest = 3;
        soundSettings?.Play(EffectTarget.Shot, used.Point.Position);
        Subscribers.Tell(Message.EffectRequest, [EffectTarget.Shot, used.Point]);
        Subscribers.Tell(Message.WeaponUsed, []);
        if (IsMine)
            StaticType.MainCamera.Reaction(Message.Recoil, Math.Clamp(kick / used.Settings.ValueOf(SettingName.RPM), weakest, strongest));
        ShowMagazine();
    }

    void ShowMagazine()
    {
        if (IsRunning && IsMine && SettingsContainer is { } numbers)
        {
            StaticType.UI.Reaction(Message.ParameterChanged, SettingName.Cage,
                numbers.GetSetting(SettingName.Cage).Current, numbers.GetSetting(SettingName.Ammunition).Current);
        }
    }

    void AimByItself(WeaponLogic ready)
    {
        if (FindEnemy(ready) is not { } enemy)
        {
            AutoShotTime.Refresh();
        }
        else if ((AutoShotTime.Current -= Time.Delta) <= 0)
        {
            Log.Told($"{Name} SHOOT TO:{enemy.Name}", this);
            Press(KeyShoot, Mode);
            return;
        }
        if (IsMine)
            StaticType.UI.Reaction(Message.AutoShotTimer, AutoShotTime);
    }

    /// <summary>Somebody of another side in the cross.</summary>
    SceneObject? FindEnemy(WeaponLogic ready)
    {
        if (Sight.Point is not { } aim)
            return null;
        var muzzle = ready.Origin;
        return Shots.Trace(Object, muzzle, aim - muzzle, out var hit, ready.Settings.ValueOf(SettingName.Scope), Mask)
            && Shots.ReceiverOf(hit.Collider)?.TeamController is { } side && side.Team != Team
                ? hit.Object
                : null;
    }
}
