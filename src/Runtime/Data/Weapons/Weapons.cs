namespace Fairground.Runtime;

/// <summary>Which logic a weapon works by.</summary>
public enum WeaponType
{
    Melee = 0,
    Ray = 1,
    Shell = 2,
    Grenader = 3,
    Spawner = 4,
    Thwowable = 10,
}

/// <summary>What a battle needs to know of a weapon.</summary>
public interface IWeaponData
{
    string Name { get; }

    string Icon { get; }

    AnimatorStates? AnimatorController { get; }

    Settings Settings { get; }
}

/// <summary>A weapon of which the player carries one at a time.</summary>
public sealed class ReferenceWeaponBase : ReferenceSelectableObject, IWeaponData
{
    /// <summary>How a unit moves that holds it.</summary>
    public AnimatorStates? AnimatorController { get; set; }

    public SoundNodeBase? SoundEvent { get; set; }

    public Settings Settings { get; set; } = new();

    public WeaponType WeaponType { get; set; }

    public HitType HitType { get; set; } = HitType.None;

    public int WeaponAnimationId { get; set; }
}

public sealed class ReferenceWeaponsBase() : ReferenceTable<ReferenceWeaponBase>(ReferenceType.Weapons)
{
    public override IReference CreateItem(Dictionary<string, object?>? data) => new ReferenceWeaponValdren().From(data);

    /// <summary>Weapons are authored only: a stored table changes them, and adds none.</summary>
    public override void Save(List<IReference> list) => Forget();
}

/// <inheritdoc cref="ReferenceWeaponBase"/>
public sealed class DataWeaponBase : DataSelectableObject
{
    public override ReferenceWeaponBase? Reference => base.Reference as ReferenceWeaponBase;
}

public sealed class DataWeaponsBase() : DataSelectableObjects<DataWeaponBase>(ReferenceType.Weapons)
{
    /// <summary>The first of that design id.</summary>
    public DataWeaponBase? GetWeapon(string weaponId) => Objects.FirstOrDefault(weapon => weapon.ReferenceId == weaponId);
}
