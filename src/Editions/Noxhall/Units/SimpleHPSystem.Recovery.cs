namespace Fairground.Noxhall;

// What comes after a knock-down: getting up again, a cage, or the end.
public sealed partial class SimpleHPSystem
{
    const float HPAfterRising = 0.5f;

    /// <summary>The part of a life that a cage takes from whoever was in one before.</summary>
    const float LaterCage = 0.33f;

    Routine? recovery;

    public void Respawn(bool auto)
    {
        recovery?.Stop();
        recovery = null;
        LifeLeak = Imprisoned = IsDead = false;
        HP.Current = HP.Max * HPAfterRising;
        OnRespawnCallback?.Invoke(auto);
        SendHP();
    }

    /// <summary>Pays for a cage. Who has all his life left pays only for the way there.</summary>
    /// <param name="delta">The part of a life that the way there took, and that of a later cage.</param>
    public void ChangeLife(float delta)
    {
        var life = Life;
        life.Current -= life.GetPercent(delta - LaterCage + PriceOfCage);
    }

    /// <summary>The part of a life that the next cage takes from him; the way there comes on top of it.</summary>
    public float PriceOfCage
    {
        get
        {
            if (Life.Peaked)
                return 0;
            ReferenceAbility? vitality = null;
            return Unit?.AbilityIsAvailable(AbilityTable.Vitality, out vitality) == true && vitality is not null
                ? vitality.Settings.ValueOf(SettingName.Life)
                : LaterCage;
        }
    }

    IEnumerator<Wait> Recover(IDamageActor performer)
    {
        var (reduction, life) = (Settings?.GetSetting(SettingName.Reduction) ?? Clamper.Zero, Life);
        reduction.Reset();
        while (!reduction.Peaked)
        {
            if (CanAutoRespawn)
                reduction.Current += Time.Delta * (1 + ValueOf(SettingName.Fortitude) / 60);
            if (LifeLeak)
            {
                life.Current -= Time.Delta / (1 + ValueOf(SettingName.Vitality) / 100);
                OnChangeLifeCallback?.Invoke(life);
                if (life.Current < 0)
                {
                    DeathComplete(performer);
                    yield break;
                }
            }
            yield return Wait.Frame;
        }
        recovery = null;
        Respawn(auto: true);
    }

    void DeathComplete(IDamageActor performer)
    {
        IsDeadComplete = true;
        OnDeathCompleteCallback?.Invoke();
        if (performer.IsMine)
            StatDeathComplete?.Increment(1);
        OnComplete?.Invoke(this);
    }

    float ValueOf(SettingName name) => Unit?.GetSettingValue(name) ?? 0;
}
