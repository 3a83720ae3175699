namespace Fairground.Runtime;

/// <summary>The player's part in a leaderboard, and those around him. The server fills in what others do.</summary>
public sealed class DataTop : Data
{
    bool isFollowing;

    [Saved("entered")]
    public bool Entered { get; private set; }

    /// <summary>When the present round ends, in seconds since 1970.</summary>
    public double End { get; set; }

    /// <summary>The round that was last heard of; -1 before the first.</summary>
    [Saved("rewardedVersion", Least = -1)]
    public long RewardedVersion { get; set; } = -1;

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

    public DataMembers Members { get; } = new();

    public double Left => End - ExtensionsBase.CurrentTime;

    /// <summary>Counted from 0; -1 while it isn't known.</summary>
    public long Place => Members.Me?.Place ?? -1;

    /// <summary>Below 0 when the player has risen since he last looked.</summary>
    public long Delta => LastPlace == 0 ? 0 : Place - LastPlace;

    /// <summary>What came in during this round.</summary>
    public override double Score => (Reference?.DataScore?.Score ?? 0) - RoundStart;

    public override ReferenceTop? Reference => base.Reference as ReferenceTop;

    /// <summary>Counts from here on. The balances themselves stay as they are.</summary>
    public void BeginRound()
    {
        if (Reference?.DataScore is DataResource total)
            RoundStart = total.Score;
        else if (BehaviourBase.Payer is { } payer)
            Reference?.DataScore?.Reset(payer);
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
