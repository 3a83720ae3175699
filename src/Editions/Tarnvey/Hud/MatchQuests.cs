namespace Fairground.Tarnvey;

/// <summary>Sees what the player does, strikes it off his diary, and says what comes next.</summary>
public sealed class MatchQuests : BehaviourBase, ISubscriber
{
    const float SecondsToCheer = 4;

    /// <summary>Nothing else in the town that one can stand on is as high as the towers.</summary>
    const float HeightOfTowers = 2.5f;

    float loaded;
    Routine? cheering;

    [NotAuthored]
    public string Description { get => $"[MatchQuests] {Name}"; set => Object.Name = value; }

    static IQuestsController? Diary => StaticType.QuestDispatcher.Instance<IQuestsController>();

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Hit:
                Done(Deed.Hit);
                if (parameters.Get<ColliderType>() == ColliderType.Head)
                    Done(Deed.Head);
                break;
            case Message.ParameterChanged when parameters.Get<SettingName>() == SettingName.Cage: Count(parameters.Get<float>()); break;
            case Message.PickedUp: Done(Deed.Take); break;
            case Message.Explosion: Done(Deed.Barrel); break;
            case Message.Result when parameters.Get<List<StatisticItem>>() is not null && parameters.Get<BattleResult>() == BattleResult.Victory:
                Done(Deed.Round);
                break;
        }
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.Awards);
        if (Diary is { } diary && diary.GetAvailable().Count + diary.GetCompleted().Count == 0)
        {
            foreach (var deed in Enum.GetValues<Deed>())
                diary.Swith((int)deed);
        }
        // By then the window that shows it listens.
        UIBase.DelayedAction(0, ShowNext);
    }

    // One round less is a shot.
    void Count(float rounds)
    {
        if (rounds < loaded && GameManager?.CurrentTransform is { Position: { Y: > HeightOfTowers } })
            Done(Deed.Tower);
        loaded = rounds;
    }

    void Done(Deed deed)
    {
        if (Diary is not { } diary || diary.GetCurrent().Find(quest => quest.ID == (int)deed) is not { } quest)
            return;
        diary.Complete(quest.ID);
        Tell("quest_done", quest);
        cheering?.Stop();
        cheering = Run(Cheer());
    }

    IEnumerator<Wait> Cheer()
    {
        yield return Wait.Seconds(SecondsToCheer);
        ShowNext();
    }

    static void ShowNext()
    {
        if (Diary?.GetCurrent() is [var next, ..])
            Tell("quest_next", next);
        else
            StaticType.UI.Reaction(Message.BattleInformation);
    }

    static void Tell(string key, IQuest quest) =>
        StaticType.UI.Reaction(Message.BattleInformation, string.Format(key.Translate(), quest.Name.Translate()));
}
