namespace Fairground.Runtime;

/// <summary>How far the player has come with a quest.</summary>
public class DataQuest : Data
{
    /// <summary>How many grades were completed.</summary>
    [Saved("completed", Least = 0)]
    public long Completed { get; private set; }

    [Saved("amount", Least = 0)]
    public double Amount { get; private set; }

    /// <summary>What was watched had this value when the quest last looked.</summary>
    [Saved("lastAmount")]
    public double LastAmount { get; private set; }

    /// <summary>And this one when the quest began.</summary>
    [Saved("startAmount")]
    public double StartAmount { get; set; }

    /// <summary>That of the present grade. The first is 0.</summary>
    [Saved("level", Most = nameof(LevelAfterLast))]
    public long Level { get; private set; }

    [Saved("state")]
    public QuestState State { get; private set; }

    public Signal<DataQuest> OnStateChange { get; } = new();

    public override ReferenceQuest? Reference => base.Reference as ReferenceQuest;

    /// <summary>Some quests leave their last grade behind.</summary>
    public long LevelAfterLast => (Reference?.Grades.LastLevel ?? int.MaxValue) + 1;

    public ReferenceQuestGrade? CurrentGrade => Reference?.CurrentGrade;

    public ReferenceQuestGrade? NextGrade => Reference?.NextGrade;

    public virtual void Init(IPayer payer) => Reference?.Init(payer);

    /// <summary>
    /// Gives the reward of the completed grade, once: a second press finds nothing to collect. Then the next grade
    /// begins, if there is one.
    /// </summary>
    public virtual bool Collect(IPayer payer)
    {
        if (State != QuestState.Completed)
            return false;
        Reference?.GetReward(payer);
        if (NextGrade is not null)
        {
            Level++;
            SetState(QuestState.Started);
            Reference?.Check();
            return true;
        }
        Amount = CurrentGrade?.Amount ?? Amount;
        SetState(QuestState.Collected);
        return true;
    }

    public virtual void Complete()
    {
        Log.Info("COMPLETE!!");
        Completed++;
        SetState(QuestState.Completed);
        if (Reference?.NextGradeOnComplete == true)
        {
            SetState(QuestState.Started);
            Level++;
        }
        Send();
    }

    /// <summary>Leaves it behind as if it were done, without a reward and without a word.</summary>
    public void PassOver()
    {
        Completed++;
        State = QuestState.Collected;
    }

    public void SetState(QuestState state)
    {
        if (State == state)
            return;
        State = state;
        OnStateChange.Raise(this);
        StaticType.UI.Reaction(Message.QuestStateChanged, this);
        Send();
    }

    public void IncrementAmount(double delta) => SetAmount(Amount + delta);

    public void SetAmount(double value)
    {
        Amount = value;
        Send();
    }

    /// <summary>What is counted from. No screen shows it, so nobody is told.</summary>
    public void SetLastAmount(double value) => LastAmount = value;

    /// <summary>From the first grade on.</summary>
    internal void BeginAnew()
    {
        Level = 0;
        SetAmount(0);
        SetState(QuestState.Started);
    }

    /// <summary>Without a word: who is told of a leaderboard knows its places.</summary>
    internal void SetPlace(long place) => Amount = place;

    /// <summary>Leaves a grade behind without completing it.</summary>
    internal void PassGrade()
    {
        Level++;
        Send();
    }
}
