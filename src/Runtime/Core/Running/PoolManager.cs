/*
 * Keeps unused components in one queue per kind, so that they can be used again instead of being
 * copied anew. PutIntoPool switches a thing off, hangs it under the pool and queues it; the Get
 * methods take the oldest one out and switch it on. With a template or its path, an empty queue
 * leads to a fresh copy, which joins the pool only once it is put there.
 */
namespace Fairground.Runtime;

public sealed class PoolManager : StaticBehaviour, IPool
{
    readonly Dictionary<string, Queue<Component>> poolDictionary = [];

    /// <summary>Where things lie while nobody uses them.</summary>
    public new Transform? Pool { get; set; }

    public override StaticType StaticType => StaticType.Pool;

    /// <summary>It still hangs where it lay. Null when nothing of that kind lies there.</summary>
    public T? Get<T>(string kind) where T : Component
    {
        var thing = Take(kind);
        thing?.Object.Active = true;
        return thing as T;
    }

    public T? Get<T>(string kind, T template) where T : Component => GetIntoScene<T>(kind) ?? template.Copy();

    public T? Get<T>(string kind, string templatePath) where T : Component
    {
        if (GetIntoScene<T>(kind) is { } pooled)
            return pooled;
        var template = ResourcesLoader?.Load<T>(templatePath);
        if (template is null)
            Log.Error($"There is no template '{templatePath}' with a {typeof(T).Name} to fill the pool '{kind}'.", this);
        return template?.Copy();
    }

    public void PutIntoPool<T>(string kind, T thing) where T : Component
    {
        thing.Object.Active = false;
        // While Pool is null, things hang under this behaviour's own transform.
        thing.Object.SetParent((Pool ?? Transform).Object, keepWorldPlace: false);
        var list = GetList(kind);
        // A thing queued twice would be handed to two users.
        if (!list.Contains(thing))
            list.Enqueue(thing);
    }

    // A used thing leaves with the scene as a new copy does, and not with the pool.
    T? GetIntoScene<T>(string kind) where T : Component
    {
        if (Take(kind) is not { } thing)
            return null;
        Scenes.Main.Add(thing.Object);
        thing.Object.Active = true;
        return thing as T;
    }

    Component? Take(string kind)
    {
        var list = GetList(kind);
        while (list.TryDequeue(out var thing))
        {
            // Things that are leaving are dropped from the queue for good, and the next oldest is
            // tried.
            if (!thing.IsLeaving)
                return thing;
        }
        return null;
    }

    Queue<Component> GetList(string kind)
    {
        if (!poolDictionary.TryGetValue(kind, out var list))
            poolDictionary.Add(kind, list = new Queue<Component>());
        return list;
    }
}
