using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>One policeman on duty, from his call to his return.</summary>
public sealed class CopSpawnScenarioItem
{
    public CopSpawnScenarioState State { get; set; }

    /// <summary>Where he returns to.</summary>
    public CopSpawnScenarioState InitState { get; set; }

    /// <summary>Whoever builds him puts him here.</summary>
    public UnitComponent? CopUnit { get => field.Alive(); set; }

    public VehicleRovanta? SpawnCar { get => field.Alive(); set; }

    /// <summary>Where he appears.</summary>
    public Vector3 Pos { get; set; }

    public bool IsOnScreen { get; set; }

    /// <summary>Where his car was when it last got on, and how many seconds ago.</summary>
    public Vector3 LastPlace { get; set; }

    /// <inheritdoc cref="LastPlace"/>
    public float StandsFor { get; set; }

    /// <summary>He belongs to a police station.</summary>
    public bool IsSpawnPoint { get; set; }
}

public enum CopSpawnScenarioState
{
    /// <summary>Just appeared on foot.</summary>
    Spawn = 0,

    /// <summary>A police station that waits until somebody sees it.</summary>
    SpawnPoint = 1,
    InToCar = 2,
    DriveToUnit = 3,
    OutFromCar = 4,
    AtackUnit = 5,

    /// <summary>Strolls about unarmed: nobody is wanted.</summary>
    Walk = 6,

    /// <summary>Just appeared in a car.</summary>
    SpawnWithCar = 7,
    PoolWithCar = 8,
    Pool = 9,
}
