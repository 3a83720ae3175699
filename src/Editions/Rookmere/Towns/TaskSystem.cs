namespace Fairground.Rookmere;

/// <summary>Counts what the player does towards the tasks of the town that he has chosen, whichever one he plays in.</summary>
public sealed class TaskSystem : SceneSystem
{
    /// <summary>So many rivals may outlive the player for one of the first three places.</summary>
    const int MostRivalsLeft = 2;

    static readonly PerRun<Dictionary<TaskType, Picture>> defaultIcons = new(() => []);

    public static IReadOnlyDictionary<TaskType, Picture> DefaultIcons => defaultIcons.Value;

    /// <summary>How many rivals were left when the player fell; null while he stands.</summary>
    int? leftAtFall;

    public GameConfig? GameConfig { get; set; }

    public List<DefaultTaskIcon> DefaultTaskIcons { get; } = [];

    protected override void OnStart()
    {
        foreach (var (type, icon) in DefaultTaskIcons)
            defaultIcons.Value[type] = icon;
    }

    protected override void Join()
    {
        Hear(UnitComponent.OnDamage, DamageDeal);
        Hear(UnitComponent.OnDeath, UnitDeath);
        Hear(GameComponent.OnMoneyAdd, MoneyAdd);
        Hear(GameComponent.OnGameStart, Stand);
        Hear(GameComponent.OnGameRevive, Stand);
        Hear(GameComponent.OnGameEnd, GameEnd);
    }

    void Stand() => leftAtFall = null;

    void DamageDeal(UnitComponent receiver, UnitComponent? dealer, float amount, DamageConfig? config)
    {
        if (IsMine(dealer) && dealer != receiver)
            Add(TaskType.DealDamage, (int)amount);
    }

    void UnitDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? config)
    {
        if (IsMine(dead))
            leftAtFall = RivalsLeft();
        // Whoever drowns or stays outside the ring is his own killer.
        if (!IsMine(killer) || killer == dead)
            return;
        if (dead.Gang is not null)
            Add(TaskType.KillGangster, 1);
        if (dead.IsCop)
            Add(TaskType.KillCops, 1);
        if (IsRival(dead))
            Add(TaskType.KillPlayers, 1);
    }

    void MoneyAdd(int increase) => Add(TaskType.EarnCash, increase);

    // Nobody rises by lying in the street until others fall.
    void GameEnd()
    {
        if ((leftAtFall ?? RivalsLeft()) <= MostRivalsLeft)
            Add(TaskType.Top3, 1);
    }

    static int RivalsLeft()
    {
        var rivals = 0;
        foreach (var unit in UnitComponent.Items)
        {
            if (unit.Lives > 0 && IsRival(unit) && !IsMine(unit))
                rivals++;
        }
        return rivals;
    }

    void Add(TaskType type, int count)
    {
        if (GameConfig?.Town is not { } town)
            return;
        for (var i = 0; i < town.Tasks.Length; i++)
        {
            if (town.Tasks[i].Type == type)
                town.AddProgress(i, count);
        }
    }

    static bool IsMine(UnitComponent? unit) => unit is { IsAi: false };

    static bool IsRival(UnitComponent unit) => unit is { IsCop: false, Gang: null, CitWay: null };
}
