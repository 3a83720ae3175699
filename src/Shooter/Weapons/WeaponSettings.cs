/*
 * Turns a weapon's id, class and settings into JSON and back by way of a dictionary. The converter
 * in the attribute reads JSON into a dictionary for Load and writes what Save returns, so both
 * must agree on keys and number types. Name, Icon and AnimatorController pass through neither, so
 * a weapon read from JSON has their defaults.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Fairground.Shooter;

/// <summary>A weapon as a file describes it. No game uses it yet.</summary>
[JsonConverter(typeof(WeaponSettingsConverter))]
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

    /// <summary>
    /// The first picture found is kept, so a later change of Icon does not replace it; while none
    /// is found, each read asks the loader again.
    /// </summary>
    public Picture? IconSprite => iconSprite ??=
        StaticType.AssetBundlesLoader.Instance<IAssetBundlesLoader>()?.Get<Picture>(AssetBundleType.WeaponsTextures, Icon);

    public void Load(Dictionary<string, object?> data)
    {
        Log.Info($"Try load '{Name}' from dictionary: '{data.Count}'");
        Id = (int)data.Extract<long>("id");
        WeaponClass = (WeaponClass)data.Extract<long>("weaponClass");
        // A null list counts as an empty one, and Settings becomes a new object, so references to
        // the former one go stale.
        Settings = new(data.Extract<List<object?>>("settings") ?? []);
    }

    public Dictionary<string, object?> Save() => new()
    {
        ["id"] = (long)Id,
        ["weaponClass"] = (long)WeaponClass,
        ["settings"] = Settings.List.Select(static setting => (object?)setting.Serialize()).ToList(),
    };
}

/// <summary>No game uses it yet.</summary>
sealed class WeaponSettingsConverter : JsonConverter<WeaponSettings>
{
    public override WeaponSettings Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var weapon = new WeaponSettings();
        // Whatever does not come back as a dictionary, null included, is refused before Load runs.
        weapon.Load(JsonHelper.ToObject(ref reader) as Dictionary<string, object?> ?? throw new JsonException("It is no weapon."));
        return weapon;
    }

    public override void Write(Utf8JsonWriter writer, WeaponSettings value, JsonSerializerOptions options) =>
        writer.WriteRawValue(JsonHelper.ToJSON(value.Save()));
}
