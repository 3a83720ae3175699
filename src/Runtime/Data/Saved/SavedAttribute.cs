namespace Fairground.Runtime;

/// <summary>
/// On a property of a record or a table: it is stored under that key and read back from it. What needs more than that
/// is written in Serialize and Deserealize, which go on when all such properties are done.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SavedAttribute(string key) : Attribute
{
    public string Key => key;
}
