namespace Fairground.Rookmere;

/// <summary>Something to throw that goes off.</summary>
public sealed class GrenadeComponent : InventoryItemComponent
{
    /// <summary>Somebody is given so many.</summary>
    public static readonly Signal<UnitComponent, GrenadeConfig, int> OnPick = new();

    [NotAuthored]
    public int Ammo { get; set; }

    [NotAuthored]
    public int AmmoReserve { get; set; }

    /// <summary>Seconds until the next ones are at hand.</summary>
    [NotAuthored]
    public float Reloading { get; set; }

    public ISoundSettings? SoundSettings { get; private set; }

    public GrenadeConfig? GrenadeConfig => ItemConfig as GrenadeConfig;

    protected override void OnStart() => SoundSettings = Get<ISoundSettings>();
}
