namespace Fairground.Rookmere;

/// <summary>
/// The police. They give the player stars for what he does, one more the longer he is wanted, and send after him what the
/// stars ask for.
/// </summary>
public sealed partial class CopSystem : SceneSystem
{
    const int MostStars = 5;

    float starTimer, starTimerNoCops, carTimer;
    bool gameActive;

    public GameConfig GameConfig { get; set; } = Numbers.Game;

    /// <summary>Counts the player's kills.</summary>
    public GameComponent? Game { get => field.Alive() ?? (field = Scenes.First<GameComponent>()); set; }

    static int Wanted { get => GameComponent.Wanted; set => GameComponent.Wanted = value; }

    protected override void Join()
    {
        Hear(GameComponent.OnGameStart, OnGameStart);
        Hear(GameComponent.OnGameEnd, OnGameFinish);
        Hear(GameComponent.OnGameMenu, OnGameFinish);
        Hear(GameComponent.LoseStar, PrevPhase);
        Hear(UnitComponent.OnDeath, OnUnitDeath);
        Hear(UnitComponent.OnDamage, (hurt, offender, _, _) => OnHurt(offender == hurt ? null : offender));
        Hear(CarComponent.OnDestroyed, OnCarDestroy);
        Hear(CarComponent.OnDamage, OnCarDamage);
        Hear(CarComponent.OnLeave, OnCarLeave);
        Hear(NPCComponent.OnDeath, OnNpcDeath);
        Hear(NPCComponent.OnDamage, (_, offender, _) => OnHurt(offender));
        Hear(BonusComponent.OnTake, OnBonusPick);
    }

    /// <summary>One star more. In the lesson there are no police.</summary>
    public void NextPhase()
    {
        if (!gameActive)
            return;
        Wanted++;
        Game?.CopKills = 0;
        TellStars();
    }

    /// <summary>One star less. Who is no longer needed turns back at once.</summary>
    public void PrevPhase()
    {
        if (Wanted == 0)
            return;
        Wanted--;
        UpdateScenarious();
        TellStars();
    }

    protected override void OnUpdate()
    {
        if (!gameActive)
            return;
        Forget(Time.Delta);
        Climb(Time.Delta);
        CallCars(Time.Delta);
        UpdateScenarious();
    }

    void TellStars()
    {
        starTimer = starTimerNoCops = 0;
        StaticType.UI.Reaction(Message.Wanted);
    }

    // Who hides long enough loses a star, and old kills count no longer.
    void Forget(float seconds)
    {
        if (Game is { WantedKillsTimer: > 0 } game && (game.WantedKillsTimer -= seconds) <= 0)
            game.WantedKills = 0;
        if (Wanted == 0 || CheckNearCop(GameComponent.MyPosition))
            starTimerNoCops = 0;
        else if ((starTimerNoCops += seconds) >= GameConfig.CopStarFallBack)
            PrevPhase();
    }

    void Climb(float seconds)
    {
        starTimer += seconds;
        var (patience, footmen) = Wanted switch
        {
            1 => (GameConfig.CopStarFrom_1_To_2_Timer, 0),
            2 => (GameConfig.CopStarFrom_2_To_3_Timer, 10),
            3 => (GameConfig.CopStarFrom_3_To_4_Timer, 5),
            4 => (GameConfig.CopStarFrom_4_To_5_Timer, 5),
            _ => (float.PositiveInfinity, 0),
        };
        if (starTimer < patience)
            return;
        NextPhase();
        SpawnCops(footmen, hasCar: false, toPool: false, CopType.Default);
    }

    void OnGameStart()
    {
        (Wanted, starTimer, carTimer) = (0, 0, 0);
        gameActive = TutorialSystem.IsComplete();
        if (gameActive)
            Muster();
        (sherifTimer, swatTimer) = (0, 0);
    }

    void OnGameFinish()
    {
        (gameActive, Wanted) = (false, 0);
        cars.Clear();
        copScenarios.Clear();
    }
}
