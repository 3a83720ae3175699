namespace Fairground.Noxhall;

// To break a thing, or to lose a life, can be an objective of the match. Whoever it happens to counts as the one who did it.
public sealed partial class SimpleHPSystem : IQuestProcessor, IActor
{
    public string ID => "processors.HPSystem";

    [NotAuthored]
    public bool Available { get; set; }

    [NotAuthored]
    public bool Completed { get; set; }

    [NotAuthored]
    public Action<IActor?>? OnComplete { get; set; }

    [NotAuthored]
    Action<float>? IQuestProcessor.OnUpdate { get; set; }

    [NotAuthored]
    Action<object?[]>? IQuestProcessor.OnResult { get; set; }

    [NotAuthored]
    Action<IActor?>? IQuestProcessor.OnFail { get; set; }

    [NotAuthored]
    Action<IActor?>? IQuestProcessor.OnStart { get; set; }

    [NotAuthored]
    Action<IActor?>? IQuestProcessor.OnStop { get; set; }

    void IQuestProcessor.ForceTimer(float percent) { }

    void IQuestProcessor.ForceStopInteraction(IActor actor) { }
}
