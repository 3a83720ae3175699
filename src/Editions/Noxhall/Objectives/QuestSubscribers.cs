namespace Fairground.Noxhall;

/// <summary>Marks somebody who carries things for objectives. No game uses it yet.</summary>
public sealed class QuestActor : BehaviourBase
{
    public List<string> QuestItems { get; } = [];
}

/// <summary>Changes the farm once all its things are completed.</summary>
public abstract class QuestSubscriber : Component
{
    IQuest? quest;

    public List<QuestObject> QuestObject { get; } = [];

    /// <summary>Or a whole objective, whose things stand elsewhere.</summary>
    public string QuestID { get; set; } = "";

    protected abstract void Completed();

    protected override void OnStart()
    {
        QuestObject.ForEach(thing => thing.OnComplete += OnComplete);
        quest = MatchServices.Quests?.GetQuestByID(QuestID);
        quest?.OnComplete += OnQuestComplete;
    }

    protected override void OnDestroy()
    {
        QuestObject.ForEach(thing => thing.OnComplete -= OnComplete);
        quest?.OnComplete -= OnQuestComplete;
    }

    void OnQuestComplete(IQuest done) => Completed();

    void OnComplete(IActor? actor, int increment, int incrementCompletionValue)
    {
        if (QuestObject.TrueForAll(static thing => thing.Completed))
            Completed();
    }
}

/// <summary>What was broken goes again.</summary>
public sealed class QuestCar : QuestSubscriber
{
    public SceneObject? Broken { get; set; }

    public SceneObject? Ready { get; set; }

    protected override void Completed()
    {
        Broken?.Active = false;
        Ready?.Active = true;
    }
}

public sealed class QuestShowHide : QuestSubscriber
{
    public SceneObject? Hide { get; set; }

    public SceneObject? Show { get; set; }

    protected override void Completed()
    {
        Hide?.Active = false;
        Show?.Active = true;
    }
}

/// <summary>Somebody has taken it along.</summary>
public sealed class QuestSimpleDisappear : QuestSubscriber
{
    protected override void Completed() => Object.Active = false;
}
