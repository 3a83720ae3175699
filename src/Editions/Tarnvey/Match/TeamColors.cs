namespace Fairground.Tarnvey;

/// <summary>Olive is the player's side, brick the other.</summary>
public sealed class TeamColors : StaticBehaviour, ITeamManager
{
    public override StaticType StaticType => StaticType.TeamManager;

    public Color GetColor(int team) => Theme.Sides[Math.Clamp(team, 0, Theme.Sides.Length - 1)];
}
