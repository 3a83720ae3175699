namespace Fairground.Runtime;

/// <summary>What a map looks like.</summary>
public enum MapTheme
{
    Common = 0,
    Military = 1,
    Building = 2,
    Apocalyptic = 3,
}
