using System.Numerics;

namespace Fairground.Engine;

// What moves while the state is played: parts below the animator's object, by name or path, or that object itself.
// Without a beginning, a movement starts from what is there when its time comes.
public sealed partial class AnimatorState
{
    readonly List<AnimatorMove> moves = [];

    internal List<AnimatorMove> Moves => moves;

    /// <summary>In an interface the anchored position, else the local one.</summary>
    public AnimatorState Move(
        Vector3 to, float seconds, Vector3? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") =>
        Add(AnimatedValue.Position, Wide(to), Wide(from), seconds, ease, delay, part);

    public AnimatorState Scale(
        float to, float seconds, float? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") =>
        Scale(new Vector3(to), seconds, from is { } start ? new Vector3(start) : null, ease, delay, part);

    public AnimatorState Scale(
        Vector3 to, float seconds, Vector3? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") =>
        Add(AnimatedValue.Scale, Wide(to), Wide(from), seconds, ease, delay, part);

    /// <summary>Through all the angles in between, in degrees: from 0 to 360 is a full turn.</summary>
    public AnimatorState Turn(
        Vector3 to, float seconds, Vector3? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") =>
        Add(AnimatedValue.Rotation, Wide(to), Wide(from), seconds, ease, delay, part);

    /// <summary>The alpha of the part's canvas group.</summary>
    public AnimatorState Fade(
        float to, float seconds, float? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") =>
        Add(AnimatedValue.Alpha, Wide(to), Wide(from), seconds, ease, delay, part);

    public AnimatorState Tint(
        Color to, float seconds, Color? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") =>
        Add(AnimatedValue.Tint, to.ToVector(), from?.ToVector(), seconds, ease, delay, part);

    /// <summary>Any number of a component on the part.</summary>
    public AnimatorState Change<T>(Func<T, float> read, Action<T, float> write,
        float to, float seconds, float? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") where T : class
    {
        var value = new AnimatedValue(
            thing => thing.Get<T>(), target => Wide(read((T)target)), (target, now) => write((T)target, now.X));
        return Add(value, Wide(to), Wide(from), seconds, ease, delay, part);
    }

    AnimatorState Add(AnimatedValue value, Vector4 to, Vector4? from, float seconds, Ease ease, float delay, string part)
    {
        moves.Add(new AnimatorMove(part, value, from, to, seconds, delay, ease));
        return this;
    }

    static Vector4 Wide(float value) => new(value, 0, 0, 0);

    static Vector4? Wide(float? value) => value is { } present ? Wide(present) : null;

    static Vector4 Wide(Vector3 value) => new(value, 0);

    static Vector4? Wide(Vector3? value) => value is { } present ? Wide(present) : null;
}
