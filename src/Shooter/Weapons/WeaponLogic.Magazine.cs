namespace Fairground.Shooter;

// Rounds in the magazine, and those that wait to be loaded.
public abstract partial class WeaponLogic
{
    /// <summary>What holds less than that is no reserve at all: such a weapon can always be loaded.</summary>
    const float SmallestReserve = 0.1f;

    bool cooldown;

    /// <summary>It is being loaded. Who ends that early leaves it as it is.</summary>
    public bool Cooldown
    {
        get => cooldown;
        set
        {
            cooldown = value;
            if (!value)
                BehaviourBase.Coroutines?.StopStaticCoroutine(this);
        }
    }

    /// <summary>How often it can be used, with all that waits to be loaded.</summary>
    protected int Left => (int)(Cage.Current + Reserve.Current);

    Clamper Cage => Settings[SettingName.Cage];

    Clamper Reserve => Settings[SettingName.Ammunition];

    /// <summary>A round is gone.</summary>
    public void ChangeCage()
    {
        Cage.Current--;
        if (Cage.Current <= 0)
            Reload();
        Event(Message.UpdateAmmo, Settings);
    }

    public void Reload()
    {
        // Whoever has nothing left to load keeps what is loaded.
        if (Cage.Current > 0 && Reserve.Max > SmallestReserve && Reserve.Current < 1)
            return;
        cooldown = true;
        Event(Message.AnimationRequest, AnimationType.Reload, true);
        var seconds = Settings.ValueOf(SettingName.Cooldown);
        // Below zero it stays as it is until somebody refreshes it.
        if (seconds >= 0)
            BehaviourBase.Coroutines?.StartStaticCoroutine(this, Load(seconds));
        Event(Message.SoundRequest, EffectTarget.Reloading);
    }

    IEnumerator<Wait> Load(float seconds)
    {
        var needed = MathF.Truncate(Cage.Max - Cage.Current);
        if (Reserve.Max > SmallestReserve)
        {
            yield return Wait.Until(() => Reserve.Current >= 1 || Weapon.IsDestroyed);
            needed = MathF.Truncate(MathF.Min(Reserve.Current, needed));
        }
        yield return Wait.Seconds(seconds);
        cooldown = false;
        Reserve.Plus(-needed);
        Cage.Plus(needed);
        Event(Message.UpdateAmmo, Settings);
    }
}
