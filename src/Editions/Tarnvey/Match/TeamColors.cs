namespace Fairground.Tarnvey;

/// <summary>Teal is the player's side, rust the other.</summary>
public sealed class TeamColors : StaticBehaviour, ITeamManager
{
    public override StaticType StaticType => StaticType.TeamManager;

    public Color GetColor(int team) => team == 0 ? Theme.Teal : Theme.Rust;
}
