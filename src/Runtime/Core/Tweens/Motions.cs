using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// What a tween changes. Being structures, all of one kind lie side by side and are walked without a virtual call.
/// </summary>
interface IMotion
{
    /// <summary>Reads where it starts. A relative end counts from there.</summary>
    void Begin(bool isRelative);

    /// <summary>0 is the start and 1 the end; some curves go beyond both.</summary>
    void Set(float progress);
}

/// <inheritdoc cref="IMotion"/>
static class Motions
{
    /// <summary>Waits.</summary>
    public struct Pause : IMotion
    {
        public readonly void Begin(bool isRelative) { }

        public readonly void Set(float progress) { }
    }

    /// <summary>The most frequent one by far: no calls through delegates.</summary>
    public struct LocalMove(Transform target, Vector3 end) : IMotion
    {
        Vector3 from;
        Vector3 to;

        public void Begin(bool isRelative)
        {
            from = target.LocalPosition;
            to = isRelative ? from + end : end;
        }

        public readonly void Set(float progress) =>
            target.LocalPosition = progress == 1 ? to : from + (to - from) * progress;
    }

    public struct Numbers(OrvelGetter<double> getter, Action<double> setter, double end) : IMotion
    {
        double from;
        double to;

        public void Begin(bool isRelative)
        {
            from = getter();
            to = isRelative ? from + end : end;
        }

        public readonly void Set(float progress) => setter(progress == 1 ? to : from + (to - from) * progress);
    }

    public struct Vectors(OrvelGetter<Vector4> getter, Action<Vector4> setter, Vector4 end) : IMotion
    {
        Vector4 from;
        Vector4 to;

        public void Begin(bool isRelative)
        {
            from = getter();
            to = isRelative ? from + end : end;
        }

        public readonly void Set(float progress) => setter(progress == 1 ? to : from + (to - from) * progress);
    }

    public struct Turns(OrvelGetter<Quaternion> getter, Action<Quaternion> setter, Vector3 end, RotateMode mode) : IMotion
    {
        Quaternion from;
        Vector3 fromAngles;

        public void Begin(bool isRelative)
        {
            from = getter();
            fromAngles = from.ToEuler();
            if (isRelative && mode < RotateMode.WorldAxisAdd)
                mode = RotateMode.LocalAxisAdd;
        }

        public readonly void Set(float progress) => setter(mode switch
        {
            RotateMode.FastBeyond360 => Angles.FromEuler(Vector3.Lerp(fromAngles, end, progress)),
            RotateMode.WorldAxisAdd => Angles.FromEuler(end * progress) * from,
            RotateMode.LocalAxisAdd => from * Angles.FromEuler(end * progress),
            _ => Quaternion.Slerp(from, Angles.FromEuler(end), progress),
        });
    }
}
