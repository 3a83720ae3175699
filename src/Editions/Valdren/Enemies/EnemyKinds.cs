namespace Fairground.Valdren;

/// <summary>How a kind of enemy hurts.</summary>
enum Attack
{
    None,

    /// <summary>Strikes whoever is within reach and not above the blow.</summary>
    Swing,

    /// <summary>Low along the ground: be in the air.</summary>
    Throw,

    /// <summary>In an arc, to where the hero stands: be gone.</summary>
    Lob,

    /// <summary>Runs at the hero and bursts.</summary>
    Charge,

    /// <summary>Hurts whoever moves into it.</summary>
    Touch,

    /// <summary>Does nothing until it is hit; then it bursts, and takes its neighbours along.</summary>
    Burst,
}

/// <summary>One row says all about a kind of enemy. Heights are in units, reach is in places, times are in seconds.</summary>
/// <param name="Reach">He gives his sign when the hero stands that near.</param>
/// <param name="Sign">Between the first sign and the blow. Nothing hurts without one.</param>
sealed record EnemyKind(EnemyTypeValdren Type, char Letter, int Health, float Height, Attack Attack, int Reach, float Sign, float Rest)
{
    /// <summary>A chest stands in the way like an enemy, and opens when it is hit.</summary>
    public ChestType Chest { get; init; }

    /// <summary>Whoever lands on it is hurt.</summary>
    public bool IsSpiked { get; init; }

    /// <summary>Weapons that come lower than this are turned away.</summary>
    public float ShieldHeight { get; init; }

    /// <summary>How high above the ground he hovers.</summary>
    public float Hover { get; init; }

    /// <summary>Blows reach this high above his feet.</summary>
    public float BlowHeight { get; init; } = 1.5f;

    /// <summary>Every second time he does this instead.</summary>
    public Attack Other { get; init; }

    /// <summary>What is left of him after the first hit.</summary>
    public EnemyTypeValdren Below { get; init; }

    public bool IsChest => Chest != ChestType.None;

    public bool IsBoss => Type is >= EnemyTypeValdren.Boss1 and <= EnemyTypeValdren.Boss5;

    /// <summary>From his middle to his side.</summary>
    public float HalfWidth => IsBoss ? 1.5f : Health >= 3 ? 0.9f : 0.6f;
}

static class EnemyKinds
{
    static readonly EnemyKind[] all =
    [
        //                                     hits height                reach sign   rest
        new(EnemyTypeValdren.Simple,    's',   1,   1.5f,  Attack.Swing,  1,    1.0f,  1.0f),
        new(EnemyTypeValdren.Helmet,    'h',   1,   1.6f,  Attack.Swing,  1,    1.0f,  1.0f) { IsSpiked = true },
        new(EnemyTypeValdren.Shielder,  'd',   1,   1.6f,  Attack.Swing,  1,    1.1f,  1.0f) { ShieldHeight = 1.6f },
        new(EnemyTypeValdren.Zinger,    'z',   1,   1.1f,  Attack.Touch,  0,    0,     0) { Hover = 2.2f, IsSpiked = true },
        new(EnemyTypeValdren.Sword,     'w',   2,   1.7f,  Attack.Swing,  1,    0.8f,  0.9f),
        new(EnemyTypeValdren.Spear,     'p',   1,   1.6f,  Attack.Swing,  2,    1.1f,  1.1f),
        new(EnemyTypeValdren.Axe,       'a',   1,   1.6f,  Attack.Throw,  3,    0.9f,  1.5f),
        new(EnemyTypeValdren.Bomber,    'b',   1,   1.6f,  Attack.Lob,    3,    0.8f,  2.0f),
        new(EnemyTypeValdren.Big,       'B',   3,   2.5f,  Attack.Swing,  1,    1.1f,  1.0f) { BlowHeight = 2.2f },
        new(EnemyTypeValdren.Kamikaze,  'k',   1,   1.4f,  Attack.Charge, 3,    0.9f,  0),
        new(EnemyTypeValdren.Mace,      'm',   2,   1.8f,  Attack.Swing,  1,    1.2f,  1.1f) { BlowHeight = 3.4f },
        new(EnemyTypeValdren.BigJaw,    'j',   2,   1.3f,  Attack.Swing,  1,    0.9f,  0.9f) { IsSpiked = true },
        new(EnemyTypeValdren.KinHelmet, 'K',   2,   1.7f,  Attack.Swing,  1,    1.0f,  1.0f)
            { IsSpiked = true, Below = EnemyTypeValdren.Simple },
        new(EnemyTypeValdren.Bomb,      'o',   1,   1.2f,  Attack.Burst,  -1,   1.2f,  0),
        new(EnemyTypeValdren.Boss1,     '1',   8,   4,     Attack.Throw,  4,    1.1f,  1.4f),
        new(EnemyTypeValdren.Boss2,     '2',   9,   4,     Attack.Swing,  2,    1.0f,  1.0f) { IsSpiked = true, BlowHeight = 2.2f },
        new(EnemyTypeValdren.Boss3,     '3',   10,  4,     Attack.Lob,    4,    0.8f,  1.1f),
        new(EnemyTypeValdren.Boss4,     '4',   10,  4,     Attack.Throw,  4,    0.9f,  1.2f) { ShieldHeight = 1.5f },
        new(EnemyTypeValdren.Boss5,     '5',   14,  4.2f,  Attack.Throw,  4,    0.85f, 1.0f) { Other = Attack.Lob },
        new(EnemyTypeValdren.None,      '$',   1,   1.3f,  Attack.None,   -1,   0,     0) { Chest = ChestType.SmallGold, ShieldHeight = 9 },
        new(EnemyTypeValdren.None,      'W',   1,   1.5f,  Attack.None,   -1,   0,     0) { Chest = ChestType.Weapon, ShieldHeight = 9 },
    ];

    public static EnemyKind Of(EnemyTypeValdren type) => Array.Find(all, kind => kind.Type == type)!;

    /// <summary>Null for letters of other things.</summary>
    public static EnemyKind? Of(char letter) => Array.Find(all, kind => kind.Letter == letter);
}
