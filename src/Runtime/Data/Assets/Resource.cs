namespace Fairground.Runtime;

/// <summary>A numbered entry of a <see cref="ResourcesContainer"/>.</summary>
public interface IResource
{
    int ID { get; }

    string Path { get; }
}

/// <param name="path">The template's path below the folder of its container.</param>
public class Resource(int id, string path) : IResource
{
    public int ID { get; set; } = id;

    public string Path { get; set; } = path;
}
