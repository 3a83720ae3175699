namespace Fairground.Rookmere;

/// <summary>
/// Counts the player's experience, by which he unlocks outfits. What a match has brought waits until <see cref="ExpScreen"/>
/// has shown it.
/// </summary>
public sealed class ExpSystem : Component
{
    public const int PerLevel = 1000;

    const int ForPedestrian = 8, ForOfficer = 13, ForRival = 40, ForWin = 400, ForMatch = 40;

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
        var (exp, gain) = (Kept.Experience.Value, Kept.NewExperience.Value);
        (state.Value.Exp, state.Value.Level, state.Value.Capacity) = (exp, LevelOf(exp), gain);
    }

    public static void Save()
    {
        state.Value.Level = LevelOf(Exp);
        (Kept.Experience.Value, Kept.NewExperience.Value) = (Exp, Capacity);
    }

    public static void AddExp(int gain) => Kept.NewExperience.Value = state.Value.Capacity += gain;

    public static void AcceptExp()
    {
        state.Value.Exp += Capacity;
        state.Value.Capacity = 0;
        Save();
    }

    protected override void OnEnable()
    {
        Load();
        Listen(GameComponent.OnGameEnd, static () => AddExp(ForMatch));
        Listen(GameComponent.OnGameWin, static () => AddExp(GameComponent.CurrentUnit is { Lives: > 0 } ? ForWin : 0));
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
