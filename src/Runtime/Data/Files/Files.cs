/*
 * Links each kind of data to one FileSettings and passes reads, writes, checks and deletions on to
 * it. The methods that take a type look up its entry with Find first. The entries remember the
 * text last read or written, so they must live as long as this object and not be made anew for
 * each call.
 */
namespace Fairground.Runtime;

/// <summary>Knows which file holds what, so that nobody else spells a file's name.</summary>
public sealed class Files : StaticBehaviour, IFiles
{
    /// <summary>One for every kind of runtime table, called after it, and the few others.</summary>
    public List<FileSettings> Settings { get; } =
    [
        .. Enum.GetValues<ReferenceType>().Where(type => type != ReferenceType.None)
            .Select(type => new FileSettings($"{type.ToString().ToLowerInvariant()}.json", type)),
        new("profile.json", type: FileType.Profile),
        new("localization.json", type: FileType.Localization),
        new("debug.json", type: FileType.Debug),
    ];

    /// <summary>Logs each write.</summary>
    public bool Debug { get; set; }

    public override StaticType StaticType => StaticType.Files;

    /// <summary>
    /// Without an entry the data is dropped and only the error tells of it; nothing is thrown.
    /// </summary>
    public void PutIntoFile(ReferenceType referenceType, Dictionary<string, object?> data)
    {
        if (Find(referenceType) is { } file)
            Save(file, referenceType, data);
        else
            Log.Error($"File ref type '{referenceType}' does not exist!", this);
    }

    public void PutIntoFile(FileType file, Dictionary<string, object?> data)
    {
        if (Find(file) is { } known)
            Save(known, file, data);
        else
            Log.Error($"File '{file}' does not exist!", this);
    }

    public bool Exists(ReferenceType referenceType)
    {
        if (Find(referenceType) is { } file)
            return file.Exists;
        Log.Error($"File ref type '{referenceType}' does not exist!", this);
        return false;
    }

    public bool Exists(FileType file)
    {
        if (Find(file) is { } known)
            return known.Exists;
        // For these kinds a missing entry is logged only while Debug is on, but for tables it is
        // always logged.
        if (Debug)
            Log.Error($"File '{file}' does not exist!", this);
        return false;
    }

    public Dictionary<string, object?>? GetFromFile(ReferenceType referenceType)
    {
        // Once the text is known, Load parses it anew on each call, so a caller that changes its
        // dictionary does not change what the next one gets.
        if (Find(referenceType) is { } file)
            return file.Load();
        Log.Error($"There is no file for the table {referenceType}: add an entry for it to the settings of Files.", this);
        return null;
    }

    public Dictionary<string, object?>? GetFromFile(FileType file) => Find(file) is { } known ? known.Load() : null;

    /// <summary>
    /// Also forgets the remembered text, so the next Load turns to PlayerFiles again. A type
    /// without an entry is passed over silently.
    /// </summary>
    public void SetAside(ReferenceType referenceType, string reason) => Find(referenceType)?.SetAside(reason);

    public Dictionary<string, object?>? FromJSON(string json) => JsonHelper.FromJSON(json);

    public string ToJSON(Dictionary<string, object?> dictionary) => JsonHelper.ToJSON(dictionary);

    /// <summary>Deletes all runtime tables: the player begins anew.</summary>
    public void Clear()
    {
        foreach (var file in Settings)
        {
            // Profile, localization and debug carry no table type, so they outlast a new
            // beginning.
            if (file.Reference != ReferenceType.None)
                file.Delete();
        }
    }

    /// <summary>
    /// The last match wins: an entry added to Settings later replaces the earlier one of the same
    /// type. Ask for a type other than None, which is the default of entries that belong to the
    /// other kind.
    /// </summary>
    FileSettings? Find(ReferenceType type) => Settings.FindLast(file => file.Reference == type);

    FileSettings? Find(FileType type) => Settings.FindLast(file => file.Type == type);

    void Save(FileSettings file, object type, Dictionary<string, object?> data)
    {
        if (Debug)
            Log.Info($"Save {$"{type}".Color("cyan")} tp {file.Path.Color("yellow")}", this);
        file.Save(data);
    }
}
