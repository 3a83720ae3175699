using System.Text.Json;

namespace Fairground.Runtime;

/// <summary>One file of the player's: where it is, and what it is for.</summary>
public sealed class FileSettings(string path, ReferenceType referenceType = ReferenceType.None, FileType type = FileType.None)
{
    /// <summary>Within the player's folder.</summary>
    public string Path => path;

    /// <summary>The runtime table that it holds.</summary>
    public ReferenceType Reference => referenceType;

    /// <summary>What it holds when that is no table.</summary>
    public FileType Type => type;

    /// <summary>What was last read or written in this run: the file itself is read once.</summary>
    public string? Text { get; private set; }

    public bool Exists => PlayerFiles.Exists(path);

    /// <summary>Null when there is no file, or none that makes sense.</summary>
    public Dictionary<string, object?>? Load()
    {
        if (Text is not null)
            return JsonHelper.FromJSON(Text);
        if (PlayerFiles.Read(path, Understand) is { } data)
            return data;
        Log.Told($"File '{path.Color("blue")}' is not found!");
        return null;
    }

    public void Save(Dictionary<string, object?> data)
    {
        Text = JsonHelper.ToJSON(data);
        PlayerFiles.Write(path, Text);
    }

    public void SetAside(string reason)
    {
        Text = null;
        PlayerFiles.SetAside(path, reason);
    }

    public void Delete()
    {
        Text = null;
        PlayerFiles.Delete(path);
    }

    Dictionary<string, object?> Understand(string text)
    {
        var data = JsonHelper.FromJSON(text);
        if (referenceType != ReferenceType.None && !IsTable(data))
            throw new JsonException("It holds no list of records.");
        Text = text;
        return data;
    }

    static bool IsTable(Dictionary<string, object?> data) =>
        data.GetValueOrDefault("items") is List<object?> items && items.TrueForAll(item => item is Dictionary<string, object?>);
}
