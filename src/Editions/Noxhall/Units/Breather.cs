namespace Fairground.Noxhall;

/// <summary>
/// After a blow at somebody the hunter wipes his tool: time enough to get away. Nobody strikes before or after the match.
/// </summary>
public sealed class Breather : BehaviourBase
{
    const string Reason = "breather";

    /// <summary>Of his usual speed.</summary>
    const float Slowness = 0.35f;

    UnitAnimatorController? unit;
    SimpleDamage? damage;
    IActor? actor;
    double restsUntil;

    public float Seconds { get; set; } = 3.5f;

    protected override void OnStart()
    {
        unit = Get<UnitAnimatorController>();
        damage = GetBelow<SimpleDamage>();
        actor = GetBelow<IActor>();
        damage?.OnAttackDoDamage += Rest;
    }

    protected override void OnUpdate() => damage?.IsPaused = unit is { CanAct: false } || Time.Now < restsUntil || HasHandsFull;

    // Whoever carries somebody can't strike. Doors and half mended things he can only use by striking them.
    bool HasHandsFull =>
        actor?.CurrentInteractive is { } and not IInterestPointAI { TypePoint: PriorityTable.Door or PriorityTable.Interactive };

    void Rest(IDamageProcessor victim)
    {
        if (!victim.HasActor)
            return;
        restsUntil = Time.Now + Seconds;
        unit?.SetPace(Reason, Slowness, Seconds);
    }
}
