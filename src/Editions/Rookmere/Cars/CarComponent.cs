using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>A car that can be driven, wrecked and robbed.</summary>
public sealed class CarComponent : MultipleComponentBase<CarComponent>, ICarRecord
{
    public static readonly Signal<CarComponent> OnLivesChange = new();

    /// <summary>With whoever did it, if anybody.</summary>
    public static readonly Signal<CarComponent, UnitComponent?> OnDestroyed = new();

    public static readonly Signal<CarComponent, UnitComponent?, float> OnDamage = new();

    public static readonly Signal<CarComponent, UnitComponent> OnEnter = new();

    public static readonly Signal<CarComponent, UnitComponent> OnLeave = new();

    /// <summary>Nobody raises it yet.</summary>
    public static readonly Signal<CarComponent, Collider> OnCarTriggerEnter = new();

    VehicleRovanta? vehicle;

    public float MaxLives { get; set; } = 250;

    /// <summary>A money van.</summary>
    public bool IsCIT { get; set; }

    /// <summary>Where one gets in.</summary>
    public BoxCollider? EnterCollider { get; set; }

    public SceneObject? SteamEffect { get; set; }

    public SceneObject? SmokeEffect { get; set; }

    public SceneObject? FireEffect { get; set; }

    [NotAuthored]
    public float Lives
    {
        get;
        set
        {
            field = value;
            OnLivesChange.Raise(this);
        }
    }

    [NotAuthored]
    public UnitComponent? Driver { get; set; }

    /// <summary>Nobody rides along yet.</summary>
    public List<UnitComponent> Passangers { get; } = [];

    /// <summary>Follows its way by itself; else it stands still without a driver.</summary>
    public bool IsAi { get; set; } = true;

    [NotAuthored]
    public bool FreeWay { get; set; } = true;

    /// <summary>Where its driver steers.</summary>
    [NotAuthored]
    public Vector3 Movement { get; set; }

    [NotAuthored]
    public Vector3 Aim { get; set; }

    [NotAuthored]
    public float LastDamageTime { get; set; }

    /// <summary>A car that burns out is his work.</summary>
    [NotAuthored]
    public UnitComponent? LastDamager { get; set; }

    /// <summary>The car is one of the road's own.</summary>
    [NotAuthored]
    public NPCCarWayComponent? NpcWay { get; set; }

    public VehicleRovanta? VehicleRovanta => vehicle ??= Get<VehicleRovanta>();

    protected override void OnEnable()
    {
        Lives = MaxLives;
        base.OnEnable();
    }

    /// <summary>As good as new.</summary>
    public void Repair()
    {
        Lives = MaxLives;
        LastDamager = null;
        SteamEffect?.Active = false;
        SmokeEffect?.Active = false;
        FireEffect?.Active = false;
    }

    IUnitController? ICarRecord.Driver => Driver.Alive()?.PController;

    bool ICarRecord.IsDriverMine => Driver.Alive() is { IsAi: false };

    // The mouse aims at people. It is no throttle, least of all one that works to the north only.
    Vector3 ICarRecord.Aim => Vector3.Zero;
}
