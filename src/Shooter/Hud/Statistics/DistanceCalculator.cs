using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Counts the metres that the player's unit walks.</summary>
public sealed class DistanceCalculator : Component, ISender
{
    /// <summary>Who goes less in a while stands.</summary>
    const float ShortestWay = 0.1f;

    /// <summary>Nobody goes so far in one frame: he was put there.</summary>
    const float LongestStep = 5;

    Vector3 lastPosition;
    float reported;
    double due;

    /// <summary>Seconds from one report to the next.</summary>
    public float Timer { get; set; } = 1;

    [NotAuthored]
    public float Distance { get; private set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[DistanceCalculator] {Name}"; set => Object.Name = value; }

    protected override void OnStart()
    {
        if (StaticType.Statistics.Instance() is ISubscriber statistics)
            Subscribers.Add(statistics, this);
        lastPosition = Transform.Position;
        due = Time.Now + Timer;
    }

    protected override void OnUpdate()
    {
        var step = Vector3.Distance(Transform.Position, lastPosition);
        lastPosition = Transform.Position;
        if (step < LongestStep)
            Distance += step;
        if (Time.Now >= due)
            Report();
    }

    void Report()
    {
        var walked = Distance - reported;
        (reported, due) = (Distance, Time.Now + Timer);
        if (walked > ShortestWay)
            Subscribers.Tell(Message.StatisticUpdate, [StatisticParameter.Distance, walked, true]);
    }
}
