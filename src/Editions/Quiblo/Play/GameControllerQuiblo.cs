namespace Fairground.Quiblo;

/// <summary>
/// Leads through the levels: the menu shows the next one behind it, play gives the ball to the player, and the end
/// of the level opens the result.
/// </summary>
public sealed class GameControllerQuiblo : StaticBehaviour
{
    const float SecondsToResult = 1;

    FieldQuiblo? currentLevel;
    UnitQuiblo? currentUnit;
    DataLevel? currentData;
    DataLevels? dataLevels;

    /// <summary>The first one below this object, when none is set.</summary>
    public CameraSystemQuiblo? CameraSystem { get; set; }

    /// <summary>For developers: no ads between levels, and a button in the menu that ends the one that is shown.</summary>
    public bool Cheat { get; set; }

    /// <summary>Seconds that the player has spent on the present level's page.</summary>
    public double PlayedSeconds { get; private set; }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        CameraSystem ??= GetBelow<CameraSystemQuiblo>(alsoInactive: true);
    }

    protected override void OnUpdate()
    {
        if (UI?.CurrentPage == Page.GameMode && currentLevel is { HasEnded: false })
            PlayedSeconds += Time.Delta;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            Records.Cheat.Data?.Set(Cheat);
        else if (message == Message.SetPage)
            Show(parameters.Get<Page>());
    }

    /// <summary>Loads the level that is the player's next, unless it is there already.</summary>
    public void StartGame()
    {
        Log.Told("StartGame", this);
        dataLevels ??= Records.Levels.Data;
        var next = dataLevels?.CurrentLevel;
        if (next == currentData)
            return;
        if (next is null)
        {
            Log.Told("All levels complete!", this);
            return;
        }
        var former = currentData;
        currentData = next;
        Run(SetUp(next, former));
    }

    /// <summary>The last cell is painted, or the level was skipped.</summary>
    public void EndGame()
    {
        currentUnit?.EndGame();
        Run(ShowResult(currentData));
    }

    // Behind any other page the ball must not move: a swipe on a menu is no move.
    void Show(Page page)
    {
        currentUnit?.EnableInput(page == Page.GameMode);
        if (page == Page.Base)
            StartGame();
    }

    // The old level goes only when the new one is there: without it there would be nothing to play on.
    IEnumerator<Wait> SetUp(DataLevel level, DataLevel? former)
    {
        yield return Wait.Frame;
        var path = level.Reference?.TemplatePath ?? "";
        if (ResourcesLoader?.Load<FieldQuiblo>(path) is not { } template)
        {
            Log.Error($"Prefab of {level.ReferenceId} is NULL: {path}", this);
            currentData = former;
            yield break;
        }
        currentLevel?.Object.Destroy();
        currentLevel = template.Copy();
        currentLevel.GameController = this;
        PlayedSeconds = 0;
        // Before it is seen for the first time.
        if (currentLevel.CameraPosition is { } place)
            CameraSystem?.SetPosition(place.Position);
        yield return Wait.Frame;
        if (currentUnit is null && ResourcesLoader.Load<UnitQuiblo>("Prefabs/Units/unit.logic") is { } ball)
        {
            currentUnit = ball.Copy();
            Listen(currentUnit.Pushed, PlayFromMenu);
        }
        currentUnit?.StartGame(currentLevel);
    }

    // The next level lies in full view behind the menu: a swipe over it is as good as "Play", unless a card covers it.
    void PlayFromMenu()
    {
        if (UI?.CurrentPage == Page.Base && this.IsInReach())
            StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
    }

    // By the time of the result the player may be in another level, whose moves it would count.
    IEnumerator<Wait> ShowResult(DataLevel? finished)
    {
        yield return Wait.Seconds(SecondsToResult);
        if (UI?.CurrentPage == Page.GameMode && currentData == finished)
            StaticType.UI.Reaction(Message.RequestPage, Page.Result);
        Analytics?.SendEvent("level_finish", new()
        {
            ["level"] = finished?.ReferenceId,
            ["skin"] = "units.ball",
            ["time"] = finished?.Duration,
        });
    }
}
