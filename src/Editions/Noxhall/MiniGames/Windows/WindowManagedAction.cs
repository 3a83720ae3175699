namespace Fairground.Noxhall;

/// <summary>
/// The window of a small game that decides a use. It tells the thing what the player does, and goes when the thing is done, the time
/// is up, or he leaves it.
/// </summary>
public abstract class WindowManagedAction : Window
{
    /// <summary>Bots that do this are seen here as well.</summary>
    public ActionType Action { get; set; }

    public SoundGetter SoundSuccess { get; set; } = GameTones.Success;

    public SoundGetter SoundFailure { get; set; } = GameTones.Failure;

    protected IActor? Actor { get; private set; }

    protected IManagedActionObject? ManagedObject { get; private set; }

    protected IManagedAction? ManagedAction { get; private set; }

    protected IUnitController? Unit { get; private set; }

    /// <summary>What the unit can do about it; null where everybody can do the same.</summary>
    protected ReferenceAbility? Ability { get; private set; }

    /// <summary>Over which the game is shown.</summary>
    protected IInteractive? Interactive { get; set; }

    protected Rows<IUIItemView> Items { get; } = new();

    protected int Successes { get; private set; }

    /// <summary>It takes part no longer, though something of it may still be seen.</summary>
    protected bool Stopped { get; set; }

    [MustCallBase]
    public override void Reaction(Message message, params object?[] parameters)
    {
        // The face of the last game may still be closing.
        if (message == Message.SetPage && Object.IsActive && Pages.Contains(parameters.Get<Page>())
            && parameters.Get<IManagedActionObject>() is not null)
            AfterShow(parameters);
        else
            base.Reaction(message, parameters);
        if (message == Message.LevelLoaded)
            Clear();
        else if (message == Message.ManagedActionSimulation && parameters.Get<ActionType>() == Action)
            Simulate(parameters);
        else if (message == Message.EndGame)
            ForceStop();
    }

    /// <summary>Whoever closes the game lets go of the thing.</summary>
    public override void Close(float timeout, params object?[] parameters) => ForceStop();

    public void ForceStop()
    {
        Stopped = true;
        if (Actor.IsAlive())
            ManagedObject.Alive()?.ForceStopInteraction(Actor!);
        CloseWindow();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // The press that begins the use is no move in its game.
        Input.Take(Key.E);
        Release();
        (Actor, Unit, Interactive) = (parameters.Get<IActor>(), parameters.Get<IUnitController>(), parameters.Get<IInteractive>());
        (ManagedAction, ManagedObject) = (parameters.Get<IManagedAction>(), parameters.Get<IManagedActionObject>());
        Bind();
        if (Unit is not null)
            Ability = ManagedAction is { Ability.Length: > 0 } action ? Unit.GetUnlockedAbility(action.Ability) : null;
        UpdateUI();
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        this.LeadBack();
    }

    protected virtual void OnObjectStop(IManagedActionObject thing, IActor actor)
    {
        if (Stopped)
            return;
        if (MatchServices.Actions is { DebugEnabled: true })
            Log.Told($"Window interrupt {thing.Type}", this);
        Interruption();
    }

    protected virtual void OnProgress(IManagedActionObject thing, float value) { }

    protected virtual void OnTimeOut(IManagedActionObject thing, IActor actor) => CloseWindow();

    [MustCallBase]
    protected virtual void Success()
    {
        Successes++;
        SoundSuccess.Play(Transform, Transform.Position);
        ManagedObject.Alive()?.Success(ManagedAction, ManagedObject, Ability, Actor);
    }

    [MustCallBase]
    protected virtual void Failure()
    {
        SoundFailure.Play(Transform, Transform.Position);
        ManagedObject.Alive()?.Failure(ManagedAction, ManagedObject, Ability, Actor);
    }

    protected virtual void Simulate(object?[] parameters) { }

    protected virtual void Interruption()
    {
        Stopped = true;
        CloseWindow();
    }

    protected virtual void CloseWindow() => Show(false);

    /// <summary>A new match, or a new game: the old one's things are gone.</summary>
    [MustCallBase]
    protected virtual void Clear()
    {
        (Successes, Stopped) = (0, false);
        Release();
        (ManagedObject, Actor, Interactive) = (null, null, null);
    }

    protected virtual void UpdateUI() { }

    void Bind()
    {
        if (ManagedObject is not { } thing)
            return;
        thing.OnTimerComplete += OnTimeOut;
        thing.OnProgress += OnProgress;
        thing.OnStop += OnObjectStop;
    }

    void Release()
    {
        if (ManagedObject is not { } thing)
            return;
        thing.OnTimerComplete -= OnTimeOut;
        thing.OnProgress -= OnProgress;
        thing.OnStop -= OnObjectStop;
    }
}
