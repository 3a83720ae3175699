using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// A number between two bounds: nearly everything tunable is one. It is shared by reference, and its operators
/// change their left side and answer it; <see cref="Clone"/> one that others hold too.
/// </summary>
public sealed class Clamper
{
    public Clamper() : this(0, 1, 1) { }

    public Clamper(float value) : this(0, value, value) { }

    public Clamper(float current, float max) : this(0, current, max) { }

    public Clamper(float min, float current, float max)
    {
        Min = min;
        Current = current;
        Max = max;
    }

    public Clamper(IReadOnlyDictionary<string, object?>? data) : this(Read(data, "min"), Read(data, "current"), Read(data, "max")) { }

    public float Min { get; set; }

    /// <summary>Stays as it is written: <see cref="Set(float)"/> keeps to the bounds.</summary>
    public float Current { get; set; }

    public float Max { get; set; }

    public static Clamper Zero => new(0, 0, 0);

    /// <summary>How far the value has come from the lower bound to the upper, from 0 to 1.</summary>
    public float Percent => Max > Min ? (Current - Min) / (Max - Min) : 0;

    public bool Minimum => Current <= Min;

    public bool Peaked => Current >= Max;

    public Clamper Clone() => new(Min, Current, Max);

    public void Refresh() => Current = Max;

    public void Reset() => Current = Min;

    /// <summary>The lower bound wins where the two contradict each other.</summary>
    public void Clamp() => Current = MathF.Max(MathF.Min(Current, Max), Min);

    public void Set(float current)
    {
        Current = current;
        Clamp();
    }

    public void Set(float current, float max) => (Current, Max) = (current, max);

    public void Set(Clamper other) => (Min, Current, Max) = (other.Min, other.Current, other.Max);

    public void SetAll(float value) => Min = Current = Max = value;

    public void SetByPercent(float percent) => Current = GetPercent(percent);

    public float GetPercent(float percent) => Min + (Max - Min) * percent;

    public void Plus(float value) => Set(Current + value);

    public void AdditionByPercent(float percent) => Plus((Max - Min) * percent);

    public void AdditionByPercent(Clamper range) => Plus(range.RandomValue() * Max);

    public float RandomValue() => Chance.Range(Min, Max);

    public void ToInt() => (Min, Current, Max) = (MathF.Ceiling(Min), MathF.Ceiling(Current), MathF.Ceiling(Max));

    public Dictionary<string, object?> Serialize() => new() { ["min"] = Min, ["current"] = Current, ["max"] = Max };

    public static Clamper operator +(Clamper left, Clamper right) =>
        left.Change(left.Min + right.Min, left.Current + right.Current, left.Max + right.Max);

    public static Clamper operator -(Clamper left, Clamper right) =>
        left.Change(left.Min - right.Min, left.Current - right.Current, left.Max - right.Max);

    public static Clamper operator *(Clamper left, float factor) =>
        left.Change(left.Min * factor, left.Current * factor, left.Max * factor);

    public static Clamper operator /(Clamper left, float divisor) =>
        left.Change(left.Min / divisor, left.Current / divisor, left.Max / divisor);

    public static Clamper operator +(Clamper left, float value) => left.Change(left.Min, left.Current + value, left.Max);

    public static Clamper operator -(Clamper left, float value) => left.Change(left.Min, left.Current - value, left.Max);

    public static implicit operator float(Clamper clamper) => clamper.Current;

    public static implicit operator Vector2(Clamper clamper) => new(clamper.Current, clamper.Max);

    public static implicit operator Clamper(Vector2 value) => new(value.X, value.Y);

    public override string ToString() => $"{Current} | {Max}";

    public string Info() => $"{Min} | {(int)Current} | {Max}";

    /// <summary>The value as players read it.</summary>
    public string ToString(SettingName setting) => setting switch
    {
        SettingName.Damage => $"{(int)Min} - {Max}",
        SettingName.Speed => $"{(float)((int)Max * 3.6)} km/h",
        SettingName.Cooldown => $"{(int)Max} sec",
        SettingName.Radius => $"{(int)Max} m",
        SettingName.RotationSpeed => $"{(int)Max}°/sec",
        _ => $"{(int)Max}",
    };

    Clamper Change(float min, float current, float max)
    {
        (Min, Max) = (min, max);
        Set(current);
        return this;
    }

    // JSON gives doubles and whole numbers where this class wrote floats.
    static float Read(IReadOnlyDictionary<string, object?>? data, string key) =>
        data is not null && data.TryGetValue(key, out var value) && value is double or long or int
            ? Convert.ToSingle(value)
            : data.Extract<float>(key);
}
