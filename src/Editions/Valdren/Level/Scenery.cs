/*
 * Builds the visible ground of a stage from a battle's course, then keeps its moving parts in step
 * with that battle. Scenery.Of walks the places in order and lays islands and crumbling blocks,
 * then sets up the mills. LooseGround and Mill read the battle's state in each late update and
 * only move their own objects, so the rules stay with the battle.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>The ground of a stage, with what turns and crumbles on it.</summary>
static class Scenery
{
    public static SceneObject Of(Battle battle)
    {
        var course = battle.Course;
        var stage = new SceneObject("Stage") { Backdrop.Make(course.Length * Course.Place), Islands.Home };
        for (var place = Islands.HomePlaces; place < course.Length; place++)
        {
            if (course.Top(place) == Course.Hole)
                continue;
            var at = new Vector3(place * Course.Place, course.Top(place), 0);
            if (course.Crumbles(place))
            {
                stage.Add(Islands.Loose.Put(at).With(new LooseGround { Place = place }));
                continue;
            }
            var length = LengthFrom(course, place);
            stage.Add(Islands.Of(length, place).Put(at));
            // The loop's own step adds the last place. Eleven level places from 4 on become an
            // island of 8 at 4 and one of 3 at 12.
            place += length - 1;
        }
        foreach (var x in battle.Mills)
            stage.Add(Things.Mill(out var sails).Put(new(x, course.TopNear(Course.PlaceAt(x)), 0)).With(new Mill { Sails = sails, X = x }));
        return stage;
    }

    // As long as the ground is level and holds.
    static int LengthFrom(Course course, int place)
    {
        var length = 1;
        // A hole ends the run too, since its top differs from that of solid ground.
        while (length < Islands.Longest && course.Top(place + length) == course.Top(place) && !course.Crumbles(place + length))
            length++;
        return length;
    }
}

/// <summary>Trembles when somebody has landed on it, and falls.</summary>
public sealed class LooseGround : Component
{
    LevelValdren level = null!;
    Vector3 home;

    public int Place { get; set; }

    protected override void OnStart() => (level, home) = (GetAbove<LevelValdren>()!, Transform.LocalPosition);

    protected override void OnLateUpdate()
    {
        var clock = level.Battle.Crumbling[Place];
        // Stays 0 until the clock passes CrumbleTime, then the drop grows with its square: 0.5
        // beyond means 3 units down and a tilt of 15 degrees.
        var fall = Math.Max(0, clock - Battle.CrumbleTime);
        var tremble = clock > 0 && fall == 0 ? 0.05f * MathF.Sin((float)Time.Now * 60) : 0;
        // Reckoned from home each time, so the trembling never adds up to a drift.
        Transform.LocalPosition = home + new Vector3(tremble, -12 * fall * fall, 0);
        Transform.LocalEulerAngles = new(0, 0, 30 * fall);
    }
}

/// <summary>Turns as the rules say.</summary>
public sealed class Mill : Component
{
    LevelValdren level = null!;

    public SceneObject? Sails { get; set; }

    public float X { get; set; }

    protected override void OnStart() => level = GetAbove<LevelValdren>()!;

    /// <summary>
    /// A turn of 0.25 stands at -90 degrees.
    /// </summary>
    protected override void OnLateUpdate() => Sails?.Transform.LocalEulerAngles = new(0, 0, -360 * level.Battle.MillTurn(X));
}
