namespace Fairground.Rookmere;

/// <summary>
/// Counts the player's experience, by which he unlocks outfits. What a match has brought waits until <see cref="ExpScreen"/>
/// has shown it.
/// </summary>
public sealed class ExpSystem : Component
{
    public const int PerLevel = 1000;

    const int ForPedestrian = 8, ForOfficer = 13, ForRival = 40, ForWin = 400, ForMatch = 40;

    /// <summary>Nobody gains so much, and there is room to count on.</summary>
    const int Most = 1_000_000_000;

    const string Key = "Exp";

    static readonly PerRun<State> state = new(() => new());

    public static int Exp => state.Value.Exp;

    /// <summary>0 until it is loaded.</summary>
    public static int Level => state.Value.Level;

    /// <summary>Gained, and not yet his.</summary>
    public static int Capacity => state.Value.Capacity;

    /// <summary>How far he is to the next level, with what he has gained.</summary>
    public static float RealProgress => Math.Clamp((Capacity + Exp % PerLevel) / (float)PerLevel, 0, 1);

    public static int RealLevel => (Exp + Capacity) / PerLevel;

    public static void Load()
    {
        state.Value.Exp = Math.Clamp(Preferences.Get(Key, 0), 0, Most);
        state.Value.Level = LevelOf(Exp);
    }

    public static void Save()
    {
        state.Value.Level = LevelOf(Exp);
        Preferences.Set(Key, Exp);
    }

    public static void AddExp(int gain) => state.Value.Capacity += gain;

    public static void AcceptExp()
    {
        state.Value.Exp = Math.Min(Exp + Capacity, Most);
        state.Value.Capacity = 0;
        Save();
    }

    protected override void OnEnable()
    {
        Load();
        Listen(GameComponent.OnGameEnd, static () => AddExp(ForMatch));
        Listen(GameComponent.OnGameWin, static () => AddExp(ForWin));
        Listen(NPCComponent.OnDeath, KillNPC);
        Listen(UnitComponent.OnDeath, KillUnit);
    }

    static void KillNPC(NPCComponent dead, UnitComponent? killer)
    {
        if (killer?.PController?.IsMine == true)
            AddExp(ForPedestrian);
    }

    // Whoever drowns or walks into the ring has himself to thank, and earns nothing by it.
    static void KillUnit(UnitComponent dead, UnitComponent? killer, DamageConfig? damageConfig)
    {
        if (killer?.PController?.IsMine == true && killer != dead)
            AddExp(dead.IsCop || dead.Gang is not null ? ForOfficer : ForRival);
    }

    static int LevelOf(int exp) => exp / PerLevel + 1;

    sealed class State
    {
        public int Exp, Level, Capacity;
    }
}
