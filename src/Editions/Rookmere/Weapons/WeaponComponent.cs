namespace Fairground.Rookmere;

/// <summary>A gun, with what is in its magazine and what is carried besides.</summary>
public sealed class WeaponComponent : InventoryItemComponent
{
    /// <summary>Somebody is given a gun, with so many cartridges.</summary>
    public static readonly Signal<UnitComponent, WeaponConfig, int> OnPick = new();

    /// <summary>Flashes at the muzzle, where the bullets start.</summary>
    public Particles? ShotEffect { get; set; }

    /// <summary>What lies in the street in its place.</summary>
    public BonusType Type { get; set; }

    [NotAuthored]
    public int Ammo { get; set; }

    [NotAuthored]
    public int AmmoReserve { get; set; }

    /// <summary>Seconds of reloading still to go.</summary>
    [NotAuthored]
    public float Reloading { get; set; }

    public ISoundSettings? SoundSettings { get; private set; }

    public WeaponConfig? WeaponConfig => ItemConfig as WeaponConfig;

    protected override void OnStart() => SoundSettings = Get<ISoundSettings>();
}
