namespace Fairground.Shooter;

public interface IWeaponStorage
{
    /// <summary>Null when there is no file of that name.</summary>
    IWeaponData? GetSettings(string name);
}

/// <summary>Weapons that are described in files. Each file is read once.</summary>
public sealed class WeaponStorage : StaticBehaviour, IWeaponStorage
{
    readonly Dictionary<string, WeaponSettings> read = [];

    public List<WeaponSettings> Weapons { get; } = [];

    /// <summary>How a unit moves with weapons of each class.</summary>
    public List<WeaponAnimatorController> Controllers { get; } = [];

    /// <summary>Writes a file for each of <see cref="Weapons"/> at the start, for whoever wants to change them there.</summary>
    public bool CreateSettings { get; set; }

    public override StaticType StaticType => StaticType.WeaponStorage;

    static IJsonParcer? Parcer => StaticType.JsonParcer.Instance<IJsonParcer>();

    public IWeaponData? GetSettings(string name)
    {
        Log.Told($"Try get weapon from json: {name}", this);
        if (read.TryGetValue(name, out var known))
            return known;
        Log.Told($"Get weapon from json: {name}", this);
        if (Parcer?.GetData<WeaponSettings>(AssetBundleType.Weapons, name) is not { } weapon)
        {
            Log.Error($"Weapon '{name}' is NULL!", this);
            return null;
        }
        weapon.Name = name;
        if (Controllers.Find(entry => entry.WeaponClass == weapon.WeaponClass) is { } moves)
            weapon.AnimatorController = moves.AnimatorController;
        Weapons.Add(weapon);
        return read[name] = weapon;
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        if (!CreateSettings)
            return;
        foreach (var weapon in Weapons)
            Parcer?.SaveData(weapon, AssetBundleType.Weapons, weapon.Name);
    }
}
