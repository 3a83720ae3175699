namespace Fairground.Runtime;

// How bonuses and grades change the numbers of a thing. All of it changes this table in place, and answers it; names
// that only the other table has are passed over.
public sealed partial class Settings
{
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
