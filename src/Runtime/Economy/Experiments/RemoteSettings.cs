namespace Fairground.Runtime;

/// <summary>
/// Numbers that the makers of a game can change while it is out. No desktop has a service for them: nobody ever hands
/// any over there, and every game keeps its own.
/// </summary>
public static class RemoteSettings
{
    static readonly PerRun<Dictionary<string, int>> values = new(() => []);

    public static readonly Signal Updated = new();

    public static int Get(string key, int otherwise) => values.Value.GetValueOrDefault(key, otherwise);

    /// <summary>Tells again what has been received, for those who weren't there yet.</summary>
    public static void ForceUpdate()
    {
        if (values.Value.Count > 0)
            Updated.Raise();
    }

    public static void Receive(Dictionary<string, int> received)
    {
        values.Value = received;
        Updated.Raise();
    }
}
