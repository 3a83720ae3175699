/*
 * Hooks onto the life found below the unit, once at its start, and turns each callback into a
 * state for UnitAnimatorController or a gesture of its animator, which is asked for anew each time
 * because it is null until the model has come.
 */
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
        life.OnChangeHPPercentCallback += _ => Flinch();
        life.OnChangeHPCallback += Tell;
        life.OnDeathCallback += () => unit.SetState(PlayerState.Knocked);
        life.OnDeathCallback += () => unit.AnimatorSystem?.Death();
        life.OnImprisonedCallback += () => unit.SetState(PlayerState.Imprisoned);
        life.OnRespawnCallback += _ => unit.AnimatorSystem?.Respawn();
        life.OnDeathCompleteCallback += () => unit.SetState(PlayerState.Dead);
    }

    // Nobody goes on working under blows.
    void Flinch()
    {
        unit.AnimatorSystem?.Hit();
        unit.GetBelow<InteractiveActor>()?.StopUseCurrentObject();
    }

    /// <summary>
    /// SetState also runs Release, so every change of life settles anew whether he can act.
    /// </summary>
    void Tell(Clamper hp)
    {
        unit.AnimatorSystem?.SetInjured(!hp.Peaked);
        unit.SetState(hp.Peaked ? PlayerState.Normal : PlayerState.Injured);
    }
}
