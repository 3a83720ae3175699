namespace Fairground.Rookmere;

// From the menu's map to that of a match, and back.
public sealed partial class GameManagerPellix
{
    const float Room = 2;

    Routine? travel, clock;
    Scene? map;

    bool IsTravelling => travel is { IsRunning: true };

    IEnumerator<Wait> ToMenuMap()
    {
        yield return Run(SetMap(GameConfig.MenuMap));
        SetCurrent(ChosenSkin);
    }

    IEnumerator<Wait> ToBattle()
    {
        // The town that the player has chosen says whose tasks count, not where he fights.
        var next = TutorialSystem.IsComplete() ? GameConfig.GetRandomMap() : GameConfig.TutorialMap;
        yield return Run(SetMap(next));
        while (RespawnController?.GetPoint(0, Room) is null)
            yield return Wait.FrameEnd;
        ClearCurrent();
        SetCurrent(ChosenSkin);
        CountDay();
        hasBattled = true;
        StaticType.UI.Reaction(Message.RequestPage, Page.Battle);
        // The screen of the battle comes first, so that it hears how the match begins.
        yield return Wait.Frame;
        yield return Wait.Frame;
        StartBattle();
        Records.EventScore.Data?.Increment(1);
    }

    /// <summary>Puts that map in the place of the present one.</summary>
    IEnumerator<Wait> SetMap(LevelConfig level)
    {
        var name = level == GameConfig.MenuMap ? Theme.Title : level.NameKey.Translate();
        LoadingCurtainComponent.InstancedItems.LastOrDefault()?.Place?.Text = name;
        LoadingCurtainComponent.Show.Raise(true);
        yield return Wait.FrameEnd;
        if (map is not null)
            Scenes.Remove(map);
        (map, GameComponent.CurrentMapScene) = (null, 0);
        yield return Wait.Frame;
        var load = Scenes.Add(level.Scene.Path);
        yield return Wait.Until(() => load.IsDone);
        yield return Wait.FrameEnd;
        yield return Wait.FrameEnd;
        map = load.Scene;
        GameComponent.CurrentMap = MapComponent.Items.LastOrDefault();
        GameComponent.CurrentMapScene = level.SceneN;
        GameComponent.CurrentLevelConfig = level;
        Light(level);
        if (GameComponent.CurrentMap is { } ground)
            Snow.Cover(ground.Object);
        LoadingCurtainComponent.Show.Raise(false);
    }

    void Light(LevelConfig level)
    {
        if (GameComponent.CurrentMap?.GetBelow<Daylight>() is { } daylight)
            (daylight.Sky, daylight.Equator, daylight.Ground) = (level.SkyColor, level.EquatorColor, level.GroundColor);
        MainCamera?.Camera.Background = new Background(level.FogColor);
        if (level.FloorTexture is { } floor)
            GameConfig.GroundMaterial?.Texture = floor;
        if (level.RoadTexture is { } road)
            GameConfig.RoadMaterial?.Texture = road;
    }

    // Events count the matches of their day.
    static void CountDay()
    {
        var today = Time.Utc.ToLocalTime().DayOfYear;
        if (Records.LastPlayDay.Data is not { } last || last.Value == today)
            return;
        if (Payer is { } payer)
            Records.EventScore.Data?.Reset(payer);
        last.Set(today);
    }

    void StartBattle()
    {
        if (Leader is not { } leader || current is null)
            return;
        PrepareToBattle(leader.Object, current.ReferenceId, isMe: true, team: 0);
        GameComponent.OnGameReady.Raise();
        ReleaseFollowers();
        StopRoutines();
        clock = Run(RunClock());
        StaticType.UI.Reaction(Message.GamePhase, GamePhase.Game);
        GameComponent.OnGameStart.Raise();
        MatchPay.Begin();
    }

    void StopRoutines() => clock?.Stop();

    IEnumerator<Wait> RunClock()
    {
        for (var left = Timer; left >= 1;)
        {
            yield return Wait.Seconds(1);
            left--;
            StaticType.UI.Reaction(Message.Timer, left);
        }
    }

    void OnGameFinish()
    {
        StaticType.UI.Reaction(Message.GamePhase, GamePhase.Result);
        // With the results comes a view of the winner from where nothing hides him: he has to be out of his car by then.
        if (GameComponent.CurrentUnit is { Lives: > 0, PController: { InCar: true } driver })
            driver.EnterCar();
        var standings = GetPlayers();
        for (var place = 0; place < standings.Count; place++)
            standings[place].Position = place + 1;
        foreach (var player in standings)
            player.Final(timeout: true);
        StaticType.UI.Reaction(Message.RequestPage, Page.Result, standings);
    }

    /// <summary>The player has won, died or left. What happens to his group now is no matter.</summary>
    public bool IsOver => current is null;

    /// <summary>The next group is built anew.</summary>
    void EndGame() => current = null;

    void GameMenu()
    {
        GameComponent.OnGameMenu.Raise();
        StopRoutines();
        MatchPay.Count();
        AllowSave(true);
        travel?.Stop();
        travel = Run(ToBase());
        // Nothing opens over a lesson.
        if (TutorialSystem.IsComplete())
            RankSystem?.ShowNewRank();
    }

    IEnumerator<Wait> ToBase()
    {
        // Those who came along to one match don't come to the next, unless he has bought them.
        if (Records.Vip.Data is not { Count: > 0 })
            Records.PeoplesBonus.Data?.Set(0);
        DestroyCurrent();
        yield return Run(SetMap(GameConfig.MenuMap));
        if (Payer is { } payer)
            MatchReports.TellUnlocked(payer);
        SetCurrent(ChosenSkin);
        ShowFollowers(true);
        DrawEffect(Records.Effects.Data?.GetCurrent(ObjectGroup.Permanent));
        ClearStreets();
        ClearGifts();
        if (firstLaunch.Value)
            (firstLaunch.Value, skip) = (false, true);
        else if (!skip && TutorialSystem.IsComplete() && News.IsQuiet)
            InterstitialAdsHelper.ShowADS(null);
        yield return Wait.Frame;
        if (!TutorialSystem.IsComplete())
        {
            yield return Run(ToBattle());
            yield break;
        }
        // Who has enough to read already hears the rest after another match.
        if (News.IsQuiet)
            MatchReports.TellRise();
        if (News.IsQuiet && Payer is { } player)
            News.Tell(player);
    }

    // What nobody has taken waits for the next match.
    static void ClearStreets()
    {
        foreach (var bonus in BonusComponent.InstancedItems.ToArray())
            Pool?.PutIntoPool(bonus.Name, bonus);
    }
}
