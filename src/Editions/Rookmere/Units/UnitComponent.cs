using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Somebody who fights: the player, a rival, a policeman, a gangster or a guard. Townspeople are others.</summary>
public sealed class UnitComponent : MultipleComponentBase<UnitComponent>, IContactEnter
{
    TopDownPController? controller;

    public UnitConfig? UnitConfig { get; set; }

    public Transform? ModelNode { get; set; }

    /// <summary>Not the player's own.</summary>
    public bool IsAi { get; set; }

    public bool IsCop { get; set; }

    public CopType CopType { get; set; }

    /// <summary>Whose yard the unit guards.</summary>
    public GangComponent? Gang { get; set; }

    /// <summary>Whose money van the unit guards.</summary>
    public CITWayComponent? CitWay { get; set; }

    public Recruiter? Recruiter { get; set; }

    /// <summary>Dead at 0 and below.</summary>
    [NotAuthored]
    public float Lives { get; set; }

    [NotAuthored]
    public float MaxLives { get; set; }

    /// <summary>Is hit before the lives are.</summary>
    [NotAuthored]
    public float Armor { get; set; }

    [NotAuthored]
    public float MaxArmor { get; set; }

    [NotAuthored]
    public UnitSlotComponent[]? Slots { get; set; }

    /// <summary>All that the unit has, in its slots or not.</summary>
    public List<InventoryItemComponent> ItemsInBag { get; } = [];

    [NotAuthored]
    public bool IsInCar { get; set; }

    /// <summary>Points in this match.</summary>
    [NotAuthored]
    public int Score { get; set; }

    /// <summary>When the unit last got out of a car.</summary>
    [NotAuthored]
    public float LeaveCarTime { get; set; }

    /// <summary>When a car last hurt it.</summary>
    [NotAuthored]
    public double RamTime { get; set; } = double.NegativeInfinity;

    /// <summary>Where its brain last saw it.</summary>
    [NotAuthored]
    public Vector3 LastPosition { get; set; }

    /// <summary>Where it steps out of its car.</summary>
    [NotAuthored]
    public Vector3 OutPos { get; set; }

    [NotAuthored]
    public float TimeInWater { get; set; }

    [NotAuthored]
    public Routine? BehaviorChangeRoutine { get; set; }

    /// <summary>Seconds until the dead body goes.</summary>
    [NotAuthored]
    public float DeadTimer { get; set; }

    [NotAuthored]
    public Transform? RootBones { get; set; }

    [NotAuthored]
    public bool DoFollow { get; set; }

    [NotAuthored]
    public bool DoFollowByWay { get; set; }

    public List<Vector3> FollowWaypoints { get; } = [];

    [NotAuthored]
    public float AttackCooldown { get; set; }

    public ISoundSettings? SoundSettings { get; private set; }

    // What happens to units: whoever wants to hurt, heal or arm one says so here, and the systems do it.

    /// <summary>Lives or armour changed.</summary>
    public static readonly Signal<UnitComponent> OnLivesChange = new();

    /// <summary>With the dead, the killer, who may be the dead himself, and the kind of death.</summary>
    public static readonly Signal<UnitComponent, UnitComponent?, DamageConfig?> OnDeath = new();

    /// <summary>With who is hurt, by whom, how much and by what.</summary>
    public static readonly Signal<UnitComponent, UnitComponent?, float, DamageConfig?> OnDamage = new();

    public static readonly Signal<UnitComponent, float> OnHeal = new();

    /// <summary>With 0 the armour was changed already.</summary>
    public static readonly Signal<UnitComponent, float> OnAddArmor = new();

    public static readonly Signal<UnitComponent, UnitSlotComponent> OnSlotsChange = new();

    /// <summary>Somebody pulls the trigger of whatever he has in his hand.</summary>
    public static readonly Signal<UnitComponent> OnShotTry = new();

    public static readonly Signal<UnitComponent, UnitSlotComponent> OnShotDone = new();

    /// <summary>A unit was just built.</summary>
    public static readonly Signal<UnitComponent> OnInit = new();

    public static readonly Signal<UnitComponent, Contact> OnCollide = new();

    public static readonly Signal<UnitComponent, int> OnScoreChange = new();

    /// <summary>A free car came into reach.</summary>
    public static readonly Signal<UnitComponent, CarComponent> OnCarAvailableAdd = new();

    public static readonly Signal<UnitComponent, UnitSlotComponent, WeaponComponent> OnWeaponEmpty = new();

    public static readonly Signal<UnitComponent, UnitSlotComponent, GrenadeComponent> OnGrenadeEmpty = new();

    /// <summary>With how many cartridges more, or fewer, there are now.</summary>
    public static readonly Signal<UnitComponent, UnitSlotComponent, WeaponComponent, int> OnWeaponAmmo = new();

    public static readonly Signal<UnitComponent, UnitSlotComponent, GrenadeComponent, int> OnGrenadeAmmo = new();

    /// <summary>The player wants the next thing in his bag, or with -1 the one before.</summary>
    public static readonly Signal<UnitComponent, int> OnNextWeapon = new();

    /// <summary>The end of the way that the unit followed.</summary>
    public static readonly Signal<UnitComponent> OnFollowComplete = new();

    [NotAuthored]
    public TopDownPController? PController
    {
        get => controller ??= Get<TopDownPController>();
        set => controller = value;
    }

    public AIGangs? Ai => PController?.AI as AIGangs;

    /// <summary>The first weapon in hand; null with empty hands.</summary>
    public UnitSlotComponent? Weapon()
    {
        foreach (var slot in Slots ?? [])
        {
            if (slot.SlotConfig?.SlotType == InventorySlotType.Weapon && slot.Item is not null)
                return slot;
        }
        return null;
    }

    /// <summary>The first of a kind, be there something in it or not.</summary>
    public UnitSlotComponent? GetSlot(InventorySlotType slotType)
    {
        foreach (var slot in Slots ?? [])
        {
            if (slot.SlotConfig?.SlotType == slotType)
                return slot;
        }
        return null;
    }

    protected override void OnStart() => SoundSettings = Get<ISoundSettings>();

    void IContactEnter.OnContactEnter(in Contact contact) => OnCollide.Raise(this, contact);
}
