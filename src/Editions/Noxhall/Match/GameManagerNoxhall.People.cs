namespace Fairground.Noxhall;

// Who takes part in the night, and where he begins.
public sealed partial class GameManagerNoxhall
{
    public const int Survivors = 3;

    const float FateTime = 5;

    /// <summary>Whoever has fewer seconds to live can't hope for anything in a cage.</summary>
    const float LockTime = 4;

    /// <summary>Seconds that one lives on without hope.</summary>
    const float LastTime = 6;

    /// <summary>So many matches are easier than all others.</summary>
    const long Lessons = 2;

    const float LazySpeed = 3.9f, LazyRest = 5;

    static readonly int[] places = [Survivors, 1];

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
        TellBots();
        if (design.Team != 0)
            people.ForEach(unit => unit.Player!.OnUpdateState += _ => LoseHope());
        else if (Records.Battles.Data?.Value < Lessons)
            Spare(people.Find(unit => unit.Team == 1));
        Get<MatchDeeds>()?.Begin(people);
    }

    /// <summary>Whoever plays here knows the farm, and sees at most ten metres of it at once.</summary>
    public void TellBots()
    {
        var places = Scenes.All<IInterestPointAI>();
        places.RemoveAll(static place => place.TypePoint is PriorityTable.Attack or PriorityTable.Door);
        foreach (var unit in people)
            (unit.AI as AINoxhall)?.Know(places);
    }

    /// <summary>Whoever has just begun to play meets a hunter who takes his time.</summary>
    static void Spare(UnitAnimatorController? hunter)
    {
        hunter?.SpeedClamper?.SetAll(LazySpeed);
        hunter?.Get<Breather>()?.Seconds = LazyRest;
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
        body.GetBelow<IHintActor>()?.ActorPlayer = player;
        body.GetBelow<UnitHintSystem>()?.ProcessorPlayer = player;
        unit.Init(isMine, team, member);
        player.OnUpdateState += state => CountEscape(body, state);
        foreach (var alert in body.GetAllBelow<SimpleAlert>())
            (alert.IsMine, alert.Team) = (isMine, team);
        body.GetBelow<MoveToCage>()?.Init();
        if (isMine)
        {
            var before = player.State;
            player.OnUpdateState += state => TellFate(unit, before, before = state);
            MainCamera?.SetTarget(unit.Transform);
        }
        else
            unit.AI = body.Add<AINoxhall>();
        return unit;
    }

    /// <summary>Whoever can't move any more must know why, and what comes next. So must he who can again.</summary>
    static void TellFate(UnitAnimatorController unit, PlayerState before, PlayerState now)
    {
        var (life, price) = (unit.SettingsContainer!.GetSetting(SettingName.Life), unit.GetBelow<SimpleHPSystem>()?.PriceOfCage ?? 0);
        var text = now switch
        {
            PlayerState.Knocked => "match.down",
            PlayerState.Imprisoned => life.Current < LockTime ? "match.spent" : "match.caged",
            PlayerState.Normal or PlayerState.Injured when before == PlayerState.Imprisoned =>
                life.Current - life.GetPercent(price) < LockTime
                    ? "match.last"
                    : string.Format("match.freed".Translate(), MathF.Round(100 * price)),
            _ => null,
        };
        if (text is null)
            return;
        Scenes.First<PanelInformer>()?.Forget();
        Tell(text);
    }

    /// <summary>When nobody is left to come for them, prisoners give up. The hunter would stand beside their cages for minutes.</summary>
    void LoseHope()
    {
        if (people.Exists(CanHelp))
            return;
        foreach (var prisoner in people.Where(static unit => unit.Player is { State: PlayerState.Imprisoned }))
        {
            var life = prisoner.SettingsContainer!.GetSetting(SettingName.Life);
            if (life.Current <= LastTime)
                continue;
            life.Current = LastTime;
            Tell(string.Format("match.hopeless".Translate(), prisoner.Design?.Name.Translate()));
        }
    }

    static bool CanHelp(UnitAnimatorController unit) =>
        unit.Player is { Team: 0, State: PlayerState.Normal or PlayerState.Injured or PlayerState.Knocked };

    static void Tell(string text) => StaticType.UI.Reaction(Message.InformerShow, text, "", FateTime, Color.White);

    // A death tells the hunt itself that there is one less.
    static void CountEscape(SceneObject body, PlayerState state)
    {
        if (state != PlayerState.Escaped
            || body.GetAllBelow<QuestObject>(alsoInactive: true).Find(part => part.QuestID == QuestTable.Hunt) is not { } hunted)
            return;
        hunted.Missed = true;
        hunted.ForceCompletion(changeAvailable: false);
    }
}
