namespace Fairground.Noxhall;

/// <summary>Makes a row for each thing that asks for one during a match.</summary>
public sealed class MatchRows : BehaviourBase, ISubscriber
{
    /// <summary>Seconds for which one still reads that an objective was reached.</summary>
    const float ReadTime = 2.5f;

    readonly List<ItemQuestView> objectives = [];

    /// <summary>For what floats over the farm.</summary>
    public SceneObject? World { get; set; }

    /// <summary>For the buttons beside things.</summary>
    public SceneObject? Things { get; set; }

    public SceneObject? Objectives { get; set; }

    [NotAuthored]
    public string Description { get => $"[MatchRows] {Name}"; set => Object.Name = value; }

    static int Team => GameManager?.Current?.Team ?? 0;

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.RequestItemContext && parameters.Get<IContextObject>() is { } thing)
            UIItemType.ItemContext.Create(Things, thing);
        else if (message == Message.AlertCreated && parameters.Get<IAlertPoint>() is { } alert)
            UIItemType.ItemAlert.Create(World, alert);
        else if (message == Message.QuestStarted && IsRunning && parameters.Get<IQuest>() is { } quest && quest.Team == Team)
            Show(quest);
    }

    // The farm may have been there before the screen.
    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        foreach (var thing in Scenes.All<InteractiveSimpleBehaviour>())
        {
            if (thing.IsAnnounced)
                UIItemType.ItemContext.Create(Things, thing);
        }
        foreach (var alert in Scenes.All<SimpleAlert>())
        {
            if (alert.IsAnnounced)
                UIItemType.ItemAlert.Create(World, alert);
        }
    }

    /// <summary>Objectives don't outlive a screen that was hidden.</summary>
    protected override void OnEnable() => MatchServices.Quests?.GetShown(Team).ForEach(Show);

    void Show(IQuest quest)
    {
        objectives.RemoveAll(static row => !row.IsAlive());
        objectives.FindAll(static row => row.Quest is { Active: false }).ForEach(row => Run(TakeAway(row)));
        if (UIItemType.ItemQuestView.Create<ItemQuestView>(Objectives, quest, objectives.Count) is { } added)
            objectives.Add(added);
    }

    static IEnumerator<Wait> TakeAway(ItemQuestView row)
    {
        yield return Wait.Seconds(ReadTime);
        row.Alive()?.DestroySelf();
    }
}
