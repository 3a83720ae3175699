namespace Fairground.Noxhall;

/// <summary>A boat that is pumped dry. A bot needs 17 seconds.</summary>
public sealed class InteractiveProcessorMGBoat : InteractiveSimpleProcessorManaged
{
    const float Interval = 0.5f, Step = 0.03f;

    Routine? simulation;

    public override void Simulate(params object?[] parameters)
    {
        simulation?.Stop();
        simulation = Run(SimulateRoutine());
    }

    /// <summary>The player has looked at the menu, and still stands at the pump.</summary>
    public override bool RepeatInteract(IActor actor)
    {
        if (actor.IsMine && IsBeingUsed(actor) && UI?.CurrentPage == Page.GameMode)
            ((IManagedActionObject)this).OnStart?.Invoke(this, actor);
        return base.RepeatInteract(actor);
    }

    public override void StopInteract(IActor actor)
    {
        if (IsBeingUsed(actor))
            simulation?.Stop();
        base.StopInteract(actor);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // A dry boat has no button that does nothing.
        OnComplete += _ => Available = false;
    }

    IEnumerator<Wait> SimulateRoutine()
    {
        while (Progress < 1)
        {
            yield return Wait.Seconds(Interval);
            SetProgress(Step, isDelta: true);
            StaticType.UI.Reaction(Message.ManagedActionSimulation, ActionType.Pump, Progress);
        }
    }
}

/// <summary>A game that counts how often one did well. What that is worth, its listeners say when it is over.</summary>
public abstract class InteractiveProcessorCounted : InteractiveSimpleProcessorManaged
{
    ReferenceAbility? ability;

    [NotAuthored]
    public int Successes { get; private set; }

    public override void Simulate(params object?[] parameters)
    {
        ability = parameters.Get<ReferenceAbility>();
        Successes = Roll();
        Debug($"simulate {Successes}");
    }

    public override void Success(params object?[] parameters)
    {
        Successes++;
        ability = parameters.Get<ReferenceAbility>();
        base.Success(parameters);
    }

    public override void TimerComplete(IActor actor)
    {
        base.TimerComplete(actor);
        Finish(actor);
    }

    public override void Result(params object?[] parameters)
    {
        base.Result(parameters);
        Available = false;
        Successes = 0;
    }

    /// <summary>What a bot makes of it.</summary>
    protected abstract int Roll();

    // What an interrupted game has left belongs to nobody.
    protected override void Begin() => Successes = 0;

    protected void Finish(IActor? actor) => Result(this, ability, actor, Successes);

    /// <summary>1 if a die of five sides shows more than that.</summary>
    protected static int More(int than) => Chance.Range(0, 5) > than ? 1 : 0;
}

/// <summary>The blows that somebody gets on the way to the cage.</summary>
public sealed class InteractiveProcessorMGCageDamage : InteractiveProcessorCounted
{
    /// <summary>Bots choose from afar whom they fetch, and walk up to him.</summary>
    public override bool GetAvailable(IActor actor) =>
        base.GetAvailable(actor) && !(actor.IsMine && FarmBuilding.HasWallBetween(actor.Transform.Position, Transform.Position));

    protected override int Roll() => 1 + Chance.Range(0, 3) + More(2) + More(3);
}

/// <summary>Locks on a cage. A slip ends it.</summary>
public sealed class InteractiveProcessorMGCageUpgrade : InteractiveProcessorCounted
{
    const int Most = 15;

    public override void Success(params object?[] parameters)
    {
        base.Success(parameters);
        if (Successes >= Most)
            Finish(parameters.Get<IActor>());
    }

    public override void Failure(params object?[] parameters)
    {
        base.Failure(parameters);
        Finish(parameters.Get<IActor>());
    }

    protected override int Roll() => 5 + Chance.Range(0, 7) + More(0) + More(1) + More(2) + More(3);
}
