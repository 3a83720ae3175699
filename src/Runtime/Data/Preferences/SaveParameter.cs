namespace Fairground.Runtime;

/// <summary>
/// A small value that the shooters keep from run to run. One that there are several of, such as the weapon of each
/// slot, is a chain: <c>new SaveInt(SaveKey.Slot, 2).SetDepth(new SaveInt(SaveKey.Weapon, 7))</c> keeps 7 under
/// "_Slot_2_Weapon". The last link alone has the value; the others say whose it is.
/// </summary>
public abstract class SaveParameter(SaveKey key)
{
    const int MostIds = 1 << 15;

    SaveParameter? additional;
    string? keyString;
    int id = -1;

    public SaveKey Key => key;

    /// <summary>What the value is kept under. Stays as it was when it was first asked for.</summary>
    public string KeyString => keyString ??= $"_{FullKey}";

    public string FullKey => additional is null ? $"{key}" : $"{key}_{Get()}_{additional.FullKey}";

    public object Value { get => Tail.Get(); set => Tail.Set(value); }

    SaveParameter Tail => additional?.Tail ?? this;

    /// <summary>Adds a link behind the last one, and answers the whole chain.</summary>
    public SaveParameter SetDepth(SaveParameter sub)
    {
        Tail.additional = sub;
        return this;
    }

    public void Save() => Saves.Set(this);

    /// <summary>The kept value; as long as there is none, the one that this was made with.</summary>
    public object Load() => Saves.Get(this);

    /// <summary>The argument says only of what type the value is.</summary>
    public int Load(int otherwise) => (int)Load();

    /// <inheritdoc cref="Load(int)"/>
    public float Load(float otherwise) => (float)Load();

    /// <inheritdoc cref="Load(int)"/>
    public string Load(string otherwise) => (string)Load();

    public override string ToString()
    {
        if (id < 0)
            id = Chance.Range(0, MostIds);
        return $"{id} - {KeyString}: {Value}";
    }

    internal void SaveToSystem() => Tail.Write(KeyString);

    internal void LoadFromSystem() => Tail.Read(KeyString);

    protected abstract object Get();

    protected abstract void Set(object value);

    protected abstract void Write(string keyString);

    protected abstract void Read(string keyString);
}

public sealed class SaveInt(SaveKey key, int value = 0) : SaveParameter(key)
{
    protected override object Get() => value;

    protected override void Set(object other) => value = (int)other;

    protected override void Write(string keyString) => Preferences.Set(keyString, value);

    protected override void Read(string keyString) => value = Preferences.Get(keyString, value);
}

public sealed class SaveFloat(SaveKey key, float value = 0) : SaveParameter(key)
{
    protected override object Get() => value;

    protected override void Set(object other) => value = (float)other;

    protected override void Write(string keyString) => Preferences.Set(keyString, value);

    protected override void Read(string keyString) => value = Preferences.Get(keyString, value);
}

public sealed class SaveString(SaveKey key, string value = "") : SaveParameter(key)
{
    protected override object Get() => value;

    protected override void Set(object other) => value = (string)other;

    protected override void Write(string keyString) => Preferences.Set(keyString, value);

    protected override void Read(string keyString) => value = Preferences.Get(keyString, value);
}
