namespace Fairground.World;

/// <summary>A thing in the world that a unit can take, by touch or by use.</summary>
public interface IPickUpItem
{
    /// <summary>It was taken: nothing bumps into it any more.</summary>
    void PickUp();

    /// <summary>It lies in the world again.</summary>
    void Drop();

    /// <summary>True when the unit has taken it.</summary>
    bool Interact(IUnitController unit);
}

/// <summary>What a thing that one has taken changes.</summary>
public interface IPickUpSettings
{
    string Name { get; }

    ImpactType Type { get; }

    BuffInteractorType InteractorType { get; }

    Settings Settings { get; }
}

/// <summary>Knows all these changes by name.</summary>
public interface IPickUpStorage
{
    IPickUpSettings? GetSettings(string name);
}

/// <summary>A pickup listens to those of these that are part of it.</summary>
public interface IPickUpSender : ISender;

/// <summary>A pickup tells those of these that are part of it.</summary>
public interface IPickUpSubscriber : ISubscriber;

/// <summary>How long a change lasts.</summary>
public enum ImpactType
{
    None = 0,
    Permanent = 1,
    Periodic = 2,
    Timer = 3,
}

/// <summary>Whom or what a change is for.</summary>
public enum BuffInteractorType
{
    None = 0,
    Unit = 1,
    Weapon = 2,
}
