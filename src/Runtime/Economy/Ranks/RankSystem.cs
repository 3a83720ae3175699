namespace Fairground.Runtime;

/// <summary>Turns experience into ranks, and rewards who rises.</summary>
public sealed class RankSystem : StaticBehaviour, IRankSystem
{
    readonly List<ReferenceRank> ranksToReward = [];
    ReferenceRanks? ranks;
    DataResource? resource;
    IRank? rankToShow;
    int position = -1;

    public string ExpResourceId { get; set; } = CommonRecords.Experience;

    /// <summary>Shows a new rank; None shows nothing.</summary>
    public Page CallPageOnLevelUp { get; set; } = Page.LevelUp;

    /// <summary>As soon as it is reached. Else somebody calls <see cref="ShowNewRank"/>.</summary>
    public bool ShowRankOnGot { get; set; } = true;

    public override StaticType StaticType => StaticType.RankSystem;

    public IRank? Current => position < 0 ? null : GetRank(position);

    public IRank? GetRank(int index) =>
        ranks is { Records.Count: > 0 } all ? all.Records[Math.Clamp(index, 0, all.Records.Count - 1)] : null;

    public IRank? GetRank(double expa) => GetRank(PositionFor(expa));

    public void ShowNewRank()
    {
        if (CallPageOnLevelUp == Page.None || rankToShow is null)
            return;
        EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, true, CallPageOnLevelUp, rankToShow);
        rankToShow = null;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            Connect();
        else if (message == Message.ServerClick)
            position = -1;
        else if (message == Message.LevelUpReward)
            AnimateRewards();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        ranks = ReferenceType.Ranks.GetRefs<ReferenceRanks>();
        ranks?.Extend();
        Listen(Game.PauseChanged, isPaused => PayWaiting());
    }

    void Connect()
    {
        resource?.OnChangedItem.Remove(OnExperienceUpdate);
        resource = ReferenceType.Resources.GetData<DataResource>(ExpResourceId);
        if (resource is null)
            return;
        Listen(resource.OnChangedItem, OnExperienceUpdate);
        OnExperienceUpdate();
    }

    void OnExperienceUpdate()
    {
        if (resource is null || GetRank(resource.Value) is not { } rank)
            return;
        var (last, reached) = (position, PositionFor(resource.Value));
        ShowProgress(rank, reached);
        // Before anybody is rewarded: a reward can be experience, and comes back here.
        position = reached;
        if (last == reached)
            rank.OnUpdate?.Invoke();
        else if (last >= 0)
            Rise(rank, last, reached);
    }

    void ShowProgress(IRank rank, int reached)
    {
        rank.Expa = new Clamper((float)rank.Cost, (float)resource!.Value, (float)GetRank(reached + 1)!.Cost);
        Log.Info($"Expa: {resource.Value}; Level: {rank.Level}; Clamper: {rank.Expa.Info()}");
    }

    void Rise(IRank rank, int last, int reached)
    {
        for (var i = last + 1; i <= reached; i++)
            Reward(ranks!.Records[i]);
        Event(Message.RankUp, rank);
        TaskDispatcher?.Increment("tasks.levelUpAccount", 1);
        rankToShow = rank;
        if (CallPageOnLevelUp != Page.None && ShowRankOnGot)
            EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, true, CallPageOnLevelUp, rank);
        Analytics?.SendEvent("level_unlock", new() { ["level_id"] = rank.Level });
    }

    void Reward(ReferenceRank rank)
    {
        if (!ranks!.InstantReward)
            ranksToReward.Add(rank);
        else if (Payer is { } payer)
            rank.Reward(payer);
    }

    // Whoever shows the flying resources gives them, so each rank is sent once.
    void AnimateRewards()
    {
        var waiting = ranksToReward.ToList();
        ranksToReward.Clear();
        foreach (var rank in waiting)
            StaticType.UI.Reaction(Message.AnimateResources, rank);
    }

    // The game may end here, and next time nobody would know that they are still owed.
    void PayWaiting()
    {
        while (ranksToReward is [var rank, ..] && Payer is { } payer)
        {
            ranksToReward.RemoveAt(0);
            rank.Reward(payer);
        }
    }

    // A rank is reached with exactly its cost.
    int PositionFor(double experience)
    {
        var all = ranks?.Records ?? [];
        var reached = 0;
        while (reached + 1 < all.Count && all[reached + 1].Cost <= experience)
            reached++;
        return reached;
    }
}
