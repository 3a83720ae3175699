using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

/// <summary>
/// The tunable numbers of one thing, each at most once:
/// <code>new Settings { [SettingName.HP] = new(100), [SettingName.Damage] = new(5, 8, 12) }</code>
/// <see cref="Clone"/> a table before you change numbers that others read too.
/// </summary>
public sealed partial class Settings : ReferenceCollection
{
    List<Setting> list = [];
    Dictionary<SettingName, Setting>? dictionary;

    public Settings() : base(ReferenceType.Settings) { }

    public Settings(Dictionary<string, object?>? data) : this() => Deserealize(data);

    public Settings(IEnumerable<object?> settings) : this() =>
        list.AddRange(settings.OfType<Dictionary<string, object?>>().Select(data => new Setting().From(data)));

    public IReadOnlyList<Setting> List => list;

    /// <summary>The first of each name.</summary>
    public IReadOnlyDictionary<SettingName, Setting> Dictionary => ByName;

    public int Count => list.Count;

    public override List<IReference> Items => [.. list];

    /// <summary>
    /// The number itself, to read and to change. A name that the table hasn't reads as 0, and what is done to that
    /// zero is lost. Writing keeps the number's object, so that all who hold it see the new value.
    /// </summary>
    [AllowNull]
    public Clamper this[SettingName name]
    {
        get => ByName.TryGetValue(name, out var setting) ? setting.Value : Clamper.Zero;
        set => Set(name, value ?? Clamper.Zero);
    }

    /// <summary>The number as it stands, for those who ask in every frame.</summary>
    public float ValueOf(SettingName name) => ByName.TryGetValue(name, out var setting) ? setting.Value.Current : 0;

    public bool Contains(SettingName name) => ByName.ContainsKey(name);

    public void Set(SettingName name, Clamper value)
    {
        if (ByName.TryGetValue(name, out var known))
        {
            known.Value.Set(value);
            return;
        }
        var setting = new Setting(name, value);
        ByName.Add(name, setting);
        list.Add(setting);
        Forget();
    }

    public void Remove(SettingName name)
    {
        if (!ByName.Remove(name, out var setting))
            return;
        list.Remove(setting);
        Forget();
    }

    /// <summary>With numbers of its own.</summary>
    public Settings Clone()
    {
        var clone = new Settings();
        foreach (var setting in list)
            clone.Set(setting.SettingName, setting.Value.Clone());
        return clone;
    }

    public override IReference CreateItem(Dictionary<string, object?>? data) => new Setting().From(data);

    public override void Save(List<IReference> items)
    {
        list = [.. items.OfType<Setting>()];
        dictionary = null;
        base.Save(items);
    }

    public override string ToString() =>
        string.Concat(list.Select(setting => $"{setting.SettingName}: {setting.Value}\n"));

    Dictionary<SettingName, Setting> ByName
    {
        get
        {
            if (dictionary is not null)
                return dictionary;
            dictionary = [];
            foreach (var setting in list)
                dictionary.TryAdd(setting.SettingName, setting);
            return dictionary;
        }
    }
}
