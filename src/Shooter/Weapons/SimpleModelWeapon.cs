namespace Fairground.Shooter;

/// <summary>How a weapon lies in the hands.</summary>
public sealed class SimpleModelWeapon : Component
{
    /// <summary>Its place in the hand, as seen from there.</summary>
    public Transform? Point { get; set; }

    /// <summary>Where the hands belong.</summary>
    public List<IIKElement> IKElements { get; } = [];
}
