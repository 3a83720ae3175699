namespace Fairground.Runtime;

/// <summary>Carries the values of <see cref="Saves"/> in a file of their own, by their keys. No game uses it yet.</summary>
public static class JSONSaves
{
    public const string FullPath = "Saves/Parameters.dat";

    public static void Save()
    {
        var values = Saves.All.ToDictionary(entry => entry.Key, object? (entry) => entry.Value.Value);
        PlayerFiles.Write(FullPath, JsonHelper.ToJSON(values));
    }

    /// <summary>Changes the values that this run has used so far.</summary>
    public static void Load()
    {
        foreach (var (key, value) in PlayerFiles.Read(FullPath, JsonHelper.FromJSON) ?? [])
        {
            if (value is null || !Saves.All.TryGetValue(key, out var parameter))
                continue;
            parameter.Value = Convert.ChangeType(value, parameter.Value.GetType());
            parameter.Save();
        }
    }
}
