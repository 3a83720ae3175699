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

    /// <summary>What was last read or written.</summary>
    public Dictionary<string, object?>? Dictionary { get; private set; }

    public bool Exists => PlayerFiles.Exists(path);

    public void Load()
    {
        if (PlayerFiles.Read(path) is not { } text)
        {
            Log.Warning($"File '{path.Color("blue")}' is not found!");
            return;
        }
        try
        {
            Dictionary = JsonHelper.FromJSON(text);
        }
        catch (JsonException e)
        {
            PlayerFiles.SetAside(path, e.Message);
        }
    }

    public void Save(Dictionary<string, object?> data)
    {
        Dictionary = data;
        PlayerFiles.Write(path, JsonHelper.ToJSON(data));
    }

    public void Delete()
    {
        Dictionary = null;
        PlayerFiles.Delete(path);
    }
}
