namespace Fairground.Bench;

/// <summary>Destroys 100 objects and creates 100 in each frame.</summary>
sealed class Spawner : Component
{
    protected internal override void OnUpdate()
    {
        foreach (var child in Object.Children)
            child.Destroy();
        for (var i = 0; i < 100; i++)
            Object.Add(new SceneObject { new Mover() });
    }
}
