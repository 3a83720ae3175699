/*
 * Hangs a name plate over a highlightable unit. Initialize binds the target, connects the
 * HitPointsContext on the same object, and then listens to the UI. From there Reaction flashes the
 * label on Hit and, unless the plate is always shown, switches it on or off on Highlighted.
 */
namespace Fairground.Shooter;

/// <summary>The name over a unit, in the colour of its side: always, or while one looks at it.</summary>
public sealed class LoginContext : ItemContext, IUIItem, ISubscriber
{
    const float SecondsOfHit = 0.1f, RoomForName = 170;

    Routine? animationHit;
    bool alwaysShow;

    public Label? Label { get; set; }

    [NotAuthored]
    public IHighlightable? Highlightable { get; private set; }

    public UIItemType ItemType => UIItemType.ItemLoginContext;

    [NotAuthored]
    public string Description { get => $"[LoginContext] {Name}"; set => Object.Name = value; }

    public void Initialize(object?[] parameters)
    {
        SetTarget(parameters.Get<IHighlightable>());
        var handler = parameters.Get<IDamageHandler>();
        Get<HitPointsContext>()?.Init(handler);
        // Without a damage handler the bar follows the unit's own hit points instead. SetTarget
        // must have run before, as it fills Highlightable.
        if (handler is null && (Highlightable as Component)?.Get<HitPointsSystem>() is { } life)
            Get<HitPointsContext>()?.Follow(life);
        alwaysShow = parameters.Get<bool>();
        this.Hear(StaticType.UI);
        // Reaction still has to hear Highlighted while the plate is inactive, since that message
        // switches it on again.
        if (!alwaysShow)
            Object.Active = false;
    }

    public void DestroySelf() => Object.Destroy();

    public void Reaction(Message message, params object?[] parameters)
    {
        if (!Highlightable.IsAlive())
            return;
        // One flash at a time: a second one would take a half-whitened tint for the label's own
        // colour and leave it that way.
        if (message == Message.Hit && animationHit is not { IsRunning: true } && Object.IsActive && Label is not null)
            animationHit = Run(Flash(Label));
        else if (message == Message.Highlighted && !alwaysShow)
            Object.Active = parameters.Get<IHighlightable>() == Highlightable;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Rect.StayInView(RoomForName);
    }

    void SetTarget(IHighlightable? target)
    {
        Highlightable = target;
        SetTarget(target?.Pivot);
        if (target is null || Label is null)
            return;
        Label.Text = target.Label;
        // The label keeps its own tint when there is no team manager to ask.
        Label.Tint = StaticType.TeamManager.Instance<ITeamManager>()?.GetColor(target.Team) ?? Label.Tint;
    }

    /// <summary>To white and back, also when it is hidden meanwhile.</summary>
    static IEnumerator<Wait> Flash(Label label)
    {
        var color = label.Tint;
        try
        {
            for (var passed = 0f; passed < 2 * SecondsOfHit; passed += Time.Delta)
            {
                var goal = passed < SecondsOfHit ? Color.White : color;
                // Covers a share of the remaining way: a frame of 0.02 seconds gives 0.2. The
                // limit of 1 stops a long frame from overshooting.
                label.Tint = Color.Lerp(label.Tint, goal, MathF.Min(1, Time.Delta / SecondsOfHit));
                yield return Wait.Frame;
            }
        }
        finally
        {
            // The steps only draw near the old colour, so it is set exactly here, also when the
            // routine is disposed halfway.
            label.Tint = color;
        }
    }
}
