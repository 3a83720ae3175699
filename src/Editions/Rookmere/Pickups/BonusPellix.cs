namespace Fairground.Rookmere;

/// <summary>What a pickup does for whoever walks over it.</summary>
public abstract class BonusPellix : BehaviourGangs, IBonus
{
    /// <summary>Seconds, for what lasts.</summary>
    public float Duration { get; set; } = 10;

    /// <summary>The word for what lasts.</summary>
    public string Type { get; set; } = "x2";

    public Picture? Sprite { get; set; }

    /// <summary>Where arrows point that lead to it.</summary>
    public Transform? Root { get; set; }

    /// <summary>The number of a sound; -1 for none.</summary>
    public int GetSound { get; set; } = -1;

    /// <summary>The number of an effect; -1 for none.</summary>
    public int GetEffect { get; set; } = -1;

    /// <summary>Shown on its taker for as long as it lasts.</summary>
    public int PermanentEffect { get; set; } = -1;

    /// <summary>On its day the pickup gives more.</summary>
    public GameEventProcessor? EventProcessor { get; set; }

    /// <summary>So many times as much as usual.</summary>
    protected float K => EventProcessor?.Check() == true ? EventProcessor.Reference?.Settings.ValueOf(SettingName.Count) ?? 1 : 1;

    /// <summary>One that is of no use to him stays where it lies.</summary>
    public void Get(PlayerPellix taker)
    {
        if (taker.Get<UnitComponent>() is not { } unit || !IsOfUse(unit))
            return;
        TakeAway(taker, unit);
        Give(taker, unit);
    }

    protected virtual bool IsOfUse(UnitComponent unit) => true;

    protected abstract void Give(PlayerPellix taker, UnitComponent unit);

    void TakeAway(PlayerPellix taker, UnitComponent unit)
    {
        var place = Transform.Position;
        GameManager?.RemoveBonus(Object);
        if (Get<BonusComponent>() is { } bonus)
        {
            BonusComponent.OnTake.Raise(bonus, unit);
            Pool?.PutIntoPool(Name, bonus);
        }
        else
        {
            Pool?.PutIntoPool(Name, this);
        }
        if (GetEffect != -1)
            Effects?.Play(GetEffect, place, System.Numerics.Quaternion.Identity);
        if (GetSound != -1)
            Sounds?.Play(GetSound, taker.IsMine ? default : place);
    }
}
