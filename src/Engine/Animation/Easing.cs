using System.Numerics;

namespace Fairground.Engine;

/// <summary>The curves behind <see cref="Ease"/>: how far a change has come after a part of its time.</summary>
public static class Easing
{
    const float Overshoot = 1.70158f;
    const float Period = 0.3f;

    /// <summary>In a second, on most screens.</summary>
    const float UsualFrames = 60;

    /// <summary>Both from 0 to 1, though some curves swing beyond on the way.</summary>
    public static float At(Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.Unset => 1 - Square(1 - t),
        Ease.InQuad => Square(t),
        Ease.OutQuad => 1 - Square(1 - t),
        Ease.InCubic => Cube(t),
        Ease.OutCubic => 1 - Cube(1 - t),
        _ => Rare(ease, t),
    };

    /// <summary>
    /// One frame of the way to a goal that may itself move: fast at first, and equally long at every frame rate. Goes on
    /// while the game is paused. While it rests the only frame is that of a window with a new size, and all are there at once.
    /// </summary>
    /// <param name="near">So close to the goal it is there: the last stretch would take longest, and nobody sees it.</param>
    public static float Towards(float from, float to, float haste, float near = 0.001f) =>
        MathF.Abs(from - to) < near || Game.IsPaused ? to : float.Lerp(to, from, MathF.Exp(-haste * Time.UnscaledDelta));

    /// <summary>
    /// A part of the way to a goal that moves on, in the time of the game. After a late frame it is as far behind as after as many
    /// usual ones.
    /// </summary>
    public static Vector3 Behind(Vector3 from, Vector3 goalBefore, Vector3 goal, float haste)
    {
        var (frames, part) = (Time.Delta * UsualFrames, Math.Clamp(haste / UsualFrames, 0, 1));
        if (frames <= 0 || part <= 0)
            return from;
        var lag = (goal - goalBefore) * ((1 - part) / part / frames);
        return goal - lag + (from - goalBefore + lag) * MathF.Pow(1 - part, frames);
    }

    // In and Out are mirrored, and InOut is made of halves of both.
    static float Rare(Ease ease, float t)
    {
        var family = (ease - Ease.InSine) / 3;
        return ((ease - Ease.InSine) % 3) switch
        {
            0 => In(family, t),
            1 => 1 - In(family, 1 - t),
            _ when t < 0.5f => In(family, 2 * t) / 2,
            _ => 1 - In(family, 2 - 2 * t) / 2,
        };
    }

    static float In(int family, float t) => family switch
    {
        0 => 1 - MathF.Cos(t * MathF.PI / 2),
        1 => Square(t),
        2 => Cube(t),
        3 => Square(Square(t)),
        4 => Square(Square(t)) * t,
        5 => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        6 => 1 - MathF.Sqrt(MathF.Max(0, 1 - Square(t))),
        7 => Elastic(t),
        8 => Square(t) * ((Overshoot + 1) * t - Overshoot),
        _ => 1 - Bounce(1 - t),
    };

    static float Elastic(float t) => t is <= 0 or >= 1
        ? t
        : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1 - Period / 4) * MathF.Tau / Period);

    // Four parabolas, each lower than the one before.
    static float Bounce(float t)
    {
        const float Steepness = 7.5625f;
        return t switch
        {
            < 1 / 2.75f => Steepness * Square(t),
            < 2 / 2.75f => Steepness * Square(t - 1.5f / 2.75f) + 0.75f,
            < 2.5f / 2.75f => Steepness * Square(t - 2.25f / 2.75f) + 0.9375f,
            _ => Steepness * Square(t - 2.625f / 2.75f) + 0.984375f,
        };
    }

    static float Square(float t) => t * t;

    static float Cube(float t) => t * t * t;
}
