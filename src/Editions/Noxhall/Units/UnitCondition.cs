namespace Fairground.Noxhall;

/// <summary>Tells a unit how it goes with its life, and lets one see it.</summary>
public sealed class UnitCondition : BehaviourBase
{
    UnitAnimatorController unit = null!;

    protected override void OnStart()
    {
        unit = Get<UnitAnimatorController>()!;
        if (GetBelow<SimpleHPSystem>() is not { } life)
            return;
        life.OnChangeHPCallback += Hit;
        life.OnDeathCallback += () => unit.SetState(PlayerState.Knocked);
        life.OnDeathCallback += () => unit.AnimatorSystem?.Death();
        life.OnImprisonedCallback += () => unit.SetState(PlayerState.Imprisoned);
        life.OnRespawnCallback += _ => unit.AnimatorSystem?.Respawn();
        life.OnDeathCompleteCallback += () => unit.SetState(PlayerState.Dead);
    }

    void Hit(Clamper hp)
    {
        if (!hp.Peaked)
        {
            unit.AnimatorSystem?.Hit();
            // Nobody goes on working under blows.
            unit.GetBelow<InteractiveActor>()?.StopUseCurrentObject();
        }
        unit.AnimatorSystem?.SetInjured(!hp.Peaked);
        unit.SetState(hp.Peaked ? PlayerState.Normal : PlayerState.Injured);
    }
}
