namespace Fairground.Shooter;

/// <summary>Counts what the player does in a match, and completes the numbers when it ends.</summary>
public sealed class Statistics : StaticBehaviour, IStatistics
{
    // In the order in which they first came.
    readonly List<StatisticItem> items = [];

    public override StaticType StaticType => StaticType.Statistics;

    [NotAuthored]
    public override string Description { get => $"[Statisctics] {Name}"; set => Object.Name = value; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.GamePhase: Enter(parameters.Get<GamePhase>()); break;
            case Message.StatisticUpdate:
                AddNewItem(parameters.Get<StatisticParameter>(), parameters.Get<float>(), parameters.Get<bool>());
                break;
            case Message.Result: End(parameters.Get<bool>(), parameters.Get<BattleResult>(), parameters.Get<ResultContext>()); break;
        }
    }

    /// <summary>A whole number, or the other one if it was never counted.</summary>
    public int GetItem(StatisticParameter parameter, int usual) => Find(parameter) is { } item ? (int)item.Value : usual;

    /// <param name="addition">It comes on top of what is there.</param>
    public void AddNewItem(StatisticParameter parameter, float value, bool addition)
    {
        if (Find(parameter) is { } item)
            item.Value = addition ? item.Value + value : value;
        else
            items.Add(new(parameter, value));
    }

    protected override void OnStart() => this.Hear(StaticType.Master);

    void Enter(GamePhase phase)
    {
        if (phase == GamePhase.WaitingForStart)
            items.Clear();
        else if (phase == GamePhase.Game)
            AddNewItem(StatisticParameter.Time, (float)Time.Now, addition: false);
    }

    void End(bool calculate, BattleResult result, ResultContext context)
    {
        if (calculate)
            CalculateResultParameters(result);
        Event(Message.Result, calculate, result, items, context);
    }

    void CalculateResultParameters(BattleResult result)
    {
        if (Find(StatisticParameter.Shots) is { Value: var shots } && Find(StatisticParameter.Hits) is { Value: var hits })
            // One blow or blast can hit more than once.
            AddNewItem(StatisticParameter.Accuracy, shots > 0 ? MathF.Min(1, hits / shots) : 0, addition: false);
        AddNewItem(StatisticParameter.Battles, 1, addition: false);
        if (result == BattleResult.Victory)
            AddNewItem(StatisticParameter.Victories, 1, addition: false);
        // Until now it was the moment at which the game began.
        AddNewItem(StatisticParameter.Time, (float)Time.Now - (Find(StatisticParameter.Time)?.Value ?? 0), addition: false);
    }

    StatisticItem? Find(StatisticParameter parameter) => items.Find(item => item.Parameter == parameter);

    // Numbers with names of their own are for other games: they have another service for them.

    static NotImplementedException Missing => new("Matches of this kind count only what StatisticParameter names.");

    void IStatistics.IncrementStat(string stat, double delta) => throw Missing;

    void IStatistics.SetStat(string stat, double value) => throw Missing;

    void IStatistics.ClearStats() => throw Missing;

    double IStatistics.GetStat(string stat, double value) => throw Missing;

    IPrice? IStatistics.GetReward(ReferenceType referenceType, string rewardId) => throw Missing;

    IPrice? IStatistics.GetReward(ReferenceGetter getter) => throw Missing;

    List<IPrice> IStatistics.GetRewards(ReferenceGetter[] rewards) => throw Missing;

    List<IPrice> IStatistics.GetStats() => throw Missing;
}
