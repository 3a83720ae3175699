/*
 * Takes a unit out of the match when its actor completes or fails at an exit. The base class ties
 * the processor to the complete and fail methods, and OnStart adds OnPreComplete where the
 * processor offers it. All three ask CanExecute first, and failing ends in completing, so a death
 * here counts for the objective too.
 */
namespace Fairground.Noxhall;

/// <summary>A way out: whoever completes the last objective here leaves the match. Who fails leaves it dead.</summary>
public sealed class QuestObjectExit : QuestObject
{
    IManagedDependentActionObject? dependent;

    public override void OnProcessorCompleteActor(IActor? actor)
    {
        if (!CanExecute(actor))
            return;
        // Before DoComplete, because that may end the match.
        if (Quest is { IsLast: true })
            UnitOf(actor)?.SetActive(false);
        DoComplete(actor, changeAvailable: true);
    }

    public override void OnProcessorFailActor(IActor? actor)
    {
        if (!CanExecute(actor))
            return;
        // CanExecute refuses a null actor, so there is one here.
        actor!.SuddenDeath();
        OnProcessorCompleteActor(actor);
    }

    /// <summary>He is on his way, and seen no longer.</summary>
    public void OnPreCompleteActor(IActor? actor)
    {
        if (!CanExecute(actor) || Quest is not { IsLast: true } || UnitOf(actor) is not { } unit)
            return;
        Debug("Disabling player on PreComplete".Color("magenta"));
        unit.Transform.Object.Active = false;
        StaticType.UI.Reaction(Message.PlayerPreEscaped, unit);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Processor is only set by the base's OnStart, so that has to run first.
        dependent = Processor as IManagedDependentActionObject;
        dependent?.OnPreComplete += OnPreCompleteActor;
    }

    protected override void OnDestroy()
    {
        dependent?.OnPreComplete -= OnPreCompleteActor;
        base.OnDestroy();
    }

    bool CanExecute(IActor? actor)
    {
        // A processor with OnPreComplete is let through even when the exit isn't available; only
        // the team counts then.
        if (!Available && dependent is null)
        {
            Ignore("unavailability");
            return false;
        }
        if (actor?.Team == Team)
            return true;
        Ignore("invalid team");
        return false;
    }

    static IUnitController? UnitOf(IActor? actor) => actor?.Transform.Object.Parent?.Get<IUnitController>();
}
