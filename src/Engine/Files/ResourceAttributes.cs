namespace Fairground.Engine;

/// <summary>
/// On a method that makes something which all share, as a picture: it runs when the path is first asked for.
/// The resource belongs to the namespace of its class.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public class ResourceAttribute(string path) : Attribute
{
    public string Path => path;
}

/// <summary>On a method that returns a tree to be copied. The path's last step is the object's name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : ResourceAttribute(path);
