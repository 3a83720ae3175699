namespace Fairground.Runtime;

/// <summary>How far a quest's grade has come.</summary>
public enum QuestState
{
    Started = 0,
    Completed = 1,
    Collected = 2,
}
