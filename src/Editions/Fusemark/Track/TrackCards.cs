/*
 * Builds the object trees of the track and hands each behaviour the parts it works with. Track is
 * called from outside and makes the whole panel once; Way, Ship and Spawn are templates for single
 * items, registered under paths below one folder. PanelTrack is given the root for the lanes, and
 * PanelSpawns the row for the dots. A part that a behaviour refers to is made first and put into a
 * local, because the same instance must go both into the tree and into the behaviour.
 */
using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>How the track looks: a strip of the evening sky, with lit lanes between the moon and the gate.</summary>
static class TrackCards
{
    /// <summary>
    /// Has to stay a const, since attributes take only constants: with ItemWay it gives
    /// "UI/Items/ItemType/ItemWay".
    /// </summary>
    const string Folder = "UI/Items/ItemType";
    const float ShipSize = 100;

    /// <summary>
    /// The radius exceeds any box, so it need not follow the height of a lane.
    /// </summary>
    static readonly BoxLook lane = new(Color.Hex(0x6A5BD0, 0.62f)) { Radius = float.MaxValue };

    static readonly BoxLook sky = new(Color.Hex(0x3A2B8C), Color.Hex(0x2A2167))
    {
        Radius = 44,
        Border = 5,
        BorderColor = Color.Hex(0x7B6AE8),
        Shadow = 16,
    };

    static readonly Color income = Color.Hex(0xFFE07A);

    /// <summary>The whole track, on a sheet of its own: it never rests.</summary>
    public static SceneObject Track()
    {
        var ways = new SceneObject("Ways").Filling();
        ways.Rect!.Stretch(24);
        // Set after Stretch, so that these insets are the ones that count: at 700 by 480, the
        // lanes get 580 by 388.
        ways.Rect.OffsetMin = new Vector2(60, 72);
        ways.Rect.OffsetMax = new Vector2(-60, -20);
        var track = new PanelTrack { WaysRoot = ways.Rect };
        var (gate, moon) = (Sum(Spot.Right), Sum(Spot.Left));
        (track.SumAtGate, track.SumAtMoon) = (gate.Get<EarningSum>(), moon.Get<EarningSum>());
        // NextMove.ToTrack looks for the child "TutorialArrow" by its name on the object that
        // holds PanelTrack. If it is renamed or put deeper, the tutorial has no gesture towards
        // the track.
        return new SceneObject("Track")
        {
            new Canvas { Order = FieldOrder.Track },
            new Box { Look = sky },
            track,
            new SceneObject("Stars") { new Specks { Strength = 0.5f } }.Filling(24),
            ways,
            Picture(Things.Moon, 146).Named("Moon").At(Spot.Left, 14, 10),
            Picture(Things.Gate, 156).Named("Gate").At(Spot.Right, 14, 14),
            moon,
            gate,
            Spawns().At(Spot.Bottom, 0, 12),
            new SceneObject("TutorialArrow").At(Spot.Middle),
        }.Size(700, 480).AtLeast(500, 360).Grows();
    }

    [Template($"{Folder}/ItemWay")]
    static SceneObject Way()
    {
        var way = new Way();
        var units = new SceneObject("Ships").Filling();
        var group = new CanvasGroup();
        var root = new SceneObject
        {
            group,
            new ItemWayFusemark { UnitsRoot = units, CanvasGroup = group, Way = way },
            new SceneObject("Lane") { new Box { Look = lane, IsSolid = false } }.Filling(),
            new SceneObject("Way") { way, End(Spot.Left, WaypointType.Start, 0), End(Spot.Right, WaypointType.Finish, 1) }.Filling(),
            units,
        };
        root.Rect!.SizeDelta = new Vector2(0, 38);
        return root;
    }

    [Template($"{Folder}/ItemUnitSpawn")]
    static SceneObject Ship()
    {
        var icon = Picture(null, ShipSize).At(Spot.Middle);
        var cargo = Picture(Things.Cargo, 34).Named("Cargo").At(Spot.Left, -24);
        var coins = FieldEffects.Coins().As(out Particles gold).At(Spot.Middle);
        var home = Picture(Things.Return, 60).Named("Return").At(Spot.TopRight, -6, -6).With(new Button());
        var item = new ItemUnitSpawnFusemark
        {
            Icon = icon.Get<Image>(),
            Cargo = cargo,
            GetEarningParticles = gold,
            ReturnButton = home.Get<Button>(),
        };
        // The pointer meets all of it.
        var hull = new Box { Look = new(Color.Clear) };
        var ship = new SceneObject { item, hull, FieldEffects.Trail().At(Spot.Middle), cargo, icon, coins, home };
        // The same size as the icon, so that the clear hull meets the pointer over the whole
        // picture.
        ship.Rect!.SizeDelta = new Vector2(ShipSize);
        return ship;
    }

    [Template($"{Folder}/ItemSpawn")]
    static SceneObject Spawn()
    {
        var mark = new Box { IsSolid = false };
        return new SceneObject { mark, new ItemSpawnFusemark { Mark = mark } }.Size(22, 22);
    }

    /// <summary>
    /// The object is named after the enum value, "Start" or "Finish". Way puts index 0 on the left,
    /// where the moon is, and index 1 on the right, at the gate.
    /// </summary>
    static SceneObject End(Spot spot, WaypointType type, int index) =>
        new SceneObject($"{type}") { new Waypoint { Type = type, Index = index } }.At(spot);

    /// <summary>How many ships fly, and how many could.</summary>
    static SceneObject Spawns()
    {
        // Left empty, like the caption beside it: PanelSpawns receives both.
        var dots = Row().Spaced(10);
        return Row(dots, Caption("", 36).As(out Label info)).Named("Spawns").Padded(new(28, 4))
            .With(new Box { Look = new BoxLook(Color.Hex(0x1E174F, 0.75f)) { Radius = float.MaxValue }, IsSolid = false })
            .With(new PanelSpawns { Info = info, SpawnsRoot = dots });
    }

    static SceneObject Sum(Spot spot)
    {
        var sum = Caption("", 38).Named("Sum").With(new EarningSum())
            .With(new CanvasGroup { Alpha = 0 }).With(new Animator { States = Rising }).At(spot, 4, 120);
        sum.Get<Label>()!.Tint = income;
        sum.Rect!.SizeDelta = new Vector2(240, 52);
        return sum;
    }

    /// <summary>
    /// Makes new states at each call, so the two sums share none. The fade ends at 0, where the
    /// CanvasGroup of a sum also begins, so a sum is unseen before and after it rises.
    /// </summary>
    static AnimatorStates Rising => new()
    {
        new AnimatorState("Rise").Fade(1, 0.1f).Fade(0, 0.4f, delay: 0.9f),
    };
}
