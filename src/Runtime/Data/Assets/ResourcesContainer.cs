using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Makes things of one kind from their numbers: effects, shells, hideouts.</summary>
public abstract class ResourcesContainer : StaticBehaviour
{
    readonly Dictionary<int, SceneObject?> loadedResources = [];
    Dictionary<int, IResource>? dictionary;

    /// <summary>What is made hangs below it; at first the container itself.</summary>
    public Transform Container { get => field.Alive() ?? Transform; set; } = null!;

    /// <summary>The folder of the templates.</summary>
    public string Path { get; set; } = "FX/";

    public IReadOnlyList<IResource> Resources => GetResources;

    /// <summary>Of several with one number the first counts.</summary>
    public IReadOnlyDictionary<int, IResource> Dictionary
    {
        get
        {
            if (dictionary is not null)
                return dictionary;
            dictionary = [];
            foreach (var resource in Resources)
                dictionary.TryAdd(resource.ID, resource);
            return dictionary;
        }
    }

    protected abstract IReadOnlyList<IResource> GetResources { get; }

    public SceneObject? Instantiate(int id, Vector3 position, Quaternion rotation, params object?[] instantiationData) =>
        InstantiateResource(id, position, rotation);

    /// <summary>Null for an unknown number, and where the template is missing.</summary>
    public SceneObject? InstantiateResource(int id, Vector3 position, Quaternion rotation)
    {
        if (!Dictionary.TryGetValue(id, out var resource))
            return null;
        var path = Path + resource.Path;
        if (!loadedResources.TryGetValue(id, out var template))
            loadedResources.Add(id, template = ResourcesLoader?.Load<SceneObject>(path));
        if (template is null)
        {
            Log.Error($"Loading error: '{path}'", this);
            return null;
        }
        return template.Copy(position, rotation, Container.Object);
    }
}
