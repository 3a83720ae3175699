namespace Fairground.Valdren;

/// <summary>Whoever stands in the player's way. All ways to hurt him end in <see cref="GetDamage"/>.</summary>
public interface IEnemyValdren
{
    EnemyTypeValdren Type { get; }

    /// <summary>From his first sign to the end of the blow.</summary>
    bool IsAttacking { get; set; }

    bool IsDead { get; }

    Transform TransformEmemy { get; }

    void AskForEmotion(EnemyEmotionTypeValdren type, int posibilityPercent);

    void GetDamage(float damage);

    T? FindComponent<T>() where T : class;

    int InstanceNumber { get; }

    void Kill();

    /// <summary>The player has landed on his head.</summary>
    void OnHitByPlayerWeapon(float damage);

    void OnHitByThrowingWeapon(float damage);
}

/// <summary>An enemy that bursts.</summary>
public interface IEnemyBombValdren
{
    Transform TransformEmemyBomb { get; }

    void CallExplode(float delay);

    T? FindComponent<T>() where T : class;

    int InstanceNumber { get; }
}

public interface IChestValdren;
