using System.Numerics;

namespace Fairground.Engine;

/// <summary>One value of one part, on its way to where it should be.</summary>
sealed record AnimatorMove(
    string Part, AnimatedValue Value, Vector4? From, Vector4 To, float Seconds, float Delay, Ease Ease);

/// <summary>What can be animated: who has it on an object, and how it is read and written.</summary>
sealed record AnimatedValue(Func<SceneObject, object?> Find, Func<object, Vector4> Read, Action<object, Vector4> Write)
{
    public static readonly AnimatedValue Position = new(
        static thing => thing.Transform,
        static target => target is RectTransform rect
            ? new Vector4(rect.AnchoredPosition, 0, 0)
            : new Vector4(((Transform)target).LocalPosition, 0),
        static (target, value) =>
        {
            if (target is RectTransform rect)
                rect.AnchoredPosition = value.AsVector2();
            else
                ((Transform)target).LocalPosition = value.AsVector3();
        });

    public static readonly AnimatedValue Scale = new(
        static thing => thing.Transform,
        static target => new Vector4(((Transform)target).LocalScale, 0),
        static (target, value) => ((Transform)target).LocalScale = value.AsVector3());

    public static readonly AnimatedValue Rotation = new(
        static thing => thing.Transform,
        static target => new Vector4(Nearest(((Transform)target).LocalEulerAngles), 0),
        static (target, value) => ((Transform)target).LocalEulerAngles = value.AsVector3());

    public static readonly AnimatedValue Alpha = new(
        static thing => thing.GetOrAdd<CanvasGroup>(),
        static target => new Vector4(((CanvasGroup)target).Alpha, 0, 0, 0),
        static (target, value) => ((CanvasGroup)target).Alpha = value.X);

    public static readonly AnimatedValue Tint = new(
        static thing => thing.Get<Element>(),
        static target => ((Element)target).Tint.ToVector(),
        static (target, value) => ((Element)target).Tint = Color.FromVector(value));

    // A part that leans a little to the left comes back the short way.
    static Vector3 Nearest(Vector3 degrees) => new(
        MathF.IEEERemainder(degrees.X, 360), MathF.IEEERemainder(degrees.Y, 360), MathF.IEEERemainder(degrees.Z, 360));
}
