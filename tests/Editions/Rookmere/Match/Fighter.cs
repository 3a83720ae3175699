/*
 * PlayUntil runs the frames and plays through keys and mouse until the caller's condition holds or
 * the time is up. Now and then Look picks an enemy and a goal and points the mouse; in every frame
 * Play turns these picks into keys by way of WayOf, Walk and Press. The picks are kept in fields
 * between looks, so he acts on what he saw last. The dice have a fixed seed, so their rolls come
 * in the same order in each run.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

/// <summary>
/// Plays with keys and mouse as a newcomer does: sees late and aims beside, runs for a gun, then for whoever is nearest, heals
/// when he has to, and keeps inside the ring.
/// </summary>
/// <param name="reaction">Seconds until he has seen what is going on.</param>
/// <param name="shake">Degrees by which he aims beside, either way.</param>
sealed class Fighter(TestGame game, float reaction = 0.35f, float shake = 9)
{
    const double FrameSeconds = 1 / 30.0;

    /// <summary>How far he sees, and from where on he keeps his distance.</summary>
    const float Sight = 22, Distance = 11;

    /// <summary>So far ahead he looks where he steps.</summary>
    const float Glance = 4;

    /// <summary>The ground is known no more exactly.</summary>
    const float Cell = 1.5f;

    /// <summary>
    /// Below 60 lives he goes for a heal, below 50 armour for more of it.
    /// </summary>
    const float Wounded = 60, Bare = 50;

    readonly HashSet<Key> held = [];
    readonly Random dice = new(7);
    UnitComponent? enemy;
    Vector3? goal;
    double thinksAt, turnsAt;
    float side = 1;

    public void PlayUntil(Func<bool> isOver, double seconds)
    {
        // The condition is asked before each frame, so if it holds already no frame passes.
        for (var end = Time.Now + seconds; Time.Now < end && !isOver();)
        {
            if (GameComponent.CurrentUnit is { Lives: > 0 } me)
                Play(me);
            game.Frame(FrameSeconds);
        }
        // Keys left down would go on acting after he has stopped. The copy is needed because Press
        // takes each key out of held.
        foreach (var key in held.ToArray())
            Press(key, false);
    }

    void Play(UnitComponent me)
    {
        if (Time.Now >= thinksAt)
        {
            // 0.7 to 1.3 times the reaction: 0.35 gives a look about every 0.25 to 0.46 seconds.
            thinksAt = Time.Now + reaction * (0.7 + 0.6 * dice.NextDouble());
            Look(me);
        }
        if (Time.Now >= turnsAt)
            (side, turnsAt) = (-side, Time.Now + 0.5 + dice.NextDouble());
        Walk(WayOf(me));
        // Fires at the spot last aimed at, even if the enemy has since gone behind a house; his
        // death releases the button at once.
        Press(Key.MouseLeft, enemy is { Lives: > 0 });
    }

    void Look(UnitComponent me)
    {
        var from = me.Transform.Position;
        var others = UnitComponent.Items.Where(unit => unit is { IsAi: true, Lives: > 0 }).OrderBy(DistanceTo).ToArray();
        // The list runs from near to far, so the first match is the nearest. Policemen and gangs
        // count only once they go for him.
        enemy = others.FirstOrDefault(unit =>
            (IsRival(unit) || unit.Ai?.UnitTarget == me) && DistanceTo(unit) < Sight && Sees(from, unit.Transform.Position));
        // A useful pickup comes before any rival. A rival is sought at whatever distance, so he
        // doesn't stand idle while one lives.
        goal = BonusComponent.Items.Where(bonus => IsWanted(me, bonus)).MinBy(DistanceTo)?.Transform.Position
            ?? others.FirstOrDefault(IsRival)?.Transform.Position;
        if (enemy is not null)
            Aim(from, enemy.Transform.Position);

        float DistanceTo(Component thing) => Vector3.Distance(thing.Transform.Position, from);
    }

    static bool IsRival(UnitComponent unit) => unit is { IsCop: false, Gang: null, CitWay: null };

    static bool IsWanted(UnitComponent me, BonusComponent bonus) => !IsLeftBehind(bonus.Transform.Position) && bonus.Type switch
    {
        BonusType.Heal => me.Lives < Wounded,
        BonusType.Armor => me.Armor < Bare,
        BonusType.Money => Vector3.Distance(bonus.Transform.Position, me.Transform.Position) < 15,
        BonusType.Pistol or BonusType.Shotgun or BonusType.AK or BonusType.M4 or BonusType.Sniper => !IsArmed(me),
        _ => false,
    };

    /// <summary>
    /// A knife doesn't count, nor does a gun with nothing left; an empty magazine with rounds in
    /// reserve does.
    /// </summary>
    static bool IsArmed(UnitComponent me) => me.Weapon()?.Item is WeaponComponent gun && gun.Ammo + gun.AmmoReserve > 0;

    /// <summary>
    /// The ray starts one unit up and ends at the target's distance, so houses behind the target
    /// don't hide it.
    /// </summary>
    static bool Sees(Vector3 from, Vector3 to) =>
        !Physics.Ray(from + Vector3.UnitY, to - from, out _, Vector3.Distance(from, to), Layers.Building);

    /// <summary>Soon it will lie outside the ring.</summary>
    static bool IsLeftBehind(Vector3 place) =>
        BattleRoyalSystem.Constricting
        && Vector2.DistanceSquared(new(place.X, place.Z), BattleRoyalSystem.Center) > 0.7f * BattleRoyalSystem.CurrentRangeSq;

    void Aim(Vector3 from, Vector3 to)
    {
        // A roll of 0 turns the aim by -shake, 0.5 not at all, and nearly 1 by almost +shake.
        var beside = float.DegreesToRadians(shake * (float)(2 * dice.NextDouble() - 1));
        var aim = from + Vector3.Transform(to - from, Quaternion.CreateFromAxisAngle(Vector3.UnitY, beside));
        game.Point(BehaviourBase.MainCamera!.Camera.ToScreen(aim + new Vector3(0, 1.5f, 0)).AsVector2());
    }

    Vector3 WayOf(UnitComponent me)
    {
        var from = me.Transform.Position;
        // The ring comes before fight and goal. IsLeftBehind compares squares, so its 0.7 means
        // about 0.84 of the radius.
        if (IsLeftBehind(from))
            return Towards(from, new(BattleRoyalSystem.Center.X, 0, BattleRoyalSystem.Center.Y));
        if (enemy is not { Lives: > 0 } || !IsArmed(me))
            return goal is { } place ? Towards(from, place) : Vector3.Zero;
        // Who walks to the side is harder to hit.
        var ahead = Vector3.Normalize(enemy.Transform.Position - from);
        // A quarter turn on the ground: ahead (1, 0, 0) gives aside (0, 0, 1).
        var aside = new Vector3(-ahead.Z, 0, ahead.X);
        if (!IsDry(from + aside * side * Glance))
            side = -side;
        var way = aside * side + ahead * (Vector3.Distance(enemy.Transform.Position, from) > Distance ? 0.5f : -0.5f);
        return IsDry(from + way * Glance) ? way : Vector3.Zero;
    }

    /// <summary>
    /// The nearest walkable point must lie close by; its height is left out, so slopes don't count
    /// as water or wall.
    /// </summary>
    static bool IsDry(Vector3 place) =>
        BehaviourBase.Navigation!.GetPoint(place, out var near) && Vector3.Distance(near with { Y = place.Y }, place) < Cell;

    Vector3 Towards(Vector3 from, Vector3 to)
    {
        Span<Vector3> corners = stackalloc Vector3[3];
        var count = BehaviourBase.Navigation!.GetWayNonAlloc(from, to, this, corners);
        // The first corner is passed over as the place where he stands. Without a way he walks
        // straight on.
        return (count > 1 ? corners[1] : to) - from;
    }

    void Walk(Vector3 way)
    {
        way = way with { Y = 0 };
        if (way != Vector3.Zero)
            way = Vector3.Normalize(way);
        // A diagonal has about 0.71 on both axes and holds two keys; within some 23 degrees of an
        // axis only one is held.
        Press(Key.D, way.X > 0.4f);
        Press(Key.A, way.X < -0.4f);
        Press(Key.W, way.Z > 0.4f);
        Press(Key.S, way.Z < -0.4f);
    }

    void Press(Key key, bool isDown)
    {
        if (isDown && held.Add(key))
            game.Hold(key);
        else if (!isDown && held.Remove(key))
            game.Release(key);
    }
}
