using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// What a round needs in the town, and what it may break: added when the round begins and removed after it, so that the next one
/// finds all in its place. The objects' names are those that the services look for.
/// </summary>
static class TownLevel
{
    /// <summary>Marksmen stand a little behind their cover.</summary>
    const float BehindCover = 0.1f;

    static readonly string[] sides = ["West", "East"];

    [Template("Levels/town")]
    static SceneObject Level() => new()
    {
        Starts(),
        Posts(0),
        Posts(1),
        Covers(),
        Barrels(),
        Pickups("WeaponPlaces", IsNearMiddle),
        Pickups("BonusPlaces", square => !IsNearMiddle(square)),
        Cameras(),
        TownCurtain.Make(),
        TownCurtain.Rope(),
        MatchServices.Rules(),
    };

    /// <summary>Where units come into the round, those of a side below one object. The first ones look down the street.</summary>
    static SceneObject Starts() => new("_StartPoints")
    {
        sides.Select((side, team) => new SceneObject(side)
        {
            TownPlan.Squares(TownPlan.Start).Where(square => square.Team == team).OrderBy(square => MathF.Abs(square.Middle.Z))
                .Select(square => new SceneObject("Start", square.Middle, square.Yaw) { new Spawn { Team = team } }),
        }),
    };

    /// <summary>A way leads over all posts of a side. Each looks to the enemy.</summary>
    static SceneObject Posts(int team)
    {
        var way = new SceneObject($"Posts {sides[team]}") { new Way { Mode = PatrolMode.Cycle } };
        way.Tag = "Way";
        var posts = TownPlan.Squares(TownPlan.Post)
            .Where(square => square.Team == team)
            .Select(square => (square.Middle - BehindCover * square.Front, square.Yaw));
        foreach (var (number, (place, yaw)) in posts.Append(TowerPost(team)).Index())
            way.Add(new SceneObject("Post", place, yaw) { new Waypoint { Index = number, Radius = 1 } });
        return way;
    }

    /// <summary>Behind the covered half of the front.</summary>
    static (Vector3 Place, float Yaw) TowerPost(int team)
    {
        var tower = TownPlan.Blocks(TownPlan.Tower).First(block => block.First.Team == team);
        var place = Vector3.Transform(new(1.5f, WatchTower.Deck, 2.1f), Angles.FromEuler(0, tower.First.Yaw, 0));
        return (tower.Middle + place, tower.First.Yaw);
    }

    static SceneObject Covers() => new("Covers")
    {
        TownHideouts.Service,
        TownPlan.Squares(TownPlan.Crate).Select(square => TownHideouts.Place(HideoutSize.Small, square.Middle, square.Yaw + 20)),
        TownPlan.Squares(TownPlan.Wall).Select(square => TownHideouts.Place(HideoutSize.Medium, square.Middle, square.Yaw)),
        TownPlan.Squares(TownPlan.Crates).Select(square => TownHideouts.Place(HideoutSize.Big, square.Middle, square.Yaw)),
    };

    static SceneObject Barrels()
    {
        var barrels = new SceneObject("Barrels") { new CrashableContainer() };
        foreach (var square in TownPlan.Squares(TownPlan.Barrels))
        {
            var group = new SceneObject("Group", square.Middle, square.Yaw);
            for (var i = 0; i < 3; i++)
                group.Add(PowderBarrel.Make(barrels.ChildCount * 3 + i + 1).Put(new(i * 0.95f - 0.95f, 0, i % 2 * 0.8f - 0.4f), i * 50));
            barrels.Add(group);
        }
        return barrels;
    }

    static SceneObject Pickups(string name, Func<TownSquare, bool> isFor) => new(name)
    {
        TownPlan.Squares(TownPlan.Pickup).Where(isFor).Select(square => new SceneObject("Place", square.Middle)),
    };

    /// <summary>There one is seen by many.</summary>
    static bool IsNearMiddle(TownSquare square) => MathF.Abs(square.Middle.X) < TownPlan.Size.X / 6;

    /// <summary>What the dead look through.</summary>
    static SceneObject Cameras()
    {
        var cameras = new SceneObject("Cameras");
        foreach (var (name, at, target) in new (string, Vector3, Vector3)[]
        {
            ("Western tower", new(-35.4f, 7, 15), new(0, 0, -4)),
            ("Eastern tower", new(35.4f, 7, -15), new(0, 0, 4)),
            ("Well", new(0, 3.4f, -9), new(0, 1, 0)),
            ("Roof", new(-19, 6.4f, 6), new(12, 0, -6)),
        })
        {
            var camera = new SceneObject(name, at) { new Camera { Enabled = false, Angle = 55, Far = 600 }, new TownSky() };
            camera.Tag = "CameraSlot";
            camera.Transform.LocalRotation = Angles.Look(target - at);
            cameras.Add(camera);
        }
        return cameras;
    }
}
