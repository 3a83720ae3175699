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

    public static int Get(SaveKey key, int otherwise) => (int)Get(new SaveInt(key, otherwise));

    public static float Get(SaveKey key, float otherwise) => (float)Get(new SaveFloat(key, otherwise));

    public static string Get(SaveKey key, string otherwise) => (string)Get(new SaveString(key, otherwise));

    public static void Set(SaveKey key, int value) => Set(new SaveInt(key, value));

    public static void Set(SaveKey key, float value) => Set(new SaveFloat(key, value));

    public static void Set(SaveKey key, string value) => Set(new SaveString(key, value));

    public static bool Contains(string keyString) => parameters.Value.ContainsKey(keyString);

    public static bool TryGetValue(string keyString, out SaveParameter? parameter) =>
        parameters.Value.TryGetValue(keyString, out parameter);
}
