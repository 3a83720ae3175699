namespace Fairground.Runtime;

/// <summary>When an <see cref="Instantiator"/> works by itself.</summary>
public enum Method
{
    None = 0,
    AtWake = 1,
    AtStart = 2,
}

/// <summary>Fills a scene with copies of all templates of one resource folder.</summary>
public sealed class Instantiator : BehaviourBase, ISender
{
    public string Path { get; set; } = "UI/Battle";

    /// <summary>Below this object, else on top of the scene.</summary>
    public bool SetParent { get; set; } = true;

    /// <summary>Leaves out what the scenes have already, by name.</summary>
    public bool Check { get; set; }

    public Method Method { get; set; } = Method.AtStart;

    /// <summary>Its copies lie over those of this one, whichever came first.</summary>
    public Instantiator? Front { get; set; }

    /// <summary>One for each template; null where it was left out.</summary>
    public IReadOnlyList<SceneObject?> Instantiated { get; private set; } = [];

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description
    {
        get => $"[Instantiator] {Name}";
        set => Object.Name = value;
    }

    public static Instantiator Create(SceneObject host, string path)
    {
        var instantiator = host.Add<Instantiator>();
        instantiator.Path = path;
        return instantiator;
    }

    public void Instantiate()
    {
        var copies = new List<SceneObject?>();
        foreach (var template in Resources.LoadAll<SceneObject>(Path))
            copies.Add(Check && Exists(template.Name) ? null : template.Copy(SetParent ? Object : null));
        Instantiated = copies;
        foreach (var copy in Front?.Instantiated ?? [])
            copy.Alive()?.MoveToFront();
    }

    /// <summary>Also answers that component of each copy. Who has none is logged.</summary>
    public IReadOnlyList<T?> InstantiateAll<T>() where T : class
    {
        Instantiate();
        return [.. Instantiated.Select(ComponentOf<T>)];
    }

    /// <summary>Takes away its copies and itself.</summary>
    public void DestroyAll()
    {
        foreach (var copy in Instantiated)
            copy?.Destroy();
        Destroy();
    }

    protected override void OnWake()
    {
        if (Method == Method.AtWake)
            Instantiate();
    }

    protected override void OnStart()
    {
        if (Method == Method.AtStart)
            Instantiate();
    }

    static T? ComponentOf<T>(SceneObject? copy) where T : class
    {
        var found = copy?.Get<T>();
        if (copy is not null && found is null)
            Log.Info($"Instantiated object '{copy.Name}' has not component '{typeof(T).Name}'", copy);
        return found;
    }

    static bool Exists(string name) => Scenes.All<Transform>().Exists(transform => transform.Name == name);
}
