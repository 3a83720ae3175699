using System.Numerics;

namespace Fairground.World;

// What else can happen to a thing that is hit. A CrashableObject finds these on its own object and tells them first.

/// <summary>Loses splinters where it is hit.</summary>
public interface IShatter
{
    void Shatter(Vector3 point);
}

/// <summary>Breaks along lines of its own.</summary>
public interface IFractured
{
    /// <summary>-1 for one that no list knows.</summary>
    int Id { get; }

    string Name { get; }

    void Explode(Vector3 point, float force);

    /// <param name="explosionTemplates">With the effects that belong to it.</param>
    /// <param name="alsoFree">Pieces that have come off already fly on.</param>
    /// <param name="checkStructure">What hangs in the air afterwards falls.</param>
    void Explode(Vector3 point, float force, float radius, bool sound, bool explosionTemplates, bool alsoFree, bool checkStructure);
}

/// <summary>Counts its wounds itself.</summary>
public interface IDestructible
{
    void ApplyDamage(int damage);
}

/// <summary>Is told when the thing is broken.</summary>
public interface IDamageableObject : ISubscriber;

/// <summary>A service that makes pieces of things.</summary>
public interface IExploder
{
    void ExplodeObjects(params SceneObject[] things);
}
