using System.Numerics;

namespace Fairground.Grovil;

/// <summary>Movements of single things that code sets off.</summary>
static class Motions
{
    const int FullTurn = 360;

    /// <summary>To a place that something else has now, also when that hangs elsewhere.</summary>
    public static void GlideTo(this Transform thing, Transform target, float seconds, Ease ease) =>
        thing.Glide(thing.Object.Parent!.Transform.ToLocal(target.Position), seconds, ease);

    public static void Glide(this Transform thing, Vector3 place, float seconds, Ease ease)
    {
        if (BehaviourBase.TweenEngine is { } engine)
            engine.SetEase(engine.LocalMove(thing, place, seconds), ease);
    }

    /// <summary>One to four times around, either way.</summary>
    public static void Spin(this Transform thing, float seconds, Ease ease)
    {
        if (BehaviourBase.TweenEngine is not { } engine)
            return;
        var angle = (FullTurn + Chance.Range(0, 1000)) * Sign;
        engine.SetEase(engine.LocalRotate(thing, new(0, 0, angle), seconds, RotateMode.FastBeyond360), ease);
    }

    /// <summary>So far to the sides and up or down, each at random.</summary>
    public static Vector3 Aside(int from, int to) => new(Chance.Range(from, to) * Sign, Chance.Range(from, to) * Sign, 0);

    static int Sign => ExtensionMethods._50x50() ? 1 : -1;
}
