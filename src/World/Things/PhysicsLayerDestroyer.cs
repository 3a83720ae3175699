namespace Fairground.World;

/// <summary>The first thing of a layer that comes takes others out of the world, a moment later. No game uses it yet.</summary>
public sealed class PhysicsLayerDestroyer : Component, ITriggerEnter
{
    bool destroyed;

    /// <summary>Without one nothing happens.</summary>
    public Layer? Layer { get; set; }

    /// <summary>In seconds.</summary>
    public float Delay { get; set; }

    /// <summary>Objects, or only some of what they are made of.</summary>
    public List<SceneThing> Things { get; } = [];

    void ITriggerEnter.OnTriggerEnter(Collider other)
    {
        if (destroyed || Layer is not { } layer || other.Object.Layer != layer)
            return;
        destroyed = true;
        foreach (var thing in Things)
            thing.Destroy(Delay);
    }
}
