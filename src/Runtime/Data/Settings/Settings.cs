using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

/// <summary>
/// The tunable numbers of one thing, each at most once:
/// <code>new Settings { [SettingName.HP] = new(100), [SettingName.Damage] = new(5, 8, 12) }</code>
/// <see cref="Clone"/> a table before you change numbers that others read too.
/// </summary>
public sealed class Settings : ReferenceCollection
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
        base.Forget();
    }

    public void Remove(SettingName name)
    {
        if (!ByName.Remove(name, out var setting))
            return;
        list.Remove(setting);
        base.Forget();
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
        base.Save(items);
    }

    public override string ToString() =>
        string.Concat(list.Select(setting => $"{setting.SettingName}: {setting.Value}\n"));

    // Stored numbers can come without ids.
    protected override string IdIn(Dictionary<string, object?> data) => Setting.IdOf(Setting.NameIn(data));

    protected override void Forget()
    {
        base.Forget();
        dictionary = null;
    }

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

    // How bonuses and grades change the numbers of a thing. All of it changes this table in place, and answers it; names
    // that only the other table has are passed over.

    public static Settings operator +(Settings one, Settings two) => one.Change(two, static (value, other) => _ = value + other);

    public static Settings operator -(Settings one, Settings two) => one.Change(two, static (value, other) => _ = value - other);

    public static Settings operator *(Settings one, float factor) => one.Multyply(factor);

    public static Settings operator /(Settings one, float divisor)
    {
        foreach (var setting in one.list)
            _ = setting.Value / divisor;
        return one;
    }

    public void Addition(Settings sets) => _ = this + sets;

    public Settings Multyply(float koef)
    {
        foreach (var setting in list)
            _ = setting.Value * koef;
        return this;
    }

    public void Multyply(Settings sets) => Change(sets, static (value, other) => _ = value * other.Current);

    public void Replace(Settings sets) => Change(sets, static (value, other) => value.Set(other));

    /// <summary>Adds a random part of each number, from the other table's range.</summary>
    public void AdditionByPercent(Settings delta) => Change(delta, static (value, other) => value.AdditionByPercent(other));

    /// <summary>Takes in what is missing here. Both tables then share those numbers.</summary>
    public void Contact(Settings sets)
    {
        foreach (var setting in sets.list)
        {
            if (!Contains(setting.SettingName))
                Set(setting.SettingName, setting.Value);
        }
    }

    /// <summary>Raises each number by as much of its range as the other table's has come from its minimum.</summary>
    public void Koef(Settings sets)
    {
        foreach (var setting in list)
        {
            if (!sets.Contains(setting.SettingName))
                continue;
            var value = setting.Value;
            value.Set(value.Current + value.Max * sets[setting.SettingName].Percent);
            // There is no half cage.
            if (setting.SettingName == SettingName.Cage)
                value.Current = MathF.Truncate(value.Current);
        }
    }

    Settings Change(Settings sets, Action<Clamper, Clamper> change)
    {
        foreach (var setting in sets.list)
        {
            if (Contains(setting.SettingName))
                change(this[setting.SettingName], setting.Value);
        }
        return this;
    }
}
