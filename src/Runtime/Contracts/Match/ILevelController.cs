using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The level of a tower game.</summary>
public interface ILevelController
{
    /// <summary>Which light it lies in.</summary>
    int SeasonId { get; }

    /// <summary>Puts the player before the tower.</summary>
    void MoveValdrenToMenu();

    /// <summary>Puts the home island behind the end of the stage.</summary>
    void MoveMenuToEnd(bool nextLevel);

    /// <summary>Coins of an enemy or of a chest.</summary>
    void SpawnCollectedCoins(Vector3 position, Clamper count, float probability, bool enemy);

    /// <inheritdoc cref="SpawnCollectedCoins(Vector3, Clamper, float, bool)"/>
    void SpawnCollectedCoins(string coinResourceId, Vector3 position, int count);

    void SpawnSlobber(Vector3 position);

    void SpawnBlood(Vector3 position);
}
