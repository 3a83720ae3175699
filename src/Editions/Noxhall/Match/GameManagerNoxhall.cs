namespace Fairground.Noxhall;

/// <summary>
/// Leads through a night: brings everybody to his place, counts down, lets them play until the objectives say that it is over,
/// and takes the player home.
/// </summary>
public sealed partial class GameManagerNoxhall : GameManager
{
    /// <summary>Seconds for the count before a match, and for its story after it.</summary>
    const int CountTime = 3, ResultTime = 10;

    /// <summary>Whoever still presses as in the night hasn't read it yet.</summary>
    const float CalmTime = 1.5f;

    Routine? course;
    double begun, ended;

    /// <summary>A new rank is celebrated at home.</summary>
    static EventsQueue? News => StaticType.EventsQueue.Instance<EventsQueue>();

    public GamePhase Phase { get; private set; } = GamePhase.WaitingForExit;

    public override IPlayer? Me => Current?.Player;

    /// <summary>From the end of the count, and no longer than the match.</summary>
    public override float SessionLength => Phase switch
    {
        GamePhase.Game => (float)(Time.Now - begun),
        GamePhase.Result => (float)(ended - begun),
        _ => 0,
    };

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.ProfileLoaded:
                StaticType.UI.Reaction(Message.LoadLevelRequest, MapType.Hangar);
                break;
            case Message.LevelLoaded when parameters.Get<MapType>() == MapType.Battle:
                Begin();
                break;
            case Message.LevelLoaded when parameters.Get<MapType>() == MapType.Hangar:
                if (UI?.CurrentPage == Page.Loading)
                    StaticType.UI.Reaction(Message.RequestPage, Page.Base);
                News?.IsHeld = false;
                break;
            // What follows the first end changes nothing any more.
            case Message.EndGame when Phase == GamePhase.Game:
                course = Run(Finish());
                break;
            case Message.SetPage when parameters.Get<Page>() == Page.Base && parameters.Get<bool>() && Phase != GamePhase.WaitingForExit:
                Leave();
                break;
        }
    }

    void Begin()
    {
        course?.Stop();
        News?.IsHeld = true;
        // With this one all windows of a match come.
        StaticType.UI.Reaction(Message.RequestPage, Page.Battle);
        Enter(GamePhase.WaitingForPlayers);
        course = Run(Start());
    }

    IEnumerator<Wait> Start()
    {
        Spawn();
        while (people.Exists(unit => unit.AnimatorSystem is null))
            yield return Wait.Frame;
        Enter(GamePhase.WaitingForStart);
        StaticType.UI.Reaction(Message.RequestPage, Page.StartBattle, "label_start", CountTime);
        yield return Wait.Seconds(CountTime);
        begun = Time.Now;
        Enter(GamePhase.Game);
        StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
        Release(true);
        if (Records.Hints.Data is not { Value: true })
            yield break;
        if (Me is { Team: not 0 })
            Tell("match.hunt");
        // Who has looked at the farm while they counted hasn't read them.
        if (WindowStartBattleNoxhall.IsLearning)
            Tell(WindowStartBattleNoxhall.KeysInWords);
    }

    IEnumerator<Wait> Finish()
    {
        ended = Time.Now;
        Enter(GamePhase.Result);
        Release(false);
        if (Get<MatchDeeds>() is { } deeds)
            Scenes.First<NightStory>()?.Tell(Ending, people, deeds.Pay(), deeds.Done);
        Records.Battles.Data?.Increment(1);
        if (Payer is { } payer)
            new RateUsHelperNoxhall().Init(payer, null);
        yield return Wait.Seconds(CalmTime);
        for (var left = ResultTime - CalmTime; left > 0 && !HasRead; left -= Time.Delta)
            yield return Wait.Frame;
        Leave();
    }

    string Ending => (Me?.Team, IsWon) switch
    {
        (0, true) => "match.story.won",
        (0, false) when Scenes.First<CastOff>() is { HasDrownedMe: true } => "match.story.sunk",
        (0, false) => Me is { State: PlayerState.Dead } ? "match.story.caged" : "match.story.lost",
        (_, true) => "match.story.hunted",
        _ => "match.story.fled",
    };

    bool HasRead => this.IsInReach() && (Input.WentDown(Key.MouseLeft) || Input.WentDown(Key.Enter) || Input.WentDown(Key.Space));

    /// <summary>A survivor wins when he gets out, the hunter when two of three don't.</summary>
    bool IsWon => Me is { Team: 0, State: PlayerState.Escaped }
        || (Me is { Team: 1 } && people.FindAll(unit => unit.Player is { State: PlayerState.Dead }).Count >= 2);

    void Leave()
    {
        course?.Stop();
        Enter(GamePhase.WaitingForExit);
        foreach (var unit in people)
            unit.Object.Destroy();
        people.Clear();
        Current = null;
        StaticType.UI.Reaction(Message.ToHangar);
        StaticType.UI.Reaction(Message.LoadLevelRequest, MapType.Hangar);
    }

    void Enter(GamePhase phase)
    {
        Phase = phase;
        StaticType.UI.Reaction(Message.GamePhase, phase);
    }

    void Release(bool isReleased)
    {
        foreach (var unit in people)
            unit.IsReleased = isReleased;
    }
}
