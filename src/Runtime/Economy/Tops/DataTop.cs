namespace Fairground.Runtime;

/// <summary>The player's part in a leaderboard, and those around him. The server fills in what others do.</summary>
public sealed class DataTop : Data
{
    bool isFollowing;

    [Saved("entered")]
    public bool Entered { get; private set; }

    /// <summary>When the present round ends, in seconds since 1970.</summary>
    public double End { get; set; }

    /// <summary>The round that he plays in; -1 before the first.</summary>
    [Saved("rewardedVersion", Least = -1)]
    public long RewardedVersion { get; set; } = -1;

    /// <summary>Those that have earned him something: one that comes again, as a clock was set back, does so no more.</summary>
    [Saved("paidRounds")]
    public List<string> PaidRounds { get; private set; } = [];

    /// <summary>The place that the player was last shown.</summary>
    [Saved("lastPlace")]
    public long LastPlace { get; set; }

    /// <summary>The page of its reward waits already.</summary>
    public bool Show { get; set; }

    /// <summary>Counted from 1, in the round before: what he has earned there. None when it isn't above 0.</summary>
    [Saved("rewardPlace")]
    public long RewardPlace { get; set; }

    /// <summary>What the player had gained in all when the present round began.</summary>
    [Saved("roundStart")]
    public double RoundStart { get; private set; }

    /// <summary>The round before the present one, and his score in it.</summary>
    [Saved("leftVersion", Least = -1)]
    public long LeftVersion { get; private set; } = -1;

    /// <inheritdoc cref="LeftVersion"/>
    [Saved("leftScore")]
    public double LeftScore { get; private set; }

    public DataMembers Members { get; } = new();

    public double Left => End - ExtensionsBase.CurrentTime;

    /// <summary>Counted from 0; -1 while it isn't known.</summary>
    public long Place => Members.Me?.Place ?? -1;

    /// <summary>Below 0 when the player has risen since he last looked.</summary>
    public long Delta => LastPlace == 0 ? 0 : Place - LastPlace;

    /// <summary>What came in during this round.</summary>
    public override double Score => (Reference?.DataScore?.Score ?? 0) - RoundStart;

    public override ReferenceTop? Reference => base.Reference as ReferenceTop;

    /// <summary>A round that a wrong clock had broken off goes on as it was.</summary>
    public void BeginRound(long version)
    {
        var score = version == LeftVersion ? LeftScore : 0;
        (LeftVersion, LeftScore, RewardedVersion) = (RewardedVersion, Score, version);
        CountFrom(score);
    }

    /// <summary>Whatever was gained before, the present round goes on with that score. The balances themselves stay as they are.</summary>
    internal void CountFrom(double score)
    {
        if (Reference?.DataScore is DataResource total)
        {
            RoundStart = total.Score - score;
        }
        else if (Reference?.DataScore is { } counter && BehaviourBase.Payer is { } payer)
        {
            counter.Reset(payer);
            counter.Score += score;
            counter.Send();
        }
        Send();
    }

    /// <summary>
    /// The round is over, and he was at that place. One reward can wait for him: while he hasn't taken it, he gets this one at once.
    /// </summary>
    public void EndRound(long version, long place)
    {
        if (PaidRounds.Contains($"{version}"))
            return;
        var (reward, waiting) = (RewardOf(place), RewardOf(RewardPlace));
        if (reward is not null)
            PaidRounds.Add($"{version}");
        if (waiting is not null && BehaviourBase.Payer is { } payer)
            reward?.Pay(payer);
        else
            RewardPlace = place;
        Send();
    }

    public void Enter()
    {
        Entered = true;
        Send();
    }

    public void SaveLastPlace()
    {
        LastPlace = Place;
        Send();
    }

    /// <summary>From now on whoever watches this record hears of the score and of the members too.</summary>
    internal void Follow()
    {
        if (isFollowing)
            return;
        isFollowing = true;
        Members.OnChangedCollection.Add(Send);
        Reference?.DataScore?.OnChangedItem.Add(Send);
    }

    protected override void SetDefaults() => Entered = Reference?.Entered ?? false;

    ReferenceRewardPlace? RewardOf(long place) => Reference?.Rewards?.GetByPlace(place);
}

public sealed class DataTops() : DataTable<DataTop>(ReferenceType.Tops)
{
    public override void Init()
    {
        base.Init();
        foreach (var record in Items)
            ((DataTop)record).Follow();
    }
}
