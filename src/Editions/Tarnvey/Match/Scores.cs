/*
 * Keeps the score from the messages of three services it hears. Deaths go into rows as they are
 * reported, and the phase WaitingForStart empties them for the next round. Message.Result only
 * sets isAsked; OnLateUpdate then writes the numbers once into the rows of the open table.
 */
namespace Fairground.Tarnvey;

/// <summary>Counts for everybody how often he has hit and fallen in this round, and puts it into the table when that opens.</summary>
public sealed class Scores : BehaviourBase, ISubscriber
{
    readonly Dictionary<INetPlayer, (int Frags, int Deaths)> rows = [];
    bool isAsked;

    [NotAuthored]
    public string Description { get => $"[Scores] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Result)
            isAsked = parameters.Get<bool>();
        else if (message == Message.NetMessageReceive && parameters.Get<NetEvent>() == NetEvent.PlayerDead)
            Count(parameters.Get<INetPlayer>(), parameters.Get<INetPlayer>(1));
        else if (message == Message.GamePhase && parameters.Get<GamePhase>() == GamePhase.WaitingForStart)
            rows.Clear();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.Master);
        this.Hear(StaticType.NetEventsDispatcher);
    }

    // By now the table has its rows.
    protected override void OnLateUpdate()
    {
        if (!isAsked)
            return;
        // Taken back before the work, so one request fills the table once and not in every frame.
        isAsked = false;
        foreach (var row in Scenes.All<ItemTeamPlayer>())
        {
            // Whoever has neither hit nor fallen has no entry, and his row keeps the text it had.
            if (row.Player is not { } player || !rows.TryGetValue(player, out var score))
                continue;
            row.Frags?.Text = $"{score.Frags}";
            row.Deaths?.Text = $"{score.Deaths}";
        }
    }

    void Count(INetPlayer? dead, INetPlayer? performer)
    {
        // A player without an entry starts from zeros, so his first death gives 0 and 1.
        if (dead is not null)
            rows[dead] = rows.GetValueOrDefault(dead) with { Deaths = rows.GetValueOrDefault(dead).Deaths + 1 };
        // Who brings about his own death gets the death but no hit.
        if (performer is not null && performer != dead)
            rows[performer] = rows.GetValueOrDefault(performer) with { Frags = rows.GetValueOrDefault(performer).Frags + 1 };
    }
}
