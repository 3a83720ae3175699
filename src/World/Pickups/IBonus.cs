namespace Fairground.World;

/// <summary>A thing to pick up, by the word that says what it does.</summary>
public interface IBonus
{
    string Type { get; }
}
