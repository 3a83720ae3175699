/*
 * Adds to the phases and announcements of GameRulesBase what differs between kinds of match. Its
 * Reaction calls these overrides when a player is loaded or dies, and each calls the base as well.
 * Battle royale keeps a list of players, team deathmatch keeps sides with scores, and plain
 * deathmatch uses the base as it is.
 */
namespace Fairground.Shooter;

/// <summary>The last one standing wins.</summary>
public sealed class BattleRoyaleProcessor : GameRulesBase
{
    readonly List<INetPlayer> activePlayers = [];

    /// <summary>Who is still in the match.</summary>
    public IReadOnlyList<INetPlayer> ActivePlayers => activePlayers;

    public override void OnPlayerLoaded(INetPlayer? player)
    {
        // Remove takes out one entry only, so a player listed twice would outlast his death.
        if (player is not null && !activePlayers.Contains(player))
            activePlayers.Add(player);
        base.OnPlayerLoaded(player);
    }

    public override void OnPlayerDeath(INetPlayer? player, INetPlayer? performer)
    {
        activePlayers.Remove(player!);
        base.OnPlayerDeath(player, performer);
    }
}

/// <summary>Everybody plays for himself.</summary>
public sealed class DeathmatchProcessor : GameRulesBase;

/// <summary>Each kill counts for the side of whoever did it.</summary>
public sealed class TeamDeathmatchProcessor : GameRulesBase
{
    public override void OnPlayerLoaded(INetPlayer? player)
    {
        base.OnPlayerLoaded(player);
        if (player is not null)
            GetTeam(player.TeamID).Players.Add(player);
    }

    public override void OnPlayerDeath(INetPlayer? player, INetPlayer? performer)
    {
        base.OnPlayerDeath(player, performer);
        if (performer is not null)
            IncrementScore(performer.TeamID);
    }

    /// <summary>
    /// Raised before it is sent, so the interface gets the new total.
    /// </summary>
    void IncrementScore(int team) => StaticType.UI.Reaction(Message.SetTeamScore, team, ++GetTeam(team).Score);
}
