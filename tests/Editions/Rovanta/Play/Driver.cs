/*
 * Plays the game with the space key alone. For each decision DriveUntil asks SecondsToTrouble
 * twice, once as if the key were held and once as if it were released, and Hold passes the better
 * choice to the game. The forecast moves all vehicles in steps of 0.1 s for up to 3 s.
 */
using System.Numerics;

namespace Fairground.Rovanta.Tests;

/// <summary>
/// Plays as a careful person does: goes on unless somebody will be there by then, and stops if that still helps.
/// </summary>
sealed class Driver(TestGame game)
{
    const float Foresight = 3;
    const float Step = 0.1f;
    const float Courage = 0.8f;

    /// <summary>
    /// Starts as false, so the key must be up when a Driver is made.
    /// </summary>
    bool isHeld;

    public static VehicleRovanta Mine => Scenes.First<GameControllerRovanta>()!.CurrentTransform!.Get<VehicleRovanta>()!;

    /// <summary>Drives until that is so, for at most so many seconds.</summary>
    public void DriveUntil(Func<bool> isSo, float seconds)
    {
        // A tie means driving on: on a free road both forecasts give 3.
        for (var i = 0; i < seconds * 60 && !isSo(); i++)
            Hold(SecondsToTrouble(isHeld: true) >= SecondsToTrouble(isHeld: false));
        // Lets the key go whether the goal was reached or time ran out. Nothing tells the caller
        // which, so he must check.
        Hold(false);
    }

    void Hold(bool isHeld)
    {
        // The key is touched only when the choice changes. The assignment in the second condition
        // stores the choice and decides between press and release in one go.
        if (this.isHeld == isHeld)
            game.Frames(1);
        else if (this.isHeld = isHeld)
            game.Hold(Key.Space);
        else
            game.Release(Key.Space);
    }

    static float SecondsToTrouble(bool isHeld)
    {
        var (mine, others) = (Mine, Scenes.All<VehicleRovanta>().Where(vehicle => vehicle is { IsMe: false, Model: not null }).ToList());
        var (speed, done) = (mine.GetSpeed(), 0f);
        for (var time = 0f; time < Foresight; time += Step)
        {
            // Released at a speed of 20, it falls to 15, 10, 5 and then 1, which makes 3.1 of way
            // in four steps. Held, it gains 1.5 a step up to 22.5.
            speed = isHeld ? MathF.Min(speed + 15 * Step, 22.5f) : MathF.Max(speed - 50 * Step, 1);
            done += speed * Step;
            var here = mine.Transform.Position + mine.Transform.Forward * done;
            if (others.Exists(other => Touches(mine, here, other, other.Transform.Position + other.Body.Velocity * time)))
                return time;
        }
        return Foresight;
    }

    static bool Touches(VehicleRovanta mine, Vector3 here, VehicleRovanta other, Vector3 there)
    {
        // The others cross the road, so their length counts sideways. A vehicle 4 long touches
        // within 2 + 1 + 0.8 = 3.8 to either side and within 4 ahead or behind.
        var (apart, length) = (there - here, other.Model!.GetBelow<BoxCollider>()!.Size.Z);
        return MathF.Abs(Vector3.Dot(apart, mine.Transform.Right)) < length / 2 + 1 + Courage
            && MathF.Abs(Vector3.Dot(apart, mine.Transform.Forward)) < 3.2f + Courage;
    }
}
