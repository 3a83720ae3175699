using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>Carries the camera to where a level wants it.</summary>
public sealed class CameraSystemQuiblo : Component
{
    public void SetPosition(Vector3 position) => Transform.Position = position;
}
