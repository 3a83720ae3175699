/*
 * Walks through all records of the edition's tables and tries to load the picture or template that
 * each one names by path.
 */
using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

// What the design tables name: names, pictures and templates. Records without them name nothing.
public sealed partial class Content
{
    void OpenTables()
    {
        foreach (var table in edition.Tables)
        {
            foreach (var record in table.Items)
                Open($"{table.GetType().Name} '{record.Id}'", record);
        }
    }

    void Open(string where, IReference record)
    {
        // Empty and null paths both fail the pattern and are passed over. The two checks are
        // independent, so a record with both an icon and a template has both loaded.
        if (record is ReferenceIcon { Icon.Length: > 0 } shown)
            OpenNamed<Picture>(where, shown.Icon);
        if (record is Reference { TemplatePath.Length: > 0 } built)
            OpenNamed<SceneObject>(where, built.TemplatePath);
    }

    void OpenNamed<T>(string where, string path) where T : class
    {
        if (Resources.Load<T>(path) is null)
            Report(where, $"there is no {typeof(T).Name} '{path}'");
    }
}
