namespace Fairground.Runtime;

/// <summary>What moves a unit, be it a player's or a bot's.</summary>
public interface IUnitController
{
    string Name { get; }

    Transform Transform { get; }

    int Team { get; }

    /// <summary>The player at this machine steers it.</summary>
    bool IsMine => false;

    /// <summary>Hears what the unit's weapons say.</summary>
    void AddSubscriberToWeapons(ISubscriber subscriber) { }
}
