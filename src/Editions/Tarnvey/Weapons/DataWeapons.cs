namespace Fairground.Tarnvey;

/// <summary>What the player has of a weapon.</summary>
public sealed class DataWeapon : Data
{
    [Saved("bought")]
    public bool Bought { get; private set; }

    /// <summary>He has chosen it.</summary>
    [Saved("used")]
    public bool Used { get; private set; }

    public override ReferenceWeapon? Reference => base.Reference as ReferenceWeapon;

    public void SetUse(bool value)
    {
        Used = value;
        Send();
    }

    public void SetBought(bool value)
    {
        Bought = value;
        Send();
    }

    /// <summary>False when he can't pay for it.</summary>
    public bool Buy(IPayer payer)
    {
        if (Reference?.Price is { } price && !price.Pay(payer))
            return false;
        SetBought(true);
        return true;
    }

    protected override void SetDefaults() => (Bought, Used) = (true, Reference?.DefaultState == true);
}

public sealed class DataWeapons() : DataTable<DataWeapon>(ReferenceType.Weapons), IDataWeapons
{
    /// <summary>Any of them; null when there are none.</summary>
    public IWeaponEntity? Random => Items.RandomElement()?.Reference as IWeaponEntity;

    public IWeaponEntity? Current => Items.OfType<DataWeapon>().FirstOrDefault(weapon => weapon.Used)?.Reference;

    /// <summary>With a damaged file or a new version the choice may be gone, and nobody goes into a match without a rifle.</summary>
    public override void Load(Dictionary<string, object?>? data)
    {
        base.Load(data);
        if (Current is null)
            Items.OfType<DataWeapon>().FirstOrDefault(static weapon => weapon.Reference is { DefaultState: true })?.SetUse(true);
    }
}
