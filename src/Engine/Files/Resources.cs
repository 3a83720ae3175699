namespace Fairground.Engine;

/// <summary>Everything authored, found by its path.</summary>
public static class Resources
{
    public static T? Load<T>(string path) where T : class => throw new NotImplementedException(path);
}
