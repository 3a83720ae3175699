namespace Fairground.Shooter;

public interface IBattleRankSystem
{
    /// <summary>How many frags the present level takes.</summary>
    int GetData();
}

/// <summary>Whoever hits often rises within the match, and begins anew with the next.</summary>
public sealed class BattleRankSystem : StaticBehaviour, IBattleRankSystem
{
    int currentLevel, currentFrags;

    /// <summary>How many frags each level takes.</summary>
    public int[] Levels { get; set; } = [];

    public override StaticType StaticType => StaticType.BattleRankSystem;

    [NotAuthored]
    public override string Description { get => $"[BattleRankSystem] {Name}"; set => Object.Name = value; }

    /// <summary>0 once all levels are done.</summary>
    public int GetData() => currentLevel < Levels.Length ? Levels[currentLevel] : 0;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.LevelLoaded)
            (currentLevel, currentFrags) = (0, 0);
        else if (message == Message.StatisticUpdate && currentLevel < Levels.Length && IsFrag(parameters))
            AddFrag();
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.ScenesManager);
        AddSubscriber(UI as ISubscriber);
    }

    // The first parameter of its kind counts, and there has to be one.
    static bool IsFrag(object?[] parameters) => parameters.Get<StatisticParameter?>() == StatisticParameter.Frags;

    void AddFrag()
    {
        currentFrags++;
        var done = Levels.Take(currentLevel).Sum();
        Event(Message.FragUp, currentFrags - done);
        if (currentFrags < done + Levels[currentLevel])
            return;
        currentLevel++;
        Event(Message.RankUp, currentLevel, GetData());
    }
}
