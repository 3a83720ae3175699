namespace Fairground.Runtime;

/// <summary>How many fight on each side.</summary>
public enum GameMode
{
    Solo = 0,
    Duet = 1,
    Squad = 2,
}
