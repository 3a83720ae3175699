namespace Fairground.Tarnvey;

/// <summary>There is one way to play: three against three, and everybody comes back.</summary>
static class GameModes
{
    [Resource("Entities/Modes/Squad")]
    static GameModeParameters Squad() => new(GameMode.Squad, Players: 3, Respawns: int.MaxValue);
}
