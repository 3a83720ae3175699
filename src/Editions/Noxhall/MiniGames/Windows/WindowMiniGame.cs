namespace Fairground.Noxhall;

/// <summary>
/// A small game against the clock that says on its own how it ended: once, as a message. Its page comes with how hard it is and with
/// the numbers of the ability that it takes.
/// </summary>
public abstract class WindowMiniGame : Window
{
    Routine? clock;
    bool isOver = true;

    /// <summary>Whoever plays it can't just close it.</summary>
    protected WindowMiniGame() => (EnableEsc, PageOnClose) = (false, Page.GameMode);

    public RectTransform Panel { get; set; } = null!;

    public QeltView ViewPanel { get; set; } = null!;

    public SoundGetter SoundSuccess { get; set; } = GameTones.Success;

    public SoundGetter SoundFailure { get; set; } = GameTones.Failure;

    /// <summary>How hard it is, from 0.</summary>
    protected int Counter { get; private set; }

    protected Settings? Ability { get; private set; }

    protected bool IsOver => isOver;

    protected abstract Message ResultMessage { get; }

    protected override void OnStart()
    {
        base.OnStart();
        ViewPanel.OnAnimationCompleted.Add(OnAnimationCompleted);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        (Ability, Counter, isOver) = (parameters.Get<Settings>(), parameters.Get<int>(), false);
        // A game without time is lost in its beginning, and closes what has just opened.
        ViewPanel.PlayAnimation(UIAnimationEvent.Open);
        Begin(parameters);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        // Whatever has hidden it: nobody plays on in the dark.
        isOver = true;
        clock?.Stop();
        ViewPanel.PlayAnimation(UIAnimationEvent.Actuate);
        this.LeadBack();
    }

    protected abstract void Begin(object?[] parameters);

    /// <summary>Its face has opened.</summary>
    protected virtual void Opened() { }

    protected void StartClock(IEnumerator<Wait> routine)
    {
        clock?.Stop();
        clock = Run(routine);
    }

    protected void Finish(bool success)
    {
        if (isOver)
            return;
        isOver = true;
        clock?.Stop();
        Leave(success);
        StaticType.UI.Reaction(ResultMessage, [success, .. Report]);
    }

    /// <summary>What else the result says.</summary>
    protected virtual object?[] Report => [];

    protected virtual void Leave(bool success) => ViewPanel.PlayAnimation(UIAnimationEvent.Close);

    /// <summary>It ends with the match, and nobody has won or lost it.</summary>
    protected void Cancel(UIAnimationEvent farewell)
    {
        if (isOver)
            return;
        isOver = true;
        clock?.Stop();
        ViewPanel.PlayAnimation(farewell);
    }

    protected float SecondsOf(SettingName name) => Ability?.ValueOf(name) ?? 0;

    void OnAnimationCompleted(QeltView view, UIAnimationEvent completed)
    {
        if (completed == UIAnimationEvent.Open && !isOver)
            Opened();
        else if (completed is UIAnimationEvent.Close or UIAnimationEvent.Kill && isOver)
            Show(false);
    }
}
