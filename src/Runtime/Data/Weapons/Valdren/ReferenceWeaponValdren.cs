namespace Fairground.Runtime;

public enum WeaponValdrenType
{
    None = -1,
    Shield = 0,
    Bow = 1,
    Sword = 2,
    Axe = 3,
    Bomb = 4,
    Shakram = 5,
    Hammer = 6,
    Knives = 7,
    Mace = 8,
    MagicStick = 9,
    Spear = 10,
    ThrowingSpear = 11,
}

/// <summary>A weapon that is thrown. It gets better grade by grade.</summary>
public sealed class ReferenceWeaponValdren : ReferenceSelectableObject
{
    /// <summary>The template of what flies.</summary>
    public string? Projectile { get; set; }

    public SoundNodeBase? SoundEvent { get; set; }

    /// <summary>The picture on its button.</summary>
    public string BattleSprite { get; set; } = "UI/Icons/Weapons/Axe";

    public ReferenceWeaponGradesValdren? Grades { get; set; }

    [Saved("weaponType")]
    public WeaponValdrenType WeaponType { get; set; } = WeaponValdrenType.None;

    /// <summary>A hero carries one weapon of each.</summary>
    [Saved("tier")]
    public long Tier { get; set; }

    /// <summary>From 0 on; beyond the last grade it is the last.</summary>
    public ReferenceWeaponGradeValdren? GetGrade(int grade) =>
        Grades is { Records: [.., var last] all } ? all.ElementAtOrDefault(grade) ?? last : null;

    public Settings? GetSettings(int grade) => GetGrade(grade)?.Settings;
}

public sealed class ReferenceWeaponGradeValdren : ReferenceSelectableObject
{
    [Saved("settings")]
    public Settings Settings { get; set; } = new();

    public Clamper Duration => Settings[SettingName.Duration];

    public Clamper Damage => Settings[SettingName.Damage];
}

public sealed class ReferenceWeaponGradesValdren() : ReferenceList<ReferenceWeaponGradeValdren>(ReferenceType.Grades);

public sealed class ReferenceWeaponsValdren() : ReferenceTable<ReferenceWeaponValdren>(ReferenceType.Weapons)
{
    /// <summary>Of several weapons of one type the last.</summary>
    public ReferenceWeaponValdren? GetWeapon(WeaponValdrenType weaponType) =>
        Records.LastOrDefault(weapon => weapon.WeaponType == weaponType);

    public ReferenceWeaponValdren? GetWeapon(string weaponId) =>
        ItemsDict.GetValueOrDefault(weaponId) as ReferenceWeaponValdren;
}
