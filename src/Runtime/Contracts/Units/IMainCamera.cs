using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The camera through which the player sees the world, and the rig that carries it.</summary>
public interface IMainCamera
{
    /// <summary>What a sight does to the view; null while there is none.</summary>
    ICameraEffecter? Effecter => null;

    Camera Camera { get; }

    /// <summary>The rig's. All steer by its yaw.</summary>
    Transform Transform { get; }

    /// <summary>The point of the world that one aims at.</summary>
    Vector3 PointFromCamera => Vector3.Zero;

    /// <summary>A rig that follows nobody ignores it.</summary>
    void SetTarget(Transform target) { }
}

public interface ICameraEffecter : ISubscriber
{
    /// <summary>One looks through a sight.</summary>
    bool InZoom { get; }

    /// <summary>How much one sees, between the sight and the bare eye.</summary>
    Clamper ZoomFOV { get; }
}
