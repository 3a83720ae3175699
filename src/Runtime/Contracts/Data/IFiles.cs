namespace Fairground.Runtime;

/// <summary>
/// The player's files. Their content is a dictionary as JSON gives it: whole numbers are long, others double,
/// arrays are lists.
/// </summary>
public interface IFiles
{
    void PutIntoFile(ReferenceType referenceType, Dictionary<string, object?> data);

    void PutIntoFile(FileType file, Dictionary<string, object?> data);

    bool Exists(ReferenceType referenceType);

    bool Exists(FileType file);

    Dictionary<string, object?>? GetFromFile(ReferenceType referenceType);

    Dictionary<string, object?>? GetFromFile(FileType file);

    /// <summary>For a table's file that makes no sense after all: the next reading gets that of the save before.</summary>
    void SetAside(ReferenceType referenceType, string reason);

    Dictionary<string, object?>? FromJSON(string json);

    string ToJSON(Dictionary<string, object?> dictionary);
}
