namespace Fairground.Runtime;

/// <summary>
/// Remembers every <see cref="SaveParameter"/> that was used in this run. The first one of a key speaks for all: its
/// default is everybody's default.
/// </summary>
public static class Saves
{
    static readonly PerRun<Dictionary<string, SaveParameter>> parameters = new(() => []);

    internal static IReadOnlyDictionary<string, SaveParameter> All => parameters.Value;

    public static object Get(SaveParameter parameter)
    {
        if (!parameters.Value.TryAdd(parameter.KeyString, parameter))
            parameter = parameters.Value[parameter.KeyString];
        parameter.LoadFromSystem();
        return parameter.Value;
    }

    public static void Set(SaveParameter parameter)
    {
        if (!parameters.Value.TryAdd(parameter.KeyString, parameter))
            parameters.Value[parameter.KeyString].Value = parameter.Value;
        parameters.Value[parameter.KeyString].SaveToSystem();
    }

    /// <summary>Writes all of them anew.</summary>
    public static void Save()
    {
        foreach (var parameter in parameters.Value.Values)
            parameter.SaveToSystem();
    }

    /// <summary>Reads all of them anew.</summary>
    public static void Load()
    {
        foreach (var parameter in parameters.Value.Values)
            parameter.LoadFromSystem();
    }

    public static int Get(SaveKey key, int otherwise) => (int)Get(new SaveInt(key, otherwise));

    public static float Get(SaveKey key, float otherwise) => (float)Get(new SaveFloat(key, otherwise));

    public static string Get(SaveKey key, string otherwise) => (string)Get(new SaveString(key, otherwise));

    public static void Set(SaveKey key, int value) => Set(new SaveInt(key, value));

    public static void Set(SaveKey key, float value) => Set(new SaveFloat(key, value));

    public static void Set(SaveKey key, string value) => Set(new SaveString(key, value));

    /// <summary>For values of which only the running game knows the type: a text, an int or a float.</summary>
    public static object? Get(SaveKey key, object otherwise) => Wrap(key, otherwise)?.Load();

    /// <inheritdoc cref="Get(SaveKey, object)"/>
    public static void Set(SaveKey key, object value) => Wrap(key, value)?.Save();

    /// <summary>Whether a value was ever kept, in this run or another.</summary>
    public static bool Has(SaveKey key) => Preferences.Has(new SaveInt(key).KeyString);

    public static bool Contains(string keyString) => parameters.Value.ContainsKey(keyString);

    public static bool TryGetValue(string keyString, out SaveParameter? parameter) =>
        parameters.Value.TryGetValue(keyString, out parameter);

    static SaveParameter? Wrap(SaveKey key, object value)
    {
        switch (value)
        {
            case string text: return new SaveString(key, text);
            case int whole: return new SaveInt(key, whole);
            case float number: return new SaveFloat(key, number);
        }
        Log.Error($"{key} can't be kept as a {value.GetType().Name}: make it a text, an int or a float.");
        return null;
    }
}
