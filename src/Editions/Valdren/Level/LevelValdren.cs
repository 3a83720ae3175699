using System.Numerics;

namespace Fairground.Valdren;

/// <summary>
/// Plays the present stage: it steps the rules evenly, lets everything that is seen follow them, and tells the others what
/// has happened.
/// </summary>
public sealed class LevelValdren : BehaviourBase, ILevelController
{
    /// <summary>
    /// Game time goes on more slowly while a boss falls, and while a newcomer learns to cross a hole. It stops for a moment at each hit.
    /// </summary>
    const float Slowness = 0.35f, SlowSeconds = 0.9f, HitStop = 0.045f, HurtStop = 0.12f;

    /// <summary>The light changes after so many stages.</summary>
    const int StagesPerSeason = 6;

    readonly List<EnemyValdren?> enemies = [];
    readonly List<CoinValdren?> coins = [];
    readonly Lessons lessons = new();
    SceneObject? stage;
    GameControllerValdren controller = null!;
    PlayerValdren player = null!;
    PlayEffects effects = null!;
    Ambience ambience = null!;
    Vector2 before, now;
    float unstepped, slow, stop;

    internal Battle Battle { get; private set; } = new(Pieces.Join("Stroll", 1));

    internal bool IsPaused { get; set; }

    /// <summary>Between the last two steps of the rules.</summary>
    internal Vector2 HeroPlace => Vector2.Lerp(before, now, Math.Clamp(unstepped / Battle.Step, 0, 1));

    public int SeasonId { get; private set; }

    /// <summary>From 0 to 1: in each season the night gives way, stage by stage.</summary>
    internal float Daylight { get; private set; }

    protected override void OnWake() => LevelController = this;

    protected override void OnStart()
    {
        controller = Scenes.First<GameControllerValdren>()!;
        player = Scenes.First<PlayerValdren>()!;
        effects = Get<PlayEffects>()!;
        ambience = Get<Ambience>()!;
    }

    /// <summary>Everything of the last stage goes; the player, the camera and the counters stay.</summary>
    internal void Build(ReferenceStageValdren design, long number, int lap)
    {
        // It leaves with the end of this frame, and must not look for its enemies in the new battle until then.
        stage?.Active = false;
        stage?.Destroy();
        enemies.Clear();
        coins.Clear();
        var swaps = lap > 0 ? controller.GameSettings.PatternGenerationChance : 0;
        Battle = new Battle(Pieces.Join(design.Way, design.Boss, swaps, number), player.Jump, player.Behaviour, lap, design.BossHits)
        {
            FoesWait = true,
        };
        lessons.Begin(number);
        before = now = new(Battle.Hero.X, Battle.Hero.Y);
        (unstepped, slow, stop, IsPaused, killScore, prizeAt) = (0, 0, 0, false, 0, 0);
        SeasonId = (int)(number / StagesPerSeason);
        Daylight = number % StagesPerSeason / (StagesPerSeason - 1f);
        stage = Scenery.Of(Battle);
        for (var i = 0; i < Battle.Foes.Length; i++)
        {
            var enemy = EnemyValdren.Make(Battle.Foes[i], i);
            enemies.Add(enemy.Get<EnemyValdren>());
            stage.Add(enemy);
        }
        for (var i = 0; i < Battle.Coins.Length; i++)
        {
            var coin = CoinValdren.Make(Battle.Coins[i]!.Value);
            coins.Add(coin.Get<CoinValdren>());
            stage.Add(coin);
        }
        stage.Add(StageFinishController.Make(Battle.Course, enemies[Battle.BossIndex]!.Object));
        stage.Add(AllyValdren.Make(design.Ally, Battle.Course));
        Object.Add(stage);
        ambience.Play(design.SoundEvent);
    }

    protected override void OnUpdate()
    {
        if (IsPaused || stage is null)
            return;
        (slow, stop) = (slow - Time.Delta, stop - Time.Delta);
        if (stop < 0)
            unstepped += Time.Delta * (slow > 0 || lessons.NeedsTime(Battle) ? Slowness : 1);
        while (unstepped >= Battle.Step)
        {
            unstepped -= Battle.Step;
            before = now;
            Battle.Advance();
            now = new(Battle.Hero.X, Battle.Hero.Y);
            TellNews();
        }
        controller.StageProgress = Battle.Progress;
    }

    /// <summary>What it has done counts at once, also while a blow holds the picture: he may close the game now.</summary>
    internal void Tap()
    {
        Battle.Tap();
        TellNews();
    }

    /// <summary>By a thrown weapon. It counts at once, too.</summary>
    internal void Damage(int enemy, int damage)
    {
        Battle.Damage(enemy, damage);
        TellNews();
    }

    /// <summary>The camera glides to him and back. Nobody strikes meanwhile.</summary>
    internal void Present(SceneObject newcomer)
    {
        CameraController?.ShowNewPattern(newcomer.Transform.Position, newcomer, isPattern: false);
        Run(HoldFoes(Battle));
    }

    static IEnumerator<Wait> HoldFoes(Battle battle)
    {
        battle.FoesWait = true;
        while (CameraController is { ShowingContent: true })
            yield return Wait.Frame;
        battle.FoesWait = false;
    }

    // What an answer leads to may be news as well.
    void TellNews()
    {
        for (var i = 0; i < Battle.News.Count; i++)
            Answer(Battle.News[i]);
        Battle.News.Clear();
    }

    void Answer(News news)
    {
        effects.Show(news, Battle);
        lessons.Hear(news, Battle);
        var place = new Vector3(news.Place, 0);
        switch (news.What)
        {
            case Happening.Land:
                controller.SetScore(ScoreOfWay + killScore);
                break;
            case Happening.Throw:
                player.Throw(place);
                break;
            case Happening.Hit:
                player.OnBonusCollidedEnemy(enemies[news.Index]!.Object);
                FeelHit(news.Index);
                break;
            case Happening.Stomp:
                player.OnEnemyDidLandedOnHead();
                FeelHit(news.Index);
                break;
            case Happening.Bump:
                Bump(news.Index);
                break;
            case Happening.Sign:
                enemies[news.Index]!.AskForEmotion(EnemyEmotionTypeValdren.PlayerApproaching, 15);
                break;
            case Happening.Coin:
                coins[news.Index]!.Object.Destroy();
                SpawnCollectedCoins(CommonRecords.Gold, place, 1);
                break;
            case Happening.Chest:
                OpenChest(Battle.Foes[news.Index].Kind.Chest, place);
                break;
            case Happening.Kill:
                OnKill(news.Index, place);
                break;
            case Happening.Hurt:
                FeelBlow();
                break;
            case Happening.Die:
                FeelBlow();
                player.Die();
                controller.OnDeath();
                FindWitness(place.X)?.AskForEmotion(EnemyEmotionTypeValdren.PlayerDeath, 100);
                break;
            case Happening.Win:
                slow = SlowSeconds;
                controller.OnWin(place);
                break;
        }
    }

    void FeelHit(int index)
    {
        stop = HitStop;
        enemies[index]!.FeelHit();
    }

    void Bump(int index)
    {
        if (index < 0)
            return;
        var kind = Battle.Foes[index].Kind;
        if (kind.IsChest)
            player.OnHitChestInFront();
        else
            player.OnHitEnemyInFront(isBomber: kind.Attack == Attack.Charge);
    }

    void FeelBlow()
    {
        stop = HurtStop;
        if (Battle.Hero.Blow == DeathType.Bang)
            player.OnHitByBombExplosion();
        else
            player.OnEnemyDidHitWithAxe();
    }

    /// <summary>Whoever lives and stands next to that place.</summary>
    EnemyValdren? FindWitness(float x) => enemies
        .Where(enemy =>
            enemy is { IsDead: false, Kind.IsChest: false } && Math.Abs(enemy.Transform.Position.X - x) < Battle.BossReach * Course.Place)
        .MinBy(enemy => Math.Abs(enemy!.Transform.Position.X - x));

    int killScore;

    int ScoreOfWay => (int)MathF.Round((Battle.Hero.Best - 1) * Course.Place * controller.GameSettings.MovementPointsRate);

    void OnKill(int index, Vector3 place)
    {
        var isBoss = Battle.Foes[index].Kind.IsBoss;
        var settings = controller.GameSettings;
        var count = isBoss ? BossCoins : Math.Clamp(Battle.Streak / 3 + 1, settings.MinCoinsFromEnemy, settings.MaxCoinsFromEnemy);
        SpawnCollectedCoins(place + Vector3.UnitY, new Clamper(count, count, count), 1, enemy: true);
        SpawnBlood(place);
        killScore += Battle.Streak;
        controller.EnemyKillsLong++;
        controller.OnPlayerKilledSomebody.Raise(Battle.Streak);
        if (Battle.Streak >= 3)
            StaticType.UI.Reaction(Message.InformerShow, Page.ComboInfo, Battle.Streak);
    }

    const int BossCoins = 15;

    void OpenChest(ChestType chest, Vector3 place)
    {
        var settings = controller.GameSettings;
        SpawnCollectedCoins(
            place + Vector3.UnitY, new Clamper(settings.MinCoinsFromChest, settings.MinCoinsFromChest, settings.MaxCoinsFromChest), 1,
            enemy: false);
        if (chest == ChestType.Weapon)
            player.Forge();
    }

    /// <summary>From the hero to whoever he has freed, or to the chest if that fell behind him.</summary>
    internal (float From, float To) Ending => (
        Battle.Hero.X - Margin, Math.Max(AllyValdren.PlaceOn(Battle.Course) * Course.Place, prizeAt + Prize.Width / 2) + Margin);

    const float Margin = 1.6f;

    float prizeAt;

    /// <summary>The last chest: it falls where the boss stood, or on the next place that is free, and stars rise from it.</summary>
    internal void OpenPrize(Vector3 place)
    {
        var (hero, captive) = (Course.PlaceAt(Battle.Hero.X), AllyValdren.PlaceOn(Battle.Course));
        while (Course.PlaceAt(place.X) is var at && (at == hero || at == captive))
            place.X += Course.Place;
        prizeAt = place.X;
        stage?.Add(Prize.Make(place with { Y = Battle.Course.TopNear(Course.PlaceAt(place.X)) }));
    }

    public void MoveValdrenToMenu() => Battle.Hero = Battle.Hero with { X = Course.Place, Y = Battle.Tops[1], Last = 1 };

    /// <summary>The home island is the beginning of each stage: the way to it is the next stage.</summary>
    public void MoveMenuToEnd(bool nextLevel)
    {
        if (nextLevel)
            StaticType.UI.Reaction(Message.Result, BattleResult.Victory);
        else
            StaticType.UI.Reaction(Message.Reload);
    }

    public void SpawnCollectedCoins(Vector3 position, Clamper count, float probability, bool enemy)
    {
        if (Chance.Value <= probability)
            SpawnCollectedCoins(CommonRecords.Gold, position, (int)MathF.Round(count.RandomValue()));
    }

    /// <summary>They fly over the screen to where they are counted.</summary>
    public void SpawnCollectedCoins(string coinResourceId, Vector3 position, int count)
    {
        if (ReferenceType.Resources.GetData<DataResource>(coinResourceId) is not { } resource)
            return;
        if (controller.CoinHolderTransform.Alive() is { } target && CameraController is { } view)
        {
            StaticType.UI.Reaction(Message.SpawnCoin, (long)count, target, resource, view.Camera.ToViewport(position).AsVector2());
            return;
        }
        resource.Increment(count);
        controller.SessionSpawnedCoins += count;
    }

    public void SpawnSlobber(Vector3 position) => effects.Slobber(position);

    public void SpawnBlood(Vector3 position) => effects.Blood(position);
}
