namespace Fairground.Runtime;

/// <summary>What moves a unit, be it a player's or a bot's.</summary>
public interface IUnitController
{
    int Team { get; }
}
