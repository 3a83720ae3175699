namespace Fairground.Noxhall;

/// <summary>The player's characters: one of them is chosen for each side.</summary>
public sealed class DataUnitsNoxhall() : DataSelectableObjects<DataUnitNoxhall>(ReferenceType.Units)
{
    /// <summary>Stands for the side of the present or next match.</summary>
    public const long PresentTeam = -1;

    /// <summary>The side of the present or next match: 0 for the survivors, 1 for the hunter.</summary>
    [Saved("team", Most = 1)]
    public long Team { get; set; }

    public IReadOnlyList<DataUnitNoxhall> GetByTeam(long team) =>
        [.. ItemsSorted.OfType<DataUnitNoxhall>().Where(unit => unit.Reference?.Team == team)];

    /// <summary>Whom the player has chosen there; the first one before he has chosen.</summary>
    public DataUnitNoxhall? GetCurrent(long team = PresentTeam)
    {
        var members = GetByTeam(team == PresentTeam ? Team : team);
        return members.FirstOrDefault(unit => unit.IsCurrent) ?? members.FirstOrDefault();
    }

    /// <summary>The other side keeps its own.</summary>
    public void SetCurrent(DataUnitNoxhall unit)
    {
        if (unit.Reference is not { Team: var team })
            return;
        foreach (var member in GetByTeam(team))
            member.SetCurrent(member == unit);
        Team = team;
        Send();
    }

    /// <summary>Null while the player has unlocked nobody.</summary>
    public DataUnitNoxhall? GetRandomAvailable(IPayer payer) => Objects.Where(unit => unit.Available(payer)).RandomElement();
}
