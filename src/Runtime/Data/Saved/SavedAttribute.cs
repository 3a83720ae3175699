namespace Fairground.Runtime;

/// <summary>
/// On a property of a record or a table: it is stored under that key and read back from it. What needs more than that
/// is written in Serialize and Deserealize, which go on when all such properties are done.
/// <para>
/// A number can have bounds: what playing allows. A file may say anything, and one that is out of bounds is read as the nearest
/// within them. A bound is a number, or the name of a property that knows it: <c>Most = nameof(LastLevel)</c>.
/// </para>
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SavedAttribute(string key) : Attribute
{
    public string Key => key;

    /// <summary>Without it 0 for what has a <see cref="Most"/>.</summary>
    public object? Least { get; set; }

    /// <summary>For places, levels and grades. What can be gained without end has none.</summary>
    public object? Most { get; set; }
}
