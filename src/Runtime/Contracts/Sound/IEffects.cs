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

    /// <summary>Where a thing is, or on the thing itself.</summary>
    void Play(int id, Transform transform, bool setParent);

    /// <summary>
    /// Null when there is none of that number. It returns to the pool by itself, unless its
    /// <see cref="PutIntoPullByTimer"/> is disabled.
    /// </summary>
    Transform? Play(int id, Vector3 position, Quaternion rotation);

    /// <summary>What such a hit does to such a surface.</summary>
    void Play(HitType hit, Surface? material, Vector3 point, Vector3 normal);

    void Play(HitType hit, Hit raycastHit);

    void PutIntoPool(int id, Particles? particles);
}
