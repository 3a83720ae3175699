namespace Fairground.Noxhall;

// Who takes part in the night, and where he begins.
public sealed partial class GameManagerNoxhall
{
    static readonly int[] places = [3, 1];

    /// <summary>All of them, also those who are gone.</summary>
    readonly List<UnitAnimatorController> people = [];

    public IReadOnlyList<UnitAnimatorController> People => people;

    void Spawn()
    {
        people.Clear();
        if (Records.Units.Data is not { } units || units.GetCurrent() is not { Reference: { } design } mine)
            return;
        var points = Scenes.First<SpawnPlayers>()?.SpawnPoints ?? [];
        for (var team = 0; team < places.Length; team++)
        {
            var free = points.FindAll(point => point.Team == team);
            var isMine = design.Team == team;
            // He draws from everybody there is: the others of this match, and the whole other side, are no candidates.
            List<DataUnitNoxhall> taken = [.. units.GetByTeam(1 - team)];
            for (var i = 0; i < places[team] && free.RandomElement() is { } point; i++, isMine = false)
            {
                free.Remove(point);
                if ((isMine ? mine : units.GetRandom(taken)) is not { } member)
                    break;
                taken.Add(member);
                people.Add(Bring(member, new PlayerNoxhall(team, isMine), mine.Level, point.Transform));
            }
        }
    }

    static UnitAnimatorController Bring(DataUnitNoxhall member, PlayerNoxhall player, long level, Transform place)
    {
        var (team, isMine) = (player.Team, player.IsMine);
        var body = Resources.Load<SceneObject>(UnitTemplates.Of(team))!.Copy(place.Position, place.Rotation);
        var unit = body.Get<UnitAnimatorController>()!;
        (body.Name, unit.Player, unit.Level) = (member.ReferenceId, player, level);
        if (member.GetGrade(level)?.Settings is { } gifts)
        {
            unit.SettingsContainer!.SetSettings(Equipment.Of(team, gifts));
            unit.UseMultiplier.Current = Equipment.UseMultiplier(gifts);
        }
        if (body.GetBelow<SimpleHPSystem>() is { } life)
            (life.IsMine, life.Team) = (isMine, team);
        if (body.GetBelow<SimpleDamage>() is { } damage)
            (damage.IsMine, damage.Team, damage.WoodCutter) = (isMine, team, member.ReferenceId == Roster.Prisoner);
        body.GetBelow<InteractiveActor>()?.OnSuddenDeath += () => body.GetBelow<SimpleHPSystem>()?.SuddenDeath();
        unit.Init(isMine, team, member);
        if (isMine)
            MainCamera?.SetTarget(unit.Transform);
        return unit;
    }
}
