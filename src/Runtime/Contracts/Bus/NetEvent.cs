namespace Fairground.Runtime;

/// <summary>What the machines of a match tell each other.</summary>
public enum NetEvent : byte
{
    None = 0,
    DestroyObject = 1,
    Damage = 2,
    FracturedExplosion = 3,
    GamePhase = 4,
    PlayerLoaded = 5,
    PlayersLoaded = 6,
    PlayerDead = 7,
    EndBattle = 8,
    PlayerInstatiated = 9,
    StartBattle = 10,
    PrepareToStartBattle = 11,
    Effect = 12,
    Respawn = 13,
    PlayerExit = 14,
    Timer = 15,
}
