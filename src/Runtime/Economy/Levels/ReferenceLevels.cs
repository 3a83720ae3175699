namespace Fairground.Runtime;

/// <summary>One level of a game that has many: its limits, and the money for it.</summary>
public sealed class ReferenceLevel : Reference
{
    const double FirstReward = 100;
    const double RewardGrowth = 1.01;

    /// <summary>Seconds that the player has.</summary>
    [Saved("time")]
    public long Time { get; set; } = 30;

    /// <summary>Moves that he has.</summary>
    [Saved("moves")]
    public long Moves { get; set; } = 10;

    [Saved("difficult")]
    public long Difficult { get; set; }

    /// <summary>Which of the game's colours it has.</summary>
    [Saved("color")]
    public long Color { get; set; } = -1;

    [Saved("reward")]
    public ReferenceRewardUniversal Reward { get; } = new();

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            FollowOrder();
    }

    /// <summary>Fills what its author has left open: each level pays a little more than the one before.</summary>
    internal void FollowOrder()
    {
        Reward.Id = Id + ".reward";
        if (Reward.Amount == 0)
            Reward.Amount = (FirstReward * Math.Pow(RewardGrowth, Order)).Round(0);
        if (Reward.ResourceId.Length == 0)
            (Reward.ResourceType, Reward.ResourceId) = (ReferenceType.Resources, CommonRecords.Money);
        if (TemplatePath.Length == 0)
            TemplatePath = $"Templates/Stages/stages.{Order:00}";
    }
}

/// <summary>
/// The levels in the order in which they are played. They need no ids:
/// <code>new ReferenceLevels { new() { Moves = 12 }, new() { Moves = 15, Color = 2 } }</code>
/// </summary>
public sealed class ReferenceLevels() : ReferenceList<ReferenceLevel>(ReferenceType.Scenes)
{
    public ReferenceLevels(int startCycle) : this() => StartCycle = startCycle;

    /// <summary>
    /// After the last level those from this place on come again. With fewer levels than that the game ends: choose it
    /// to suit their number.
    /// </summary>
    public int StartCycle { get; set; } = 20;

    public override void Add(ReferenceLevel level)
    {
        level.Order = Records.Count;
        this[$"levels.{level.Order}"] = level;
        level.FollowOrder();
    }

    public override IReference CreateItem(Dictionary<string, object?>? data)
    {
        var level = new ReferenceLevel().From(data);
        level.Order = Records.Count;
        level.Id = $"levels.{level.Order}";
        level.TemplatePath = "";
        return level;
    }
}
