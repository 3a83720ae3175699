using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Leads from the tower into a stage and back, and counts what happens on the way.</summary>
public sealed class GameControllerValdren : StaticBehaviour, IGameController, IGameManager
{
    const float SecondsToFall = 0.9f, SecondsToContinue = 0.8f, SecondsToResult = 2.2f;

    LevelValdren level = null!;
    PlayerValdren player = null!;
    CameraValdren view = null!;
    bool hasContinued, isBreakDue;
    Routine? change, ending;

    public override StaticType StaticType => StaticType.GameManager;

    public Signal<float> OnPlayerKilledSomebody { get; } = new();

    public Signal<float> OnChangedSessionCoins { get; } = new();

    public Signal<float> OnChangedStageProgress { get; } = new();

    public Signal<long> OnChangedScore { get; } = new();

    public GameSettingsValdren GameSettings { get; init; } = new();

    public bool DevMode { get; init; } = Runtime.DevelopmentInfo.IsForDevelopers;

    public bool LoopStage { get; init; }

    [NotAuthored]
    public bool AfterRespawn { get => level.Battle.FoesWait; set => level.Battle.FoesWait = value; }

    [NotAuthored]
    public float StageProgress { get; set => Change(ref field, value, OnChangedStageProgress); }

    [NotAuthored]
    public long Score { get; set => Change(ref field, value, OnChangedScore); }

    [NotAuthored]
    public long SessionSpawnedCoins
    {
        get;
        set
        {
            CoinsGotLong += Math.Max(0, value - field);
            field = value;
            OnChangedSessionCoins.Raise(value);
        }
    }

    /// <summary>How many of them are still on their way over the screen: he has them, and sees them counted when they land.</summary>
    [NotAuthored]
    internal long FlyingCoins { get; set => OnChangedSessionCoins.Raise(SessionSpawnedCoins - (field = Math.Max(0, value))); }

    [NotAuthored]
    public long CoinsGotLong { get; set; }

    [NotAuthored]
    public long EnemyKillsLong { get; set; }

    [NotAuthored]
    public long DeathCounter { get; set; }

    [NotAuthored]
    public long TimesPlayed { get; set; }

    [NotAuthored]
    public long WinBattleCount { get; set; }

    [NotAuthored]
    public long EndBattleCount { get; set; }

    [NotAuthored]
    public RectTransform? CoinHolderTransform { get; set; }

    public long KillStreak => level.Battle.Streak;

    public long BattleTime => (long)level.Battle.Time;

    public IUnitController? Current => null;

    public float SessionLength => level.Battle.Time;

    public RateUsHelperValdren RateUsHelper { get; init; } = new();

    static DataStagesValdren? Stages => Records.Stages.Data;

    /// <summary>He looks at the settings, at what they lead to or at an offer, and comes back to his stage.</summary>
    static bool IsReading => UI?.CurrentPage is Page.FastMenu or Page.Settings or Page.Language or Page.NoAds or Page.RateUs;

    static DataResource? Gold => CommonRecords.Gold.Data;

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        level = Scenes.First<LevelValdren>()!;
        player = Scenes.First<PlayerValdren>()!;
        view = Scenes.First<CameraValdren>()!;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.ProfileLoaded:
                Build();
                view.Cut();
                if (Stages is { CurrentStage: 0 })
                    GiftTable.Postpone();
                break;
            case Message.SetPage:
                OnPage(parameters.Get<Page>());
                break;
            case Message.ToBattle:
                StartBattle();
                break;
            case Message.Reload:
                GoHome();
                break;
            case Message.Result:
                GoHome();
                // At home: the question must not take the place of what he has won.
                if (Payer is { } payer)
                    RateUsHelper.Init(payer, []);
                break;
            case Message.RespawnRequest:
                level.Battle.Revive();
                player.Revive();
                StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
                break;
            // A page that closes says that all goes on, also when another one has taken its place.
            case Message.PauseGame:
                level.IsPaused = parameters.Get<bool>() || IsReading;
                break;
            case Message.Reward:
                ending = Run(PayReward(
                    parameters.Get<ReferenceLootBox>(), parameters.Get<Vector3>(), parameters.Get<long>(), parameters.Get<bool>(1)));
                break;
            case Message.ChainRewardReady:
                AddCoins((int)(parameters.Get<long>() * SessionSpawnedCoins), coinsInGame: true, withSound: true);
                break;
            case Message.ItemClick when parameters.Get<DataWeaponValdren>() is { } weapon:
                player.Take(weapon);
                break;
        }
    }

    public void AddCoins(int count, bool coinsInGame, bool withSound)
    {
        if (coinsInGame && CoinHolderTransform.IsAlive())
        {
            level.SpawnCollectedCoins(CommonRecords.Gold, player.TransformPlayer.Position + Vector3.UnitY, count);
            return;
        }
        Gold?.Increment(count);
        SessionSpawnedCoins += count;
        if (withSound)
            Sounds?.Play(SoundId.Coin, Vector3.Zero);
    }

    public void AddDeath() => DeathCounter++;

    /// <summary>Above the best one, once in an attempt, everybody hears of it.</summary>
    public void SetScore(int count)
    {
        Score = count;
        if (Records.BestScore.Data is not { } best || count <= best.Value)
            return;
        if (!hasBeaten && best.Value > 0)
            StaticType.UI.Reaction(Message.InformerShow, Page.NewTop);
        hasBeaten = true;
        best.Set(count);
    }

    bool hasBeaten;

    /// <summary>He has fallen. Once in an attempt he may go on.</summary>
    internal void OnDeath()
    {
        StaticType.UI.Reaction(Message.PlayerDie);
        ending = Run(Ask(hasContinued ? Page.Fail : Page.BattleContinue));
        hasContinued = true;
    }

    internal void OnWin(Vector3 place) => ending = Run(Win(place));

    void OnPage(Page page)
    {
        if (IsReading)
            level.IsPaused = true;
        else if (page == Page.GameMode)
            (level.IsPaused, view.IsInMenu) = (false, false);
        else if (page == Page.Base && Stages?.CurrentStage == 0)
            Run(StartSoon());
        else if (page == Page.Base)
            (level.IsPaused, view.IsInMenu) = (false, true);
    }

    // New players see the tower when they have something to build it with. The others have to hear of this page first.
    IEnumerator<Wait> StartSoon()
    {
        yield return Wait.Frame;
        if (UI?.CurrentPage == Page.Base)
            StartBattle();
    }

    void StartBattle()
    {
        var newcomer = AllyTypeValdren.None;
        if (Stages is { Current.Reference: { } stage } stages && stages.CurrentStage != introduced)
            (introduced, newcomer) = (stages.CurrentStage, stage.Ally);
        BehindClouds(newcomer, () =>
        {
            Build();
            TimesPlayed++;
            StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
        });
    }

    /// <summary>The stage whose captive the player has seen: whoever tries again knows him.</summary>
    long introduced = -1;

    void GoHome() => BehindClouds(AllyTypeValdren.None, () =>
    {
        Build();
        view.Cut();
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
    });

    /// <summary>Nobody sees how the world is put together anew.</summary>
    void BehindClouds(AllyTypeValdren newcomer, Action scene)
    {
        StaticType.UI.Reaction(Message.InformerShow, Page.Cutscene, newcomer);
        change?.Stop();
        change = Run(WhenClosed(scene));
    }

    /// <summary>Between two scenes there may be an advertisement: when the next one is there, or it would lie over the last.</summary>
    internal static void Pause() => Scenes.First<GameControllerValdren>()?.isBreakDue = true;

    IEnumerator<Wait> WhenClosed(Action scene)
    {
        yield return Wait.Seconds(WindowZShadowLeapwick.ClosingSeconds);
        scene();
        if (!isBreakDue)
            yield break;
        isBreakDue = false;
        StaticType.UI.Reaction(Message.RequestADS);
    }

    void Build()
    {
        if (Stages is not { Current.Reference: { } stage } stages)
            return;
        // Whoever leaves at once needn't see the end, but has what it brings.
        ending?.Stop();
        if (Payer is { } payer)
            stages.PaySavedReward(payer);
        level.Build(stage, stages.CurrentStage, stages.Lap);
        player.Begin();
        hasContinued = hasBeaten = false;
        (Score, SessionSpawnedCoins, FlyingCoins, StageProgress) = (0, 0, 0, 0);
    }

    static IEnumerator<Wait> Ask(Page page)
    {
        yield return Wait.Seconds(SecondsToContinue);
        StaticType.UI.Reaction(Message.RequestPage, page);
    }

    IEnumerator<Wait> Win(Vector3 place)
    {
        StaticType.UI.Reaction(Message.BossDie);
        Stages?.StageComplete(DevMode && LoopStage);
        yield return Wait.Seconds(SecondsToFall);
        level.OpenPrize(place);
        Stages?.TakeSavedReward(place, 1, withAnimation: true, withLevelCoins: false);
    }

    IEnumerator<Wait> PayReward(ReferenceLootBox? reward, Vector3 place, long times, bool withLevelCoins)
    {
        var levelCoins = withLevelCoins ? SessionSpawnedCoins : 0;
        foreach (var prize in reward?.Rewards.Records ?? [])
        {
            if (prize.ResourceId == CommonRecords.Gold)
                level.SpawnCollectedCoins(prize.ResourceId, place + Vector3.UnitY, (int)(times * (prize.Amount + levelCoins)));
            else if (Payer is { } payer)
                prize.Pay(payer, count: times);
        }
        yield return Wait.Seconds(SecondsToResult);
        WinBattleCount++;
        EndBattleCount++;
        StaticType.UI.Reaction(Message.RequestPage, Page.Result);
    }

    static void Change<T>(ref T field, T value, Signal<T> changed) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        changed.Raise(value);
    }
}
