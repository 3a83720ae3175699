namespace Fairground.Runtime;

/// <summary>
/// Values of a file that this version of the game doesn't allow. A newer one may: as long as the player gets no other value here,
/// the file keeps them.
/// </summary>
public sealed class Beyond
{
    readonly HashSet<string> keys = [];
    readonly Dictionary<string, (object? Stored, object? Held)> values = [];

    public void Add(string key) => keys.Add(key);

    /// <param name="stored">As the file has it.</param>
    /// <param name="held">As the record would write it now.</param>
    internal void Remember(Dictionary<string, object?> stored, Dictionary<string, object?> held)
    {
        foreach (var key in keys)
            values[key] = (stored.GetValueOrDefault(key, held[key]), held[key]);
    }

    internal void Restore(Dictionary<string, object?> data)
    {
        foreach (var (key, (stored, held)) in values)
        {
            if (Equals(data[key], held))
                data[key] = stored;
        }
    }
}
