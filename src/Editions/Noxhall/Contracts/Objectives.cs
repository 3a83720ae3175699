using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>What one side of a match has to achieve.</summary>
public interface IQuest
{
    string ID { get; }

    int Team { get; }

    /// <summary>The match is over with it.</summary>
    bool IsLast { get; }

    /// <summary>It is good for the side that it belongs to.</summary>
    bool IsVictory { get; }

    bool Active { get; }

    bool Complete { get; }

    /// <summary>Things, or other objectives that belong to it.</summary>
    long LeftToComplete { get; }

    long AmountToComplete { get; }

    /// <summary>How many things have got away.</summary>
    long MissedCount { get; }

    long IncrementValue { get; }

    long IncrementFailedValue { get; }

    string Icon { get; }

    string IconReady { get; }

    string TextReady { get; }

    /// <summary>Seconds of a bar that is shown when nothing is left to do.</summary>
    float ExtraTime { get; }

    /// <summary>The things of one that is not up yet can't be used.</summary>
    bool AffectProcessors { get; }

    /// <summary>Only what the player himself does counts.</summary>
    bool OnlyForPlayer { get; }

    /// <summary>What the other side does, or what happens to it, counts as well.</summary>
    bool TriggerOnlyForOtherTeam { get; }

    bool ResultForEachTeam { get; }

    ActionType ManagedActionType { get; }

    Action<IQuest>? OnChange { get; set; }

    Action<IQuest>? OnComplete { get; set; }

    /// <summary>As before the first match.</summary>
    void Reset();
}

/// <summary>A thing on the farm that belongs to an objective.</summary>
public interface IQuestObject
{
    int Team { get; set; }

    /// <summary>Which copy of the objective it wants; -1 for the next one.</summary>
    int Index { get; }

    string QuestID { get; }

    Transform Transform { get; }

    bool Completed { get; set; }

    /// <summary>It has got away: it needn't be done any more, and nobody has done it.</summary>
    bool Missed { get; set; }

    /// <summary>To do something here counts.</summary>
    bool Available { get; }

    /// <summary>With whoever has done it, null for nobody, and by how much it was more done and more failed.</summary>
    Action<IActor?, int, int>? OnComplete { get; set; }

    Action<IQuestObject, IActor?>? OnStartObject { get; set; }

    Action<IQuestObject, IActor?>? OnStop { get; set; }

    /// <summary>What bots go for; null for a thing that they never choose.</summary>
    IInterestPointAI? InterestPoint { get; set; }

    /// <param name="affectProcessors">The thing itself can be used, or no longer.</param>
    void SetAvailable(bool avail, bool affectProcessors);

    /// <summary>It got an objective of its own.</summary>
    void UpdateOnDemand(string id);

    /// <summary>Completes it, whoever did it.</summary>
    void ForceCompletion(bool changeAvailable);

    void ForcePercent(float value);
}

/// <summary>Places at one of which there is something for an objective.</summary>
public interface ISpawnObjects
{
    List<Transform> Spawns { get; }

    string QuestID { get; }
}

/// <summary>Knows all objectives, and all things on the farm that belong to them.</summary>
public interface IQuestDispatcher : Runtime.IQuestDispatcher
{
    /// <summary>Everything about objectives is written to the log.</summary>
    bool DebugEnabled { get; }

    void AddQuestSpawn(ISpawnObjects spawn);

    /// <summary>Null when there is no such objective.</summary>
    IQuest? AddQuestObject(IQuestObject thing);

    void RemoveQuestObject(IQuestObject thing);

    IQuest? GetQuestByID(string id);

    /// <summary>Of those that something can be done about now.</summary>
    IQuestObject? GetNearest(Vector3 position, int team);

    /// <summary>Of those that nothing can be done about yet.</summary>
    IQuestObject? GetRandom(int team);

    List<IQuestObject> GetByTeam(int team, bool onlyActive);

    /// <summary>Where somebody of that team may find something to do.</summary>
    /// <param name="questID">Empty for all objectives.</param>
    List<Transform> GetPotentialPoints(int team, string questID);

    void ForceActivateQuest(string id);

    /// <summary>What is going on, as far as the player is to see it.</summary>
    List<IQuest> GetShown(int team);
}

/// <summary>The services of a match that no other game has.</summary>
public static class MatchServices
{
    public static IQuestDispatcher? Quests => BehaviourBase.QuestDispatcher as IQuestDispatcher;

    public static ActionDispatcher? Actions => BehaviourBase.ActionDispatcher as ActionDispatcher;
}
