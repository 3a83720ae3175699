namespace Fairground.Shooter;

/// <summary>What must not lie about in a file: it is kept for this run alone.</summary>
static class Secrets
{
    static readonly PerRun<Dictionary<SaveKey, string>> kept = new(() => []);

    /// <summary>Empty when there is none.</summary>
    public static string Find(SaveKey key) => kept.Value.GetValueOrDefault(key, "");

    public static void Keep(SaveKey key, string secret) => kept.Value[key] = secret;

    public static void Forget(SaveKey key) => kept.Value.Remove(key);
}
