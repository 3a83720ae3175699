using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// Gives a survivor away now and then: the hunter sees where it came from, unless somebody's nerves are strong enough. Whoever
/// shows it or comes after it is told once that it is there.
/// </summary>
public class SimpleAlert : BehaviourBase, IAlertPoint, IAlert, IDestroyObject
{
    /// <summary>Seconds from one look to the next. The first one comes at any time within them.</summary>
    const float Interval = 5;

    const float InformerTime = 2.5f;

    /// <summary>He must not roll more than what it has now.</summary>
    public Clamper Probability { get; set; } = new(0, 0.05f, 1);

    /// <summary>What makes it likelier just now.</summary>
    [NotAuthored]
    public Clamper AdditionProbability { get; set; } = Clamper.Zero;

    public string Text { get; set; } = "alert.fear.text";

    /// <summary>What he reads himself.</summary>
    public string MyText { get; set; } = "alert.fear.text.my";

    public string Icon { get; set; } = "alerts.fear.icon";

    public Color Color { get; set; } = Color.Hex(0xFF0000);

    public Transform UIPoint { get => field ?? Transform; set; }

    public float Time { get; set; } = 3;

    public bool AlwaysTrigger { get; set; }

    [NotAuthored]
    public bool IsMine { get; set; }

    [NotAuthored]
    public long Team { get; set; }

    /// <summary>The player's screen was asked for a mark.</summary>
    public bool IsAnnounced { get; private set; }

    public AlertType Type => AlertType.AlertInPoint;

    public virtual AlertSource Source => AlertSource.None;

    [NotAuthored]
    public Action? OnAlert { get; set; }

    [NotAuthored]
    public Action<Transform>? OnAlertTransform { get; set; }

    [NotAuthored]
    public Action<Transform>? OnInteract { get; set; }

    [NotAuthored]
    public Action? OnDestroyObject { get; set; }

    protected IUnitController? Unit => field ??= GetAbove<IUnitController>();

    protected ISettingsContainer? SettingsContainer => field ??= GetAbove<ISettingsContainer>();

    /// <summary>Fires after some seconds, unless somebody keeps him quiet.</summary>
    public void Alert(float time)
    {
        if (Object.IsActive && (Unit is null || AlwaysTrigger || !IsCalm(Unit)))
            Run(Fire(time));
    }

    public void InvokeOnAlert()
    {
        OnAlert?.Invoke();
        OnAlertTransform?.Invoke(UIPoint);
    }

    /// <summary>Rolls the dice. True when it has to fire now.</summary>
    public virtual bool Check()
    {
        // Nobody gives himself away before the night has begun.
        if (GameManager?.Current is null or UnitAnimatorController { IsReleased: false })
            return false;
        // Whatever lowers the gate spares him one look.
        if (Gate is { Peaked: false } gate)
        {
            gate.Refresh();
            return false;
        }
        if (!AlwaysTrigger && Probability.RandomValue() > Probability.Current + AdditionProbability.Current)
            return false;
        if (!AlwaysTrigger && Unit?.GetSettingValue(SettingName.Fortitude) > Chance.Range(0, 100))
            return false;
        Gate?.Current = 0;
        return true;
    }

    [MustCallBase]
    protected override void OnStart() => Run(Watch());

    protected override void OnDestroy() => OnDestroyObject?.Invoke();

    Clamper? Gate => SettingsContainer?.GetSetting(SettingName.Alert);

    IEnumerator<Wait> Watch()
    {
        while (GameManager?.Current is null)
            yield return Wait.Seconds(1);
        Announce(GameManager.Current);
        yield return Wait.Seconds(Chance.Range(0, Interval));
        while (true)
        {
            if (Check())
            {
                Alert(0);
                yield return Wait.Frame;
                Gate?.Refresh();
            }
            yield return Wait.Seconds(Interval);
        }
    }

    void Announce(IUnitController player)
    {
        if (Source != AlertSource.None)
            OnInteract += player.OnAlertInteract;
        StaticType.UI.Reaction(Message.AlertCreatedForBot, this, Type);
        IsAnnounced = Team != player.Team || (!IsMine && Hears(player));
        if (IsAnnounced)
            StaticType.UI.Reaction(Message.AlertCreated, this, Type);
    }

    // A survivor with good ears hears his friends too.
    static bool Hears(IUnitController player) => player.AbilityIsAvailable(AbilityTable.Alert, out var ability) && ability is not null;

    /// <summary>He has an iron will, or stands beside somebody who inspires him.</summary>
    static bool IsCalm(IUnitController unit)
    {
        if (unit.GetUnlockedAbility(AbilityTable.IronWill) is not null)
            return true;
        foreach (var friend in GameManager?.GetByTeam(0) ?? [])
        {
            if (friend != unit && friend.GetUnlockedAbility(AbilityTable.Inspiration) is { } inspiration
                && Vector3.Distance(friend.Transform.Position, unit.Transform.Position) < inspiration.Settings.ValueOf(SettingName.Radius))
                return true;
        }
        return false;
    }

    IEnumerator<Wait> Fire(float time)
    {
        if (time > 0)
            yield return Wait.Seconds(time);
        if (IsMine)
            StaticType.UI.Reaction(Message.InformerShow, MyText, "", InformerTime, UI?.ColorScheme?.Neutral ?? Color.White);
        InvokeOnAlert();
    }
}
