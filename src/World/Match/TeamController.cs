namespace Fairground.World;

/// <summary>Tells all parts of a unit whose they are. No game uses it yet.</summary>
public sealed class TeamController : Component
{
    List<ITeam>? teams;

    public int Team { get; set; }

    /// <summary>Parts that come after the first call are not told.</summary>
    public void SetTeam(int team)
    {
        Team = team;
        foreach (var part in teams ??= Object.GetAllBelow<ITeam>())
            part.Team = team;
    }

    protected override void OnStart() => SetTeam(Team);
}
