namespace Fairground.World;

/// <summary>A side as a table of results shows it. No game uses it yet.</summary>
public sealed class Team(int id, string name, string icon, int score, PlayerFighter[] players)
{
    public int ID => id;

    public string Name => name;

    public string Icon => icon;

    public int Score { get; set; } = score;

    public PlayerFighter[] Players { get; set; } = players;
}

/// <summary>One row of such a table.</summary>
public sealed record PlayerFighter(
    string Login, int Rank, int Frags, int Deaths, bool Local, int Team, int Credits, float Ping, int Respawns);
