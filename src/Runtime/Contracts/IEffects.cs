using System.Numerics;

namespace Fairground.Runtime;

/// <summary>What has hit something.</summary>
public enum HitType
{
    None = -1,
    Bullet = 0,
    Explosion = 1,
    Melee = 2,
}

/// <summary>Sparks, splashes and smoke, by number.</summary>
public interface IEffects
{
    /// <summary>Holds the effects, and whatever else flies about for a moment.</summary>
    Transform Container { get; }

    /// <summary>A new one that isn't used again.</summary>
    void Play(int id, Transform transform, bool setParent);

    /// <summary>One that returns to the pool by itself; null when there is none of that number.</summary>
    Transform? Play(int id, Vector3 position, Quaternion rotation);

    /// <summary>What such a hit does to such a surface.</summary>
    void Play(HitType hit, Surface? material, Vector3 point, Vector3 normal);

    void Play(HitType hit, Hit raycastHit);

    void PutIntoPool(int id, Particles? particles);
}
