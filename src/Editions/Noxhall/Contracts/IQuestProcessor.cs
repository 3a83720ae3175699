namespace Fairground.Noxhall;

/// <summary>What must be done at a place before its objective is reached.</summary>
public interface IQuestProcessor
{
    bool Available { get; set; }

    bool Completed { get; set; }

    /// <summary>How much is left to do, from 1 to 0, or what else its bar shows.</summary>
    Action<float>? OnUpdate { get; set; }

    Action<IActor?>? OnComplete { get; set; }

    Action<object?[]>? OnResult { get; set; }

    Action<IActor?>? OnFail { get; set; }

    Action<IActor?>? OnStart { get; set; }

    Action<IActor?>? OnStop { get; set; }

    string ID { get; }

    Transform Transform { get; }

    /// <summary>Moves the part done, from 0 to 1, without a word to anybody.</summary>
    void ForceTimer(float percent);

    void ForceStopInteraction(IActor actor);
}
