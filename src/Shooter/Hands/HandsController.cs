namespace Fairground.Shooter;

/// <summary>Gives the player his hands when he begins.</summary>
public sealed class HandsController : Component
{
    public Transform? Point { get; set; }

    public string Path { get; set; } = "Models/Hands/HandsMilitary";

    protected override void OnStart()
    {
        if (Point is { } point)
            Resources.Load<SceneObject>(Path)?.Copy(point.Object);
    }
}
