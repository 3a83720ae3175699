namespace Fairground.Runtime;

/// <summary>The player's saved data as one whole.</summary>
public interface IProfileCommon
{
    /// <summary>Everything that the player has is there.</summary>
    bool IsLoaded { get; }

    /// <summary>While false, nothing is saved by itself.</summary>
    bool AllowSave { get; set; }

    /// <summary>
    /// For what nobody wants to do again: a finished level, a purchase. Everything that has changed is saved at the end of
    /// this frame, also while <see cref="AllowSave"/> is false. All else waits for the next save.
    /// </summary>
    void SaveImmediate();

    void Deserealize(Dictionary<string, object?> data);

    Dictionary<string, object?> Serialize();

    string GetJSON();

    /// <summary>The JSON text of each table that the server keeps a copy of.</summary>
    Dictionary<string, string> GetJSONValues();

    /// <summary>Seconds since the player's first start.</summary>
    double LifeTime { get; }
}
