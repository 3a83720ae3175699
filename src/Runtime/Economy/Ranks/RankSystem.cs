namespace Fairground.Runtime;

/// <summary>Turns experience into ranks, and rewards who rises.</summary>
public sealed class RankSystem : StaticBehaviour, IRankSystem
{
    readonly List<ReferenceRank> ranksToReward = [];
    ReferenceRanks? ranks;
    DataResource? resource;
    IRank? rankToShow;
    int position = -1;

    /// <summary>The highest position that the player was ever told of: spending experience opens no rank twice.</summary>
    int highest;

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
            Forget();
        else if (message == Message.LevelUpReward)
            AnimateRewards();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        ranks = ReferenceType.Ranks.GetRefs<ReferenceRanks>();
        ranks?.Extend();
    }

    // Another device's game has its own ranks, and has been given what they bring.
    void Forget()
    {
        (position, rankToShow) = (-1, null);
        ranksToReward.Clear();
    }

    void Connect()
    {
        Forget();
        resource?.OnChangedItem.Remove(OnExperienceUpdate);
        resource = ReferenceType.Resources.GetData<DataResource>(ExpResourceId);
        if (resource is null)
            return;
        // What was reached before there were ranks has had its time.
        resource.Rewarded ??= resource.Value;
        Listen(resource.OnChangedItem, OnExperienceUpdate);
        OnExperienceUpdate();
    }

    void OnExperienceUpdate()
    {
        if (resource is null || GetRank(resource.Value) is not { } rank)
            return;
        var isFirst = position < 0;
        var former = position < 0 ? PositionFor(resource.Rewarded!.Value) : highest;
        var reached = PositionFor(resource.Value);
        ShowProgress(rank, reached);
        // Before anybody is rewarded: a reward can be experience, and comes back here.
        (position, highest) = (reached, Math.Max(former, reached));
        for (var i = former + 1; i <= reached; i++)
            Reward(ranks!.Records[i], atOnce: isFirst || ranks.InstantReward);
        if (!isFirst && reached > former)
            TellOfRise(rank);
        else
            rank.OnUpdate?.Invoke();
    }

    void ShowProgress(IRank rank, int reached)
    {
        var next = GetRank(reached + 1) ?? rank;
        // There is nothing after the last one, and its bar is full.
        rank.Expa = next == rank
            ? new Clamper(0, (float)rank.Cost, (float)rank.Cost)
            : new Clamper((float)rank.Cost, (float)resource!.Value, (float)next.Cost);
        Log.Info($"Expa: {resource!.Value}; Level: {rank.Level}; Clamper: {rank.Expa.Info()}");
    }

    void TellOfRise(IRank rank)
    {
        Event(Message.RankUp, rank);
        TaskDispatcher?.Increment("tasks.levelUpAccount", 1);
        rankToShow = rank;
        if (CallPageOnLevelUp != Page.None && ShowRankOnGot)
            EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, true, CallPageOnLevelUp, rank);
        Analytics?.SendEvent("level_unlock", new() { ["level_id"] = rank.Level });
    }

    /// <param name="atOnce">Also what a game that was cut off still owes: nobody would tell of it any more.</param>
    void Reward(ReferenceRank rank, bool atOnce)
    {
        if (atOnce)
            Pay(rank);
        else
            ranksToReward.Add(rank);
    }

    void Pay(ReferenceRank rank)
    {
        Settle(rank);
        if (Payer is { } payer)
            rank.Reward(payer);
    }

    // Saved with the experience itself, so that what waits is still owed after a crash.
    void Settle(ReferenceRank rank) => resource!.Rewarded = Math.Max(resource.Rewarded!.Value, rank.Cost);

    // Whoever shows the flying resources gives them, so each rank is sent once.
    void AnimateRewards()
    {
        var waiting = ranksToReward.ToList();
        ranksToReward.Clear();
        foreach (var rank in waiting)
        {
            Settle(rank);
            StaticType.UI.Reaction(Message.AnimateResources, rank);
        }
    }

    /// <summary>Gives what new ranks have brought and nobody has given yet. Else the next start of the game does so.</summary>
    public void PayWaiting()
    {
        while (ranksToReward is [var rank, ..])
        {
            ranksToReward.RemoveAt(0);
            Pay(rank);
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
