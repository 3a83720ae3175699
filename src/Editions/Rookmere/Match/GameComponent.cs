using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Where the systems of the city meet: what happens in a match, and what all of them know about it. No system calls
/// another one.
/// </summary>
public sealed class GameComponent : Runtime.GameComponent
{
    static readonly PerRun<MatchState> match = new(() => new());

    /// <summary>The player's unit stands in the street; his rivals are still to come.</summary>
    public static readonly Signal OnGameReady = new();

    public static readonly Signal OnGameStart = new();

    /// <summary><see cref="OnGameEnd"/> follows at once.</summary>
    public static readonly Signal OnGameWin = new();

    public static readonly Signal OnGameEnd = new();

    /// <summary>The player leaves for the menu.</summary>
    public static readonly Signal OnGameMenu = new();

    public static readonly Signal OnGameRevive = new();

    /// <summary>The player took what makes the police forget one star.</summary>
    public static readonly Signal LoseStar = new();

    /// <summary>With how much the match has earned more.</summary>
    public static readonly Signal<int> OnMoneyAdd = new();

    /// <summary>Where the player's own unit is.</summary>
    public static Vector3 MyPosition { get => match.Value.MyPosition; set => match.Value.MyPosition = value; }

    public static LevelConfig? CurrentLevelConfig { get => match.Value.Level; set => match.Value.Level = value; }

    public static MapComponent? CurrentMap { get => match.Value.Map.Alive(); set => match.Value.Map = value; }

    /// <summary>The number of the loaded map's scene; 0 while there is none.</summary>
    public static int CurrentMapScene { get => match.Value.MapScene; set => match.Value.MapScene = value; }

    /// <summary>The player's own.</summary>
    public static UnitComponent? CurrentUnit { get => match.Value.Unit.Alive(); set => match.Value.Unit = value; }

    /// <summary>He has outlived all rivals: nothing can take his place from him any more.</summary>
    public static bool HasWon { get => match.Value.HasWon; set => match.Value.HasWon = value; }

    /// <summary>How many stars the police give the player.</summary>
    public static int Wanted { get => match.Value.Wanted; set => match.Value.Wanted = value; }

    /// <summary>What the match has earned so far.</summary>
    public static int MoneyBonus
    {
        get => match.Value.Money;
        set
        {
            var more = value - match.Value.Money;
            match.Value.Money = value;
            if (more > 0)
                OnMoneyAdd.Raise(more);
        }
    }

    /// <summary>So much of that the player has already.</summary>
    public static int MoneyPaid { get => match.Value.MoneyPaid; set => match.Value.MoneyPaid = value; }

    /// <summary>So much he has got for his place, be it the last one or not.</summary>
    public static double ExperiencePaid { get => match.Value.ExperiencePaid; set => match.Value.ExperiencePaid = value; }

    /// <summary>The match is among those that he has played.</summary>
    public static bool IsCounted { get => match.Value.IsCounted; set => match.Value.IsCounted = value; }

    /// <summary>Kills that followed each other closely.</summary>
    [NotAuthored]
    public int WantedKills { get; set; }

    /// <summary>Seconds in which the next one still counts as such.</summary>
    [NotAuthored]
    public float WantedKillsTimer { get; set; }

    [NotAuthored]
    public int CopKills { get; set; }

    sealed class MatchState
    {
        public Vector3 MyPosition;
        public LevelConfig? Level;
        public MapComponent? Map;
        public int MapScene;
        public UnitComponent? Unit;
        public int Wanted;
        public int Money, MoneyPaid;
        public double ExperiencePaid;
        public bool IsCounted, HasWon;
    }
}
