namespace Fairground.Tarnvey;

/// <summary>A rifle, and all that there is to say about it.</summary>
/// <param name="Glass">How much one sees through it, in degrees.</param>
/// <param name="Sway">How far the sight wanders while one stands, in degrees.</param>
/// <param name="Length">Of its barrel: 1 is usual.</param>
sealed record Rifle(string Name, float Glass, float Sway, Color Wood, Color Steel, float Length)
{
    public (float From, float To) Damage { get; init; }

    public float RoundsPerMinute { get; init; }

    public int Magazine { get; init; }

    public int Reserve { get; init; }

    public float ReloadSeconds { get; init; }

    public float Range { get; init; }

    /// <summary>Through the glass, at whoever stays in the cross for a second. It helps beginners; others would curse it.</summary>
    public bool FiresByItself { get; init; }

    /// <summary>What a match needs to know of it.</summary>
    public ReferenceWeaponBase Config => field ??= new()
    {
        Id = Name,
        Name = $"weapons.{Name.ToLowerInvariant()}.name",
        Icon = $"UI/Icons/Rifles/{Name}",
        WeaponType = WeaponType.Ray,
        HitType = HitType.Bullet,
        Settings = new()
        {
            [SettingName.Damage] = new(Damage.From, Damage.From, Damage.To),
            [SettingName.RPM] = new(RoundsPerMinute),
            [SettingName.Cage] = new(Magazine),
            [SettingName.Ammunition] = new(Reserve),
            [SettingName.Cooldown] = new(ReloadSeconds),
            [SettingName.Scope] = new(Range),
        },
    };
}
