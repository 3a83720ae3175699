/*
 * Counts frags and deaths from network messages and writes them into the rows of the table.
 * Scoreboard keeps the numbers, and each RowNumbers looks it up once at its start, so the
 * Scoreboard has to be in the scene by then. Both hear the same PlayerDead message, and a row is
 * up to date only if the Scoreboard has counted before the row reads.
 */
namespace Fairground.Tarnvey;

/// <summary>Remembers for a round who has brought down whom.</summary>
public sealed class Scoreboard : BehaviourBase, ISubscriber
{
    /// <summary>
    /// Who has no entry yet counts as (0, 0), so a player needs no registering.
    /// </summary>
    readonly Dictionary<INetPlayer, (int Frags, int Deaths)> deeds = [];

    [NotAuthored]
    public string Description { get => $"[Scoreboard] {Name}"; set => Object.Name = value; }

    public (int Frags, int Deaths) DeedsOf(INetPlayer player) => deeds.GetValueOrDefault(player);

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.NetMessageReceive)
            return;
        if (parameters.Get<NetEvent>() == NetEvent.GamePhase && parameters.Int() == (int)GamePhase.WaitingForStart)
            deeds.Clear();
        else if (parameters.Get<NetEvent>() == NetEvent.PlayerDead)
            Count(parameters.Get<INetPlayer>(), parameters.Get<INetPlayer>(1));
    }

    protected override void OnStart() => this.Hear(StaticType.NetEventsDispatcher);

    /// <summary>
    /// The death counts in any case, the frag only for somebody else. If A with (2, 0) brings down
    /// B with (1, 1), they have (3, 0) and (1, 2); if A brings down himself, he has (2, 1).
    /// </summary>
    void Count(INetPlayer? dead, INetPlayer? performer)
    {
        if (dead is not null)
            deeds[dead] = (DeedsOf(dead).Frags, DeedsOf(dead).Deaths + 1);
        if (performer is null || performer == dead)
            return;
        deeds[performer] = (DeedsOf(performer).Frags + 1, DeedsOf(performer).Deaths);
        if (performer.IsMine)
            StaticType.UI.Reaction(Message.BattleAchieveRequest, "iFrag", HudServices.ExperienceOfFrag);
    }
}

/// <summary>Writes these numbers into somebody's row, also while one looks at it.</summary>
public sealed class RowNumbers : BehaviourBase, ISubscriber
{
    Scoreboard? board;

    [NotAuthored]
    public string Description { get => $"[RowNumbers] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.NetMessageReceive && parameters.Get<NetEvent>() == NetEvent.PlayerDead)
            Show();
    }

    protected override void OnStart()
    {
        board = Scenes.First<Scoreboard>();
        this.Hear(StaticType.NetEventsDispatcher);
        Show();
    }

    void Show()
    {
        // Without a player in the row or without a board, the texts stay as they are.
        if (Get<ItemTeamPlayer>() is not { Player: { } player } row || board?.DeedsOf(player) is not { } deeds)
            return;
        row.Frags?.Text = $"{deeds.Frags}";
        row.Deaths?.Text = $"{deeds.Deaths}";
    }
}
