using System.Numerics;

namespace Fairground.Shooter;

/// <summary>What a model shows.</summary>
public enum ModelType
{
    None = 0,
    Unit = 1,
    Weapon = 2,
    Item = 3,
}

/// <summary>From where one looks at a model.</summary>
public enum ModelPointType
{
    ThirdPerson = 0,
    FirstPerson = 1,
    Shop = 2,
}

/// <summary>Something that is shown on a unit, in its hands or as the unit itself.</summary>
public interface IModel
{
    /// <summary>Where hands that one sees as one's own hold it.</summary>
    Vector3 ParentPosition { get; }

    /// <inheritdoc cref="ParentPosition"/>
    Vector3 ParentEulerAngles { get; }

    Transform Transform { get; }

    IReadOnlyList<IIKElement> IKElements { get; }

    /// <summary>How a unit moves that holds it.</summary>
    AnimatorStates? Controller { get; }

    List<IIKElement> GetIKByType(IKType type);

    void SetParent(Transform parent, ModelPointType type);

    void DestroySelf();
}

public interface IWeaponModel
{
    Animator? Animator { get; }

    IModulesController ModulesController { get; }
}

/// <summary>The moving parts of a weapon.</summary>
public interface IModulesController
{
    /// <summary>Null when the weapon has no such part.</summary>
    IModule? GetModule(ModuleSlot slot);
}

public interface IModule
{
    /// <summary>The hand goes to where the part is, and not the other way round.</summary>
    bool MovePointToModule { get; }

    Transform? CurrentTransform { get; }

    /// <summary>How a hand holds it.</summary>
    Transform? HandPointPattern { get; }

    /// <param name="point">Null for its own place on the weapon.</param>
    void PutIntoPoint(Transform? point);
}
