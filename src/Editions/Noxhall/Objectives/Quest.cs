namespace Fairground.Noxhall;

/// <summary>
/// One objective of a match: that something be done with a number of things. It becomes active when it is its turn, counts
/// what is done, and may end the match.
/// </summary>
public sealed partial class Quest : IQuest
{
    const float InformerTime = 2.5f;

    readonly Dictionary<string, IQuest> heard = [];
    List<IQuestObject> objects = [];
    List<IQuestObject> activeObjects = [];
    IUnitController? current;
    int activatedTimes;
    bool sended;

    public string Name { get; set; } = "Quest";

    /// <summary>The texts about it have keys that begin with this. See <see cref="QuestDispatcher.GetQuestBaseID"/>.</summary>
    public string ID { get; set; } = "QuestID";

    /// <summary>Each of its things gets an objective of its own.</summary>
    public bool Personalized { get; set; }

    /// <summary>Of such a copy; -1 for all others.</summary>
    public int Index { get; set; } = -1;

    public string Icon { get; set; } = "";

    /// <summary>What its picture begins with once it is done. Each side has its own.</summary>
    public string IconReadyBase { get; set; } = "UI/Icons/Quests/icon_quest_ready";

    public string IconReady => $"{IconReadyBase}_{(current?.Team is null or 0 ? "survivor" : "maniac")}";

    /// <summary>Those that begin when this one is done.</summary>
    public List<string> NextIDs { get; set; } = [];

    /// <summary>Begins with the match.</summary>
    public bool AutoLaunch { get; set; }

    public bool IsLast { get; set; }

    public int Team { get; set; }

    /// <summary>So many others have to be done before it begins.</summary>
    public long AmountToActivate { get; set; } = 1;

    public long AmountToComplete { get; set; } = 1;

    public bool ShowInUI { get; set; }

    /// <summary>Everybody is told of each of its things.</summary>
    public bool ShowObjectCompletionInfo { get; set; }

    public bool AffectProcessors { get; set; } = true;

    public bool IsVictory { get; set; } = true;

    public bool ResultForEachTeam { get; set; }

    public bool TriggerOnlyForOtherTeam { get; set; }

    /// <summary>Is done when the player himself has done his part, and ends the match only then.</summary>
    public bool PlayerEndsGame { get; set; }

    public bool OnlyForPlayer { get; set; }

    public float ExtraTime { get; set; }

    /// <summary>Objectives that are its parts.</summary>
    public List<string> Subquests { get; set; } = [];

    public ActionType ManagedActionType { get; set; }

    /// <summary>Friend's or foe's, for whom it was last looked up for.</summary>
    public Color Color { get; set; } = Color.White;

    public bool Active { get; private set; }

    public long IncrementValue { get; private set; }

    public long IncrementFailedValue { get; private set; }

    public Action<IQuest>? OnChange { get; set; }

    public Action<IQuest>? OnComplete { get; set; }

    public long CompletedCount => objects.Count - activeObjects.Count;

    public long MissedCount => objects.Count(static thing => thing.Missed);

    public bool Complete => CompletedCount >= AmountToComplete;

    public long LeftToComplete => Subquests.Count == 0 ? AmountToComplete - CompletedCount : Parts().Count(static part => !part.Complete);

    public string TextReady => $"{ID}.ready";

    public string TextObjectComplete => $"{ID}.objectComplete";

    public void AddObject(IQuestObject thing)
    {
        if (objects.Contains(thing))
            return;
        objects.Add(thing);
        activeObjects.Add(thing);
        thing.Team = Team;
        thing.OnComplete += OnObjectComplete;
        thing.SetAvailable(Active, AffectProcessors);
    }

    /// <summary>One more reason to begin. Nothing begins before the player has a unit.</summary>
    public void Activate()
    {
        current = BehaviourBase.GameManager?.Current;
        if (current is null)
            return;
        activatedTimes++;
        if (activatedTimes < AmountToActivate)
        {
            Debug($"{Name} quest activated {activatedTimes} out of {AmountToActivate} times", "cyan");
            return;
        }
        SubscribeSubquests();
        Active = true;
        if (!sended && ShowInUI)
        {
            sended = true;
            StaticType.UI.Reaction(Message.QuestStarted, this);
        }
        Debug($"Quest STARTED {ID} {Name} ({CompletedCount} of {activeObjects.Count}, +{AmountToComplete})", "cyan");
        foreach (var thing in objects)
            thing.SetAvailable(true, AffectProcessors);
    }

    public void Reset()
    {
        (activatedTimes, sended, Active, IncrementValue, IncrementFailedValue) = (0, false, false, 0, 0);
        (objects, activeObjects) = ([], []);
    }

    /// <summary>Each part is listened to once, however often this one begins.</summary>
    public void SubscribeSubquests()
    {
        foreach (var part in Parts())
        {
            heard.GetValueOrDefault(part.ID)?.OnComplete -= OnSubquestComplete;
            heard[part.ID] = part;
            part.OnComplete += OnSubquestComplete;
        }
    }

    public void OnSubquestComplete(IQuest quest) => OnChange?.Invoke(this);

    List<IQuest> Parts()
    {
        var found = new List<IQuest>(Subquests.Count);
        foreach (var id in Subquests)
        {
            if (MatchServices.Quests?.GetQuestByID(id) is { } part)
                found.Add(part);
            else
                Log.Error($"Objective '{ID}' has a part '{id}' that doesn't exist: see the list of objectives.");
        }
        return found;
    }

    void Debug(string line, string color)
    {
        if (MatchServices.Quests is { DebugEnabled: true })
            Log.Told(line.Color(Team == current?.Team || color == "magenta" ? color : "gray"));
    }
}
