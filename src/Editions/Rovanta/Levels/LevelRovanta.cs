using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>One road from its first stop to its gate: its traffic, who waits there, and what the run has earned so far.</summary>
public sealed class LevelRovanta : BehaviourBase, IVehicleLevel
{
    /// <summary>The part of a level's reward that a near miss is worth.</summary>
    const double NearMissPart = 0.1;

    SpawnRovanta[] spawns = [];
    ReferenceRewardUniversal? reward, rewardBonus, rewardNearMissOnce;
    double additionalBonus;

    /// <summary>The player drives its way. When none is set, the first one of team 0.</summary>
    public SpawnRovanta? PlayerSpawn { get; set; }

    [NotAuthored]
    public SceneObject? Passenger { get; private set; }

    [NotAuthored]
    public int NearMissCount { get; set; }

    /// <summary>The player has what the run has brought.</summary>
    [NotAuthored]
    public bool IsPaid { get; set; }

    /// <summary>What all bonuses of the run are worth together. It is worked out once, for all who show and pay it.</summary>
    public ReferenceRewardUniversal RewardBonus => rewardBonus ??= Part(additionalBonus);

    public ReferenceRewardUniversal RewardNearMissOnce => rewardNearMissOnce ??= Part((reward?.Amount ?? 0) * NearMissPart);

    protected override void OnStart()
    {
        Init();
        StartSpawn();
    }

    public void Init()
    {
        spawns = [.. Object.GetAllBelow<SpawnRovanta>()];
        PlayerSpawn ??= Array.Find(spawns, spawn => spawn.Team == 0);
    }

    public void StartSpawn()
    {
        foreach (var spawn in spawns.Where(spawn => spawn.Team == 1))
            spawn.Spawn();
    }

    public void ResetSpawns()
    {
        foreach (var spawn in spawns.Where(spawn => spawn.Team > 0))
            spawn.ResetSpawn();
    }

    public void DeleteCrashes()
    {
        foreach (var spawn in spawns.Where(spawn => spawn.Team == 1))
            spawn.DeleteCrashes();
    }

    /// <param name="reward">What the run pays at its end: all bonuses are paid in the same.</param>
    public void StartGame(ReferenceRewardUniversal reward) => (this.reward, IsPaid) = (reward, false);

    /// <summary>Nothing ends with a run: the traffic goes on behind the result.</summary>
    public void EndGame() { }

    public void ResetBonus() => additionalBonus = 0;

    public void AddBonus(double bonus) => additionalBonus += bonus;

    public void AddNearMissBonus() => AddBonus(RewardNearMissOnce.Amount);

    public void CreateBuildings(SceneObject start, SceneObject end)
    {
        Put(start, "Blocks/block.start/building");
        Put(end, "Blocks/block.final/building");
    }

    public void CreatePassenger(SceneObject passenger)
    {
        Passenger.Alive()?.Destroy();
        Passenger = passenger;
        var stop = Object.Child("Blocks") is { ChildCount: > 0 } blocks ? blocks.ChildAt(0).Child("passenger") : null;
        passenger.SetParent(stop ?? Object, keepWorldPlace: false);
        passenger.Transform.LocalPosition = Vector3.Zero;
        passenger.Transform.LocalRotation = Quaternion.Identity;
    }

    void Put(SceneObject building, string anchor)
    {
        building.SetParent(Object.Child(anchor) ?? Object, keepWorldPlace: Object.Child(anchor) is null);
        if (Object.Child(anchor) is not null)
            building.Put(Vector3.Zero);
    }

    ReferenceRewardUniversal Part(double amount)
    {
        var part = (ReferenceRewardUniversal)(reward ?? new()).Clone();
        part.Amount = Math.Round(amount);
        return part;
    }
}
