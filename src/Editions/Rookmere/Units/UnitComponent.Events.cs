namespace Fairground.Rookmere;

// What happens to units: whoever wants to hurt, heal or arm one says so here, and the systems do it.
public sealed partial class UnitComponent
{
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
}
