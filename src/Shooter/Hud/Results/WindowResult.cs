using System.Diagnostics.CodeAnalysis;

namespace Fairground.Shooter;

/// <summary>
/// Who plays on which side, and how it stands: for as long as the player asks for it, while he is dead, and at the end, when
/// his own numbers come below.
/// </summary>
public sealed class WindowResult : Window
{
    readonly Rows<IUIItem> instantiated = new();
    ResultContext context;
    bool isOpen;

    public SceneObject? PlayerResultTable { get; set; }

    public SceneObject? TeamResultTable { get; set; }

    public Label? TitleText { get; set; }

    /// <summary>The same as over the battle.</summary>
    public Label? BattleTimer { get; set; }

    public SceneObject? RespawnButton { get; set; }

    /// <summary>The player's own numbers.</summary>
    public List<ItemResult> Stats { get; } = [];

    /// <summary>Where the rows of each side go, by its number.</summary>
    public List<RectTransform> TeamRoots { get; } = [];

    /// <inheritdoc cref="TeamRoots"/>
    public List<Label> TeamScores { get; } = [];

    [NotAuthored]
    public override string Description { get => $"[Window Result] {Name}"; set => Object.Name = value; }

    [SuppressMessage("Bases", "FAIR007", Justification = "No page opens it, and none closes it.")]
    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.BattleTime)
            BattleTimer?.Text = parameters.Str() ?? "";
        else if (message == Message.SetTeamScore)
            TeamScores.ElementAtOrDefault(parameters.Int())?.Text = $"{parameters.Get<int>(1)}";
        else if (message == Message.Result && parameters.Get<List<StatisticItem>>() is { } stats)
            InitStats(parameters.Get<BattleResult>(), stats);
        else if (message == Message.Result && parameters.Get<bool>())
            Open(parameters.Get<ResultContext>());
        else if (message == Message.Result
            && (context == ResultContext.TabPressed || parameters.Get<ResultContext>() != ResultContext.TabPressed))
            CloseTable();
    }

    /// <summary>Shows how it went for the player.</summary>
    public void InitStats(BattleResult result, List<StatisticItem> stats)
    {
        TitleText?.ShowKey($"i{result}");
        foreach (var row in Stats)
            row.Set(row.Parameter == StatisticParameter.Weapon ? NameOfWeapon : "-");
        foreach (var item in stats)
            Stats.Find(row => row.Parameter == item.Parameter)?.Set($"{item.Value.Round(2)}{item.Postfix}");
    }

    protected override void OnStart()
    {
        base.OnStart();
        this.Hear(StaticType.Awards);
        Scenes.First<BattleInfo>()?.Subscribers.Add(this, this);
    }

    static string NameOfWeapon => GameManager?.Current?.WeaponSwitcher?.CurrentWeapon?.WeaponData?.Name.ToUpperInvariant() ?? "-";

    void Open(ResultContext cause)
    {
        // Who asks for the table while it stands there for another reason has it already.
        if (cause == ResultContext.None || (cause == ResultContext.TabPressed && isOpen))
            return;
        Log.Told($"{Name}: opened by {cause}", this);
        (context, isOpen) = (cause, true);
        RespawnButton?.Active = cause == ResultContext.PlayerDead;
        PlayerResultTable?.Active = cause == ResultContext.CalculatedResult;
        TeamResultTable?.Active = true;
        if (cause != ResultContext.CalculatedResult)
            TitleText?.ShowKey($"i{cause}");
        InitPlayers(StaticType.GameRules.Instance<IGameRules>()?.Teams);
        Show(true);
        // The table that is held open with a key needs no pointer.
        if (cause != ResultContext.TabPressed)
            Event(Message.LockCursor, false);
    }

    void CloseTable()
    {
        isOpen = false;
        Show(false);
        Event(Message.LockCursor, true);
    }

    void InitPlayers(IReadOnlyDictionary<int, TeamNet>? teams)
    {
        instantiated.Clear();
        foreach (var (number, team) in teams ?? new Dictionary<int, TeamNet>())
        {
            if (team.Players.Count > 0)
                InitTeam(number, team);
        }
    }

    void InitTeam(int number, TeamNet team)
    {
        if (number < 0 || number >= TeamRoots.Count || number >= TeamScores.Count)
        {
            Log.Warning($"{Name} has no place for team {number}: give it one in TeamRoots and TeamScores", this);
            return;
        }
        foreach (var (place, player) in team.Players.Index())
            instantiated.Add(UIItemType.ItemTeamPlayer, TeamRoots[number].Object, place, player);
        TeamScores[number].Text = $"{team.Score}";
    }
}
