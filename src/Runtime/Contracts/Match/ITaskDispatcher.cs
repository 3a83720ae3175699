namespace Fairground.Runtime;

/// <summary>The tasks of the day.</summary>
public interface ITaskDispatcher
{
    /// <summary>Today's, each in its slot.</summary>
    IReadOnlyList<DataQuestWithDifficulties> Quests { get; }

    /// <summary>Null when it isn't among today's.</summary>
    DataQuestWithDifficulties? GetQuest(string id);

    /// <summary>Brings the task of that quest forward; nothing when it isn't among today's.</summary>
    void Increment(string questID, double increment);

    /// <summary>Whether it can be done at all by somebody who has come as far as the player.</summary>
    bool QuestAvailable(string id);

    /// <summary>Draws all of them anew.</summary>
    void ResetDay();
}
