namespace Fairground.Runtime;

/// <summary>The player of a tower game.</summary>
public interface IPlayerValdren
{
    Transform TransformPlayer { get; }

    /// <summary>His face after a death.</summary>
    Picture ValdrenDeathSprite { get; }

    bool IsDead { get; }

    /// <summary>While false the camera stands still.</summary>
    bool CameraCanMove { get; set; }

    Signal OnPlayerDeath { get; }

    SpriteDrawer PlayerSkin { get; }

    /// <summary>The weapon in hand.</summary>
    WeaponValdrenType CurrentBonus { get; }

    /// <summary>Those of the present skin.</summary>
    DataWeaponsValdren? DataWeapons { get; }

    void DropShield();

    /// <summary>His weapon has hit that enemy.</summary>
    void OnBonusCollidedEnemy(SceneObject enemy);

    void OnEnemyDidHitWithAxe();

    void OnHitChestInFront();

    /// <summary>He has run into somebody who still lives.</summary>
    /// <param name="isBomber">Who then bursts.</param>
    void OnHitEnemyInFront(bool isBomber);

    void OnEnemyDidLandedOnHead();

    void OnHitByBombExplosion();

    /// <summary>Gives him a weapon, or the shield.</summary>
    /// <param name="fromStart">Quietly: he has it as the attempt begins.</param>
    void ApplyBonus(WeaponValdrenType bonusType, bool fromStart);

    /// <summary>The tap.</summary>
    void PerformMovement();

    T? FindComponent<T>() where T : class;

    /// <summary>Back to the first weapon.</summary>
    void DropCurrentWeapon();
}
