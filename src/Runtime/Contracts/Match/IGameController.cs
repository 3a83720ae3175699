namespace Fairground.Runtime;

/// <summary>The course of a tower game, with all that it counts.</summary>
public interface IGameController
{
    /// <summary>With the length of the row of kills.</summary>
    Signal<float> OnPlayerKilledSomebody { get; }

    Signal<float> OnChangedSessionCoins { get; }

    Signal<float> OnChangedStageProgress { get; }

    Signal<long> OnChangedScore { get; }

    /// <summary>From a revival to the first tap: enemies wait so long.</summary>
    bool AfterRespawn { get; set; }

    bool DevMode { get; }

    /// <summary>For developers: won stages come again.</summary>
    bool LoopStage { get; }

    /// <summary>From 0 to 1.</summary>
    float StageProgress { get; set; }

    long DeathCounter { get; set; }

    /// <summary>Attempts that were begun.</summary>
    long TimesPlayed { get; set; }

    /// <summary>The row of kills, one soon after the other.</summary>
    long KillStreak { get; }

    /// <summary>Since the start of the program.</summary>
    long CoinsGotLong { get; set; }

    /// <inheritdoc cref="CoinsGotLong"/>
    long EnemyKillsLong { get; set; }

    /// <summary>Coins of this attempt. Each coin counts itself when it arrives.</summary>
    long SessionSpawnedCoins { get; set; }

    long Score { get; set; }

    long WinBattleCount { get; set; }

    long EndBattleCount { get; set; }

    /// <summary>Whole seconds of this attempt, without pauses.</summary>
    long BattleTime { get; }

    /// <summary>Where coins fly.</summary>
    RectTransform? CoinHolderTransform { get; set; }

    GameSettingsValdren GameSettings { get; }

    /// <param name="coinsInGame">They fly over the screen; else they are paid at once.</param>
    void AddCoins(int count, bool coinsInGame, bool withSound);

    void AddDeath();

    void SetScore(int count);
}

/// <summary>What a tower game gives, and how its stages are put together.</summary>
public sealed class GameSettingsValdren
{
    /// <summary>Seconds for which coins hang in the air before they fly.</summary>
    public float TimeBeforeCollectEffect { get; init; } = 0.5f;

    public float CoinGravityScale { get; init; } = 5;

    /// <summary>In units, from edge to edge.</summary>
    public float MinDistBetweenIslands { get; init; }

    /// <inheritdoc cref="MinDistBetweenIslands"/>
    public float MaxDistBetweenIslands { get; init; } = 5;

    public float MinCoinsFromChest { get; init; } = 3;

    public float MaxCoinsFromChest { get; init; } = 3;

    public float MinCoinsFromEnemy { get; init; } = 1;

    public float MaxCoinsFromEnemy { get; init; } = 3;

    /// <summary>How often, in percent, a stretch of a repeated stage is another one.</summary>
    public float PatternGenerationChance { get; init; } = 10;

    /// <summary>Score for each unit of new way.</summary>
    public float MovementPointsRate { get; init; } = 0.3333f;

    public Settings? Settings { get; init; }
}
