using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Something to take grows here, and after a while again. A disc on the ground shows how soon.</summary>
public sealed class BonusSpawnComponent : MultipleComponentBase<BonusSpawnComponent>
{
    /// <summary>One of them, by chance.</summary>
    public IReadOnlyList<BonusType> Bonuses { get; set; } = [BonusType.Heal];

    /// <summary>Seconds between a take and the next one.</summary>
    public float SpawnDelay { get; set; }

    public bool IgnoreBots { get; set; }

    [NotAuthored]
    public BonusComponent? CurrentBonus { get; private set; }

    /// <summary>Seconds still to wait.</summary>
    [NotAuthored]
    public float CurrentTime { get; private set; }

    /// <summary>How far the next one has grown, from 0 to 1.</summary>
    public float Filled => SpawnDelay > 0 ? Math.Clamp(1 - CurrentTime / SpawnDelay, 0, 1) : 1;

    Transform FillImage => field ??= PickupTemplates.Timer.Copy(Object).Transform;

    public void Hold(BonusComponent bonus)
    {
        CurrentBonus = bonus;
        FillImage.Object.Active = false;
    }

    public void StartDelay()
    {
        (CurrentBonus, CurrentTime) = (null, SpawnDelay);
        FillImage.Object.Active = true;
        Show();
    }

    /// <summary>True when it is time for the next one.</summary>
    public bool Wait(float seconds)
    {
        CurrentTime -= seconds;
        Show();
        return CurrentTime <= 0;
    }

    void Show() => FillImage.LocalScale = new Vector3(Filled, 1, Filled);
}
