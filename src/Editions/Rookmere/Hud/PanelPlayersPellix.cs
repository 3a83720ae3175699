namespace Fairground.Rookmere;

/// <summary>Knows the groups of the match. They would be listed whenever one of them grows or shrinks, which none does.</summary>
public sealed class PanelPlayersPellix : BattlePanelBase
{
    readonly List<PlayerPellix> players = [];

    public IReadOnlyList<PlayerPellix> Players => players;

    protected override string Title => $"[PanelPlayersPellix] {Name}";

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Connected && parameters.Get<PlayerPellix>() is { } player)
            players.Add(player);
        else if (message == Message.Disconnected && parameters.Get<PlayerPellix>() is { } gone)
            players.Remove(gone);
    }
}
