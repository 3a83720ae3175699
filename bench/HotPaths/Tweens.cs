/*
 * Compares 1,000 tweens with a plain loop that moves as many objects along the same curve. Measure
 * calls Time once for each: it resets the game, makes the objects, adds what moves them and
 * returns the median time of a frame. The result is the ratio of whole frames, so what both have
 * in common is part of it.
 */
using System.Numerics;

namespace Fairground.Bench;

/// <summary>1,000 things on their way at once, slowing down towards the end.</summary>
static class Tweens
{
    const int Count = 1000;
    /// <summary>
    /// Long enough that nothing arrives while it is timed: at 60 frames a second it would take
    /// 600,000 of them.
    /// </summary>
    const float Seconds = 10_000;

    static readonly Vector3 end = new(100, 200, 300);

    public static double Measure(int rounds)
    {
        var loop = Time(rounds, things => [new PlainLoop { Things = things }]);
        return Time(rounds, things => [StartAll(things)]) / loop;
    }

    static double Time(int rounds, Func<List<Transform>, SceneObject> move)
    {
        Game.Reset();
        var all = new SceneObject();
        for (var i = 0; i < Count; i++)
            all.Add(new SceneObject());
        Scenes.Main.Add(all);
        Scenes.Main.Add(move(all.GetAllBelow<Transform>()));
        return Rounds.Time(rounds, Rounds.PlayFrame);
    }

    static TweenEngineAPI StartAll(List<Transform> things)
    {
        var engine = new TweenEngineAPI();
        foreach (var thing in things)
            engine.SetEase(engine.LocalMove(thing, end, Seconds), Ease.OutCubic);
        return engine;
    }

    /// <summary>The same by hand, with nothing that makes a tween useful.</summary>
    internal sealed class PlainLoop : Component
    {
        float passed;

        [NotAuthored]
        public List<Transform> Things { get; set; } = [];

        protected internal override void OnAnimate()
        {
            passed += Fairground.Engine.Time.Delta;
            foreach (var thing in Things)
            {
                // The cubic ease-out by hand: at half the time left is 0.5, and the thing has come
                // 1 - 0.125 = 0.875 of the way.
                var left = 1 - passed / Seconds;
                thing.LocalPosition = end * (1 - left * left * left);
            }
        }
    }
}
