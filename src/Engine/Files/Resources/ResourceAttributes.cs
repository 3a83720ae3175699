namespace Fairground.Engine;

/// <summary>
/// On a method that makes something which all share, as a picture: it runs when the path is first asked for.
/// The resource belongs to the namespace of its class. A path that ends in a star stands for a whole family: the
/// method gets what the star stands for, and answers null when there is nothing of that name.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public class ResourceAttribute(string path) : Attribute
{
    public string Path => path;

    /// <summary>
    /// The static property or method of the same class that lists a family's names. Without it the family is
    /// missing where a whole folder is loaded.
    /// </summary>
    public string? Names { get; init; }
}

/// <summary>On a method that returns a tree to be copied. The path's last step is the object's name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : ResourceAttribute(path);
