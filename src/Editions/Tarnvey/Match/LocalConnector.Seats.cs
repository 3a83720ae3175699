using System.Numerics;

namespace Fairground.Tarnvey;

// Who takes part.
public sealed partial class LocalConnector
{
    /// <summary>Nobody comes back that close to somebody else.</summary>
    const float RoomToStand = 2;

    static readonly string[] names = ["Juniper", "Moss", "Rustle", "Copper", "Flint"];

    readonly List<LocalSync> seats = [];
    int joiningTeam;

    public IReadOnlyList<LocalSync> Seats => seats;

    /// <summary>All that can be fired at.</summary>
    [NotAuthored]
    public List<IMark> Marks { get; } = [];

    static ReferenceWeapons? Weapons => ReferenceType.Weapons.GetRefs<ReferenceWeapons>();

    public string GetRandomTemplate() => "Units/Marksman";

    public SceneObject? SpawnWithTeam(bool ai, string weaponId) => InitialSpawn(ai, TeamOf(seats.Count), weaponId);

    public SceneObject? InitialSpawn(bool ai, int team, string weaponId)
    {
        joiningTeam = team;
        if (StaticType.UnitsLoader.Instance<IUnitsLoader>()?.Create(seats.Count % Fighters.Paths.Count(), isMine: true, ai) is not { } unit)
            return null;
        Arm(unit, Weapons?.GetRef<ReferenceWeapon>(weaponId));
        // Bots know no other weapons, and walk over them.
        if (ai && unit.Get<Inventory>() is { } pockets)
            pockets.Weight = pockets.CurrentWeight;
        return unit;
    }

    /// <summary>Somebody has come, and says what he is called.</summary>
    public void Seat(LocalSync newcomer)
    {
        var isPlayer = seats.Count == 0;
        seats.Add(newcomer);
        newcomer.ViewID = seats.Count;
        newcomer.Team = isPlayer ? Team : joiningTeam;
        newcomer.NickName = isPlayer ? PlayerName : names[(seats.Count - 2) % names.Length];
    }

    /// <summary>Null when nobody sits there.</summary>
    public LocalSync? Find(int viewId) => seats.Find(seat => seat.ViewID == viewId);

    public LocalSync? FindNearestEnemy(Component of)
    {
        var team = of.Get<LocalSync>()?.Team;
        return seats.Where(seat => seat.Team != team)
            .MinBy(seat => Vector3.DistanceSquared(seat.Transform.Position, of.Transform.Position));
    }

    static string PlayerName => CommonRecords.Login.Data?.Value is { Length: > 0 } name ? name : "Player";

    static int TeamOf(int seat) => seat < SeatsOfSide ? 0 : 1;

    // He begins with what he has chosen in the camp.
    void ArmPlayer()
    {
        if (seats is not [var player, ..])
            return;
        Loadout.Give(player.Object, (Records.Weapons.Data?.Current as ReferenceWeapon)?.TemplateObject);
    }

    static void Arm(SceneObject unit, ReferenceWeapon? weapon)
    {
        if (weapon?.TemplateObject is { } template)
            unit.Get<IWeaponSwitcher>()?.GetWeapon(template.Copy(), dropCurrent: false);
    }

    void Enrol(LocalSync seat)
    {
        // The player's steady hand and his scarecrow look for them.
        if (seat.Team != Team)
            seat.Object.Descendant(Bones.Chest)?.Add(new AimingTarget());
        seat.Get<NetObjectsDisabler>()?.Init();
        if (!seat.IsMine)
            seat.Get<ICustomizer>()?.Reaction(Message.SetTeam, seat.Team);
        GameManager?.AddController(seat.Get<IUnitController>()!);
    }

    static void Place(LocalSync seat)
    {
        if (seat.Get<HitPointsSystem>() is { } life && PointFor(seat) is { } point)
            life.RespawnReceive(point.Position, point.Rotation);
    }

    // The player begins where the level wants him to, with a view down the street. Nobody else is put there.
    static Transform? PointFor(LocalSync seat)
    {
        if (!seat.IsMine || UnitsLoader.UnitPointBattle is not { } own)
            return RespawnController?.GetPoint(seat.Team, RoomToStand);
        own.Get<ISpawn>()?.SpawmCount += 1;
        return own;
    }
}
