namespace Fairground.Runtime;

/// <inheritdoc cref="ReferenceWeaponValdren"/>
public sealed class DataWeaponValdren : DataSelectableObject
{
    /// <summary>For this attempt only. -1 is a weapon that was not found yet.</summary>
    public long Grade { get; set; }

    public bool Available => Grade >= 0;

    public override ReferenceWeaponValdren? Reference => base.Reference as ReferenceWeaponValdren;

    public void IncrementGrade(long delta)
    {
        Grade += delta;
        Send();
    }

    public override void Reset(IPayer payer)
    {
        Grade = -1;
        IsCurrent = false;
    }
}

/// <summary>What one hero carries.</summary>
public sealed class DataWeaponsValdren() : DataSelectableObjects<DataWeaponValdren>(ReferenceType.Weapons)
{
    /// <summary>Takes all weapons away, until they are found again.</summary>
    public void Reset()
    {
        foreach (var weapon in Objects)
            weapon.Reset(BehaviourBase.Payer!);
        Send();
    }

    /// <summary>The first of that tier, else any.</summary>
    public DataWeaponValdren? GetByTier(long tier) => Objects.FirstOrDefault(weapon => weapon.Reference?.Tier == tier) ?? Random;

    /// <summary>The first of that design id.</summary>
    public DataWeaponValdren? GetWeapon(string weaponId) => Objects.FirstOrDefault(weapon => weapon.ReferenceId == weaponId);

    /// <summary>Makes it better, and takes it in hand.</summary>
    public void IncrementGrade(string weaponId, int delta)
    {
        if (GetWeapon(weaponId) is not { } weapon)
            return;
        weapon.IncrementGrade(delta);
        Current = weapon;
    }

    public void SetCurrent(string weaponId) => Current = GetWeapon(weaponId);
}
