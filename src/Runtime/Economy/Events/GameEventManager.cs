namespace Fairground.Runtime;

/// <summary>Brings one event after the other, each by its weight, with pauses between them.</summary>
public sealed class GameEventManager
{
    DataGameEvents? dataEvents;

    public DataGameEvent? Current
    {
        get => Events?.Current;
        set
        {
            if (Events is { } events)
                events.Current = value;
        }
    }

    DataGameEvents? Events => dataEvents ??= ReferenceType.GameEvents.GetDatas<DataGameEvents>();

    /// <summary>Begins the next event when the present one and the pause after it are over.</summary>
    public void Init()
    {
        Current?.MendStart();
        if (Current is { } present && -present.TimeLeft <= (Events?.Reference as ReferenceGameEvents)?.Delay)
            return;
        Current = NewEvent();
        Current?.Start();
    }

    public DataGameEvent? NewEvent()
    {
        var all = Events?.Items.OfType<DataGameEvent>().ToList() ?? [];
        foreach (var each in all)
            each.Reset(BehaviourBase.Payer!);
        var draw = GetRandom(0) * all.Sum(each => each.Reference?.Weight ?? 0);
        var next = all.Find(each => (draw -= each.Reference?.Weight ?? 0) <= 0);
        if (next is null)
            Log.Error("Result is null");
        next ??= all.FirstOrDefault();
        next?.SetInformed(false);
        return next;
    }

    public double GetRandom(double time) => Chance.Value;
}

/// <summary>Asks whether an event is on, for whoever changes with it.</summary>
public sealed class GameEventProcessor
{
    public GameEventProcessor() : this("events") { }

    public GameEventProcessor(string id) => EventReference = new(ReferenceType.GameEvents, id);

    public ReferenceGetter EventReference { get; set; }

    /// <summary>Kinds of bonuses that don't come while it lasts.</summary>
    public List<string> FilterBonusTypes { get; } = [];

    public ReferenceGameEvent? Reference => EventReference.GetRef<ReferenceGameEvent>();

    /// <summary>Never in a game that has no such event.</summary>
    public bool Check() => EventReference.GetRefs<ReferenceCollection>()?.ItemsDict.ContainsKey(EventReference.ReferenceId) == true
        && Reference is not null && EventReference.GetData<DataGameEvent>() is { IsActual: true };

    public bool CheckBonusType(string bonusType) => !FilterBonusTypes.Contains(bonusType);
}
