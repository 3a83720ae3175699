namespace Fairground.Rookmere;

/// <summary>The design of a gun.</summary>
public class WeaponConfig : InventoryItemConfig
{
    /// <summary>Cartridges in a magazine.</summary>
    public int Ammo { get; init; } = 30;

    /// <summary>The most that anybody carries, magazine included.</summary>
    public int TotalAmmo { get; init; } = 120;

    /// <summary>Bullets each time the trigger is pulled.</summary>
    public int BirstLen { get; init; } = 3;

    /// <summary>Seconds between them; without any they fly side by side.</summary>
    public float BirstCooldown { get; init; } = 0.1f;

    /// <summary>How far they stray.</summary>
    public float BirstAngle { get; init; } = 0.1f;

    public float ReloadTime { get; init; } = 2;

    /// <summary>Seconds that a bullet flies.</summary>
    public float Distance { get; init; } = 0.5f;

    /// <summary>The path of the bullet's template. Hands have none.</summary>
    public string? ProjectileTemplate { get; init; }
}
