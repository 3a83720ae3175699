/*
 * Holds the colour and switches of one subject's log lines; DebugTools looks them up for each line
 * and saves and restores the switches.
 */
namespace Fairground.Runtime;

public sealed class DebugSubjectSettings
{
    public DebugSubject Subject { get; set; }

    public Color Color { get; set; } = Color.White;

    public bool Enabled { get; set; } = true;

    /// <summary>Lines that others address to this subject are always written.</summary>
    public bool IsMine { get; set; }

    /// <summary>
    /// The number of the subject finds the entry again; the colour is not saved.
    /// </summary>
    public Dictionary<string, object?> Serialize() =>
        new() { ["subject"] = (long)Subject, ["enabled"] = Enabled, ["isMine"] = IsMine };

    /// <summary>
    /// The caller has already used the subject to choose this object.
    /// </summary>
    public void Deserialize(IReadOnlyDictionary<string, object?> data)
    {
        Enabled = data.Extract<bool>("enabled");
        IsMine = data.Extract<bool>("isMine");
    }
}
