namespace Fairground.Shooter;

/// <summary>A weapon as a file describes it.</summary>
public sealed class WeaponSettings : IWeaponData
{
    Picture? iconSprite;

    public WeaponSettings() { }

    public WeaponSettings(string name) => Name = name;

    public string Name { get; set; } = "";

    public int Id { get; set; } = -1;

    public WeaponClass WeaponClass { get; set; } = WeaponClass.AssaultRifle;

    public Settings Settings { get; set; } = new();

    /// <summary>Its picture's name among those of all weapons.</summary>
    public string Icon { get; set; } = "";

    /// <summary>How a unit moves that holds it.</summary>
    public AnimatorStates? AnimatorController { get; set; }

    public Picture? IconSprite => iconSprite ??=
        StaticType.AssetBundlesLoader.Instance<IAssetBundlesLoader>()?.Get<Picture>(AssetBundleType.WeaponsTextures, Icon);

    public void Load(Dictionary<string, object?> data)
    {
        Log.Info($"Try load '{Name}' from dictionary: '{data.Count}'");
        Id = (int)data.Extract<long>("id");
        WeaponClass = (WeaponClass)data.Extract<long>("weaponClass");
        Settings = new(data.Extract<List<object?>>("settings") ?? []);
    }
}
