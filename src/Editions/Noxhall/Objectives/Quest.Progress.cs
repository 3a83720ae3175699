/*
 * Takes the reports of an objective's things and decides when it is done. AddObject ties each
 * thing's OnComplete to OnObjectComplete, which hands reports with numbers to Sum and those
 * without to CountObjects; both can end in CompleteQuest. That one switches off what is left,
 * tells the listeners and may end the match. Clone goes through Serialize and Deserealize to make
 * a fresh objective from a template.
 */
namespace Fairground.Noxhall;

// How it gets done. Its things either count themselves, or say how much more of a sum there is.
public sealed partial class Quest
{
    /// <param name="increment">0 as well as <paramref name="incrementFailed"/> when things are counted.</param>
    public void OnObjectComplete(IActor? actor, int increment, int incrementFailed)
    {
        if (increment != 0 || incrementFailed != 0)
            Sum(actor, increment, incrementFailed);
        else
            CountObjects(actor);
    }

    /// <summary>What has failed needn't be done any more.</summary>
    void Sum(IActor? actor, int increment, int incrementFailed)
    {
        IncrementValue += increment;
        IncrementFailedValue += incrementFailed;
        // Failures lower the target instead of counting as done: of 10 with 3 failed, 7 are
        // enough.
        var target = AmountToComplete - IncrementFailedValue;
        Debug($"Quest {ID} INCREMENT ({IncrementValue} of {target}, after +{increment} +{incrementFailed})", "yellow");
        if (IncrementValue >= target)
            CompleteQuest(actor);
    }

    void CountObjects(IActor? actor)
    {
        // CompletedCount is objects less activeObjects, so this has to happen before the counts
        // are read and listeners are told.
        activeObjects.RemoveAll(static thing => thing.Completed);
        Debug($"Quest {ID} STATE ({CompletedCount} of {objects.Count}, +{LeftToComplete})", "yellow");
        OnChange?.Invoke(this);
        if (ShowObjectCompletionInfo)
            StaticType.UI.Reaction(Message.InformerShow, TextObjectComplete, "", InformerTime, Color);
        // An amount of 0 or less means all parts, if there are any: 0 with 3 parts gives 3.
        var target = AmountToComplete <= 0 && Subquests.Count > 0 ? Subquests.Count : AmountToComplete;
        if (PlayerEndsGame && actor is { IsMine: true })
        {
            Debug($"Quest completion by player {ID}", "magenta");
            CompleteQuest(actor);
        }
        else if (activeObjects.Count > 0 && CompletedCount < target)
        {
            Debug($"Quest {ID} state: left to complete/left active: {LeftToComplete}/{activeObjects.Count}", "magenta");
        }
        else
        {
            // Also reached when nothing is left active below the target: with a target of 5 and
            // only 3 things, the third completes it.
            Debug($"Quest normal completion {ID}", "magenta");
            CompleteQuest(actor);
        }
    }

    public void CompleteQuest(IActor? actor)
    {
        Active = false;
        activeObjects.Clear();
        foreach (var thing in objects)
        {
            if (thing.Available)
                thing.SetAvailable(false, AffectProcessors);
        }
        // The dispatcher launches what follows from in here, so that happens before the match can
        // be ended below.
        OnComplete?.Invoke(this);
        if (!IsLast || (PlayerEndsGame && actor is not { IsMine: true }))
            return;
        // Another side's last objective ends nothing here unless ResultForEachTeam is set.
        if (Team == current?.Team || ResultForEachTeam)
            StaticType.UI.Reaction(Message.EndGame, this);
    }

    // Copies for single things are made of this form. It holds what is theirs; all else is as in a new objective.

    public Dictionary<string, object?> Serialize() => new()
    {
        ["name"] = Name,
        ["id"] = ID,
        ["personalized"] = Personalized,
        ["nextIDs"] = NextIDs,
        ["isFirst"] = AutoLaunch,
        ["isLast"] = IsLast,
        ["team"] = Team,
        ["amountToActivate"] = AmountToActivate,
        ["amountToComplete"] = AmountToComplete,
        ["index"] = Index,
        ["showInUI"] = ShowInUI,
        ["subquests"] = Subquests,
    };

    /// <summary>
    /// The keys must be those of Serialize, where AutoLaunch goes as "isFirst". A missing list
    /// becomes an empty one.
    /// </summary>
    public static Quest? Deserealize(Dictionary<string, object?>? data) => data is null ? null : new()
    {
        Name = data.Extract<string>("name") ?? "",
        ID = data.Extract<string>("id") ?? "",
        Personalized = data.Extract<bool>("personalized"),
        NextIDs = data.Extract<List<string>>("nextIDs") ?? [],
        AutoLaunch = data.Extract<bool>("isFirst"),
        IsLast = data.Extract<bool>("isLast"),
        Team = data.Extract<int>("team"),
        AmountToActivate = data.Extract<long>("amountToActivate"),
        AmountToComplete = data.Extract<long>("amountToComplete"),
        Index = data.Extract<int>("index"),
        ShowInUI = data.Extract<bool>("showInUI"),
        Subquests = data.Extract<List<string>>("subquests") ?? [],
    };

    /// <summary>
    /// Progress and listeners stay behind. The caller has to give the copy its own Index, Name and
    /// ID.
    /// </summary>
    public Quest Clone() => Deserealize(Serialize())!;
}
