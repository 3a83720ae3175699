using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>The player's heart as a survivor: the nearer the hunter is, the faster it beats.</summary>
public sealed class AlertHeart : BehaviourBase, IAlert, IDestroyObject, ISubscriber
{
    const string Concentration = "settings.concentration";

    /// <summary>By so many metres he seems farther away to who concentrates.</summary>
    const float Calmness = 20;

    /// <summary>Farther than any farm is wide.</summary>
    const float Nowhere = 1000;

    float distanceError;

    /// <summary>Seconds from one beat to the next.</summary>
    public Clamper Frequency { get; set; } = new(0, 0.5f, 3);

    /// <summary>Seconds between its two strokes.</summary>
    public Clamper Delay { get; set; } = new(0, 0.1f, 0.4f);

    /// <summary>To the nearest hunter, in metres. At its end it is silent.</summary>
    public Clamper Distance { get; set; } = new(0, 3, 60);

    public AlertType Type => AlertType.AlertOnPanel;

    /// <summary>One stroke.</summary>
    [NotAuthored]
    public Action? OnAlert { get; set; }

    [NotAuthored]
    Action<Transform>? IAlert.OnAlertTransform { get; set; }

    [NotAuthored]
    Action? IDestroyObject.OnDestroyObject { get; set; }

    [NotAuthored]
    public string Description { get => nameof(AlertHeart); set { } }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message is Message.AbilityBegin or Message.AbilityEnd && parameters.Str() == Concentration)
            distanceError = message == Message.AbilityBegin ? Calmness : 0;
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        if (Get<IUnitController>() is not { IsMine: true, Team: 0 })
            return;
        Run(KillerRoutine());
        StaticType.UI.Reaction(Message.AlertCreated, this, Type);
    }

    IEnumerator<Wait> KillerRoutine()
    {
        while (GameManager?.Current is null)
            yield return Wait.Frame;
        if (GameManager.Current.Team == 1)
            yield break;
        IReadOnlyList<IUnitController> hunters;
        while ((hunters = GameManager.GetByTeam(1)).Count == 0)
            yield return Wait.Frame;
        Measure(hunters);
        yield return Wait.Seconds(1);
        Run(Heart());
        while (true)
        {
            Measure(hunters);
            yield return Wait.Seconds(1);
        }
    }

    void Measure(IReadOnlyList<IUnitController> hunters)
    {
        var nearest = Nowhere;
        foreach (var hunter in hunters)
        {
            if (hunter.IsAlive())
                nearest = MathF.Min(nearest, Vector3.Distance(hunter.Transform.Position, Transform.Position));
        }
        Distance.Set(nearest + distanceError);
        Frequency.SetByPercent(Distance.Percent);
        Delay.SetByPercent(Distance.Percent);
    }

    IEnumerator<Wait> Heart()
    {
        while (true)
        {
            yield return Wait.Frame;
            if (Distance.Peaked)
                continue;
            yield return Wait.Seconds(Frequency.Current);
            OnAlert?.Invoke();
            yield return Wait.Seconds(Delay.Current);
            OnAlert?.Invoke();
        }
    }
}
