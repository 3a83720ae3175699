namespace Fairground.Tarnvey;

/// <summary>Sees what the player does, strikes it off his diary, and says what comes next.</summary>
public sealed class MatchQuests : BehaviourBase, ISubscriber
{
    const float SecondsToCheer = 4;

    /// <summary>Nothing else in the town that one can stand on is as high as the towers.</summary>
    const float HeightOfTowers = 2.5f;

    /// <summary>A barrel that goes off later has another reason than this shot.</summary>
    const float SecondsToBlast = 0.2f;

    bool hasBegun;
    double lastShot = double.NegativeInfinity, lastBlast = double.NegativeInfinity;

    [NotAuthored]
    public string Description { get => $"[MatchQuests] {Name}"; set => Object.Name = value; }

    static bool IsPlaying => StaticType.Master.Instance<LocalMaster>() is { Phase: GamePhase.Game or GamePhase.Result };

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
            // Where no clock runs, nothing counts.
            case Message.Timer when !hasBegun:
                hasBegun = true;
                ShowNext();
                break;
            case Message.TranslateAll when hasBegun: ShowNext(); break;
            case Message.Shot: Shoot(); break;
            case Message.PickedUp or Message.UsedReactor: Done(Deed.Take); break;
            // It may have met a barrel.
            case Message.Explosion when parameters.Int() == GameManager?.CurrentTransform?.Get<INetPlayer>()?.PlayerID:
                lastShot = Time.Now;
                break;
            // Nobody has thrown it: it stood there.
            case Message.Explosion when parameters.Int() < 0:
                lastBlast = Time.Now;
                Blast();
                break;
            case Message.Result when parameters.Get<List<StatisticItem>>() is not null
                && parameters.Get<BattleResult>() == BattleResult.Victory:
                Done(Deed.Round);
                break;
        }
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.Awards);
        this.Hear(StaticType.InteractiveContainer);
        if (Diary is { } diary && diary.GetAvailable().Count + diary.GetCompleted().Count == 0)
        {
            foreach (var deed in Enum.GetValues<Deed>())
                diary.Swith((int)deed);
        }
    }

    void Shoot()
    {
        lastShot = Time.Now;
        Blast();
        if (GameManager?.CurrentTransform is { Position.Y: > HeightOfTowers })
            Done(Deed.Tower);
    }

    // One hears of a shot a moment after what it has done.
    void Blast()
    {
        if (Math.Abs(lastBlast - lastShot) < SecondsToBlast)
            Done(Deed.Barrel);
    }

    static void Done(Deed deed)
    {
        if (!IsPlaying || Diary?.GetCurrent().Find(quest => quest.ID == (int)deed) is not { } quest)
            return;
        Diary.Complete(quest.ID);
        Tell("quest_done", quest);
        UIBase.DelayedAction(SecondsToCheer, ShowNext);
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
