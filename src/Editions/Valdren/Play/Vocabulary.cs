namespace Fairground.Valdren;

// What the play has words for. The numbers stand in saved files and messages.

public enum EnemyTypeValdren
{
    None = 0,
    Bomber = 1,
    Big = 2,
    Shielder = 3,
    Simple = 4,
    Sword = 5,
    Axe = 6,
    Boss1 = 7,
    Boss2 = 8,
    Boss3 = 9,
    Boss4 = 10,
    Boss5 = 11,
    Bomb = 12,
    Helmet = 13,
    BigJaw = 14,
    Zinger = 15,
    KinHelmet = 16,
    Spear = 17,
    Kamikaze = 18,
    Mace = 19,
}

public enum EnemyEmotionTypeValdren
{
    PlayerDeath = 0,
    EnemyDeath = 1,
    NearDeath = 2,
    PlayerApproaching = 3,
    BigPunched = 4,
}

/// <summary>Whom a boss keeps in his cage.</summary>
public enum AllyTypeValdren
{
    None = 0,
    Princess = 1,
    Falcon = 2,
    Archer = 3,
    Fairy = 4,
    Wizard = 5,
}

/// <summary>Moments at which a friend shows what he feels. No game uses it yet.</summary>
public enum AllyEmotionTypeValdren
{
    PlayerDeath = 0,
    EnemyDeath = 1,
    NearDeath = 2,
    PlayerApproaching = 3,
    BigPunched = 4,
}

public enum SayTextTypeValdren
{
    None = 0,
    SaveMe = 1,
    Thanks = 2,
}

public enum DeathType
{
    None = -1,

    /// <summary>Into a hole.</summary>
    Splash = 0,

    /// <summary>Thrown off.</summary>
    Fly = 1,
    Bang = 2,
    HitMill = 3,
    EnemyHit = 4,
}

public enum ChestType
{
    None = 0,

    /// <summary>The smith's: a new weapon, or a better one.</summary>
    Weapon = 1,
    KingGift = 2,
    KingGiftx2 = 3,

    /// <summary>The one that stands in the way.</summary>
    SmallGold = 4,
    BigGold = 5,
    Quest = 6,
    QuestSecond = 7,
    Steel = 8,
    Ghost = 9,
    Epic = 10,
    Uncommon = 11,
    Initial = 12,
    Rusty = 13,

    /// <summary>The boss's.</summary>
    LevelFinal = 14,
    ValdrenWeapon = 15,
}

/// <summary>What colliders of the play are tagged with.</summary>
public static class Tags
{
    public const string PLAYER_TAG = "Player";
    public const string ENEMY_TAG = "Enemy";
    public const string CHEST_TAG = "Chest";
    public const string ISLAND_TAG = "Island";
    public const string FALLING_BRICKS_TAG = "FallingBricks";
    public const string LEVEL_GENERATOR_TAG = "LevelGenerator";
    public const string DEATH_ZONE_TAG = "DeathZone";
    public const string THROWING_WEAPON_TAG = "ThrowingWeapon";
    public const string MILL_TAG = "Mill";
    public const string TOWER_TAG = "Tower";
    public const string FRIEND_RECORD = "FriendIndicator";
    public const string PARALAX_OBJECTS = "Paralax";
    public const string BOMB = "Bomb";
}
