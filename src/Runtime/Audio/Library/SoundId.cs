namespace Fairground.Runtime;

/// <summary>The numbers of the sounds that all games share. A game's own begin at 100.</summary>
public static class SoundId
{
    public const int None = -1;
    public const int Merge = 1;
    public const int Depart = 2;
    public const int Coin = 3;
    public const int Buy = 4;
    public const int Unpack = 5;
    public const int BuyGems = 6;
    public const int Reward = 7;
    public const int Land = 8;
    public const int Return = 9;
    public const int Count = 10;
    public const int Resource = 11;
    public const int Click = 12;
    public const int Lift = 13;
    public const int WindowOpen = 14;
    public const int WindowClose = 15;
    public const int Remove = 16;
    public const int Error = 17;
    public const int Whoosh = 18;
    public const int LevelDone = 19;
    public const int LevelUp = 20;
    public const int Toggle = 21;
    public const int SliderTick = 22;
    public const int Pop = 23;
    public const int Splash = 24;
    public const int Defeat = 25;

    /// <summary>Rising notes, for things that happen in a row.</summary>
    public static readonly IReadOnlyList<int> Scale = [.. Enumerable.Range(30, CommonSounds.Scale.Count)];
}
