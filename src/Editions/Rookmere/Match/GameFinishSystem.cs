namespace Fairground.Rookmere;

/// <summary>Says when a match is won: once, when the last rival is dead. Neither the clock nor the score decide anything.</summary>
public sealed class GameFinishSystem : SceneSystem
{
    /// <summary>So that one sees him fall.</summary>
    const float Delay = 2;

    Routine? winning;
    bool isOver;

    public GameConfig? GameConfig { get; set; }

    protected override void Join()
    {
        Hear(UnitComponent.OnDeath, OnUnitDeath);
        Hear(GameComponent.OnGameStart, Begin);
        Hear(GameComponent.OnGameEnd, End);
        Hear(GameComponent.OnGameMenu, End);
    }

    void Begin() => (winning, isOver, GameComponent.HasWon) = (null, false, false);

    void End()
    {
        winning?.Stop();
        isOver = true;
    }

    void OnUnitDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? damageConfig)
    {
        if (dead.PController?.IsMine == true)
            LoseGame(dead);
        else if (!isOver && winning is null && !HasRival())
            winning = Run(WinGame());
    }

    /// <summary>Somebody else still fights for himself.</summary>
    public static bool HasRival()
    {
        foreach (var unit in UnitComponent.Items)
        {
            if (unit is { Lives: > 0, IsCop: false, Gang: null, CitWay: null } && unit.PController?.IsMine != true)
                return true;
        }
        return false;
    }

    public void LoseGame(UnitComponent unit)
    {
        if (UI?.CurrentPage != Page.Respawn && GameManager is not GameManagerPellix { IsOver: true })
            StaticType.UI.Reaction(Message.RequestPage, Page.BattleInfo, "label_you_killed".Translate(), unit, this);
    }

    IEnumerator<Wait> WinGame()
    {
        // Who lies in the street has only seen the end.
        GameComponent.HasWon = GameComponent.CurrentUnit is { Lives: > 0 };
        yield return Wait.Seconds(Delay);
        isOver = true;
        if (GameComponent.HasWon)
            GameComponent.MoneyBonus += GameConfig?.WinReward ?? 0;
        GameComponent.OnGameWin.Raise();
        GameComponent.OnGameEnd.Raise();
    }
}
