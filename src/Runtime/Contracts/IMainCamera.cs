namespace Fairground.Runtime;

/// <summary>The camera through which the player sees the world.</summary>
public interface IMainCamera
{
    Camera Camera { get; }

    Transform Transform { get; }
}
