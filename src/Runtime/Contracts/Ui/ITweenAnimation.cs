using System.Numerics;

namespace Fairground.Runtime;

public delegate T OrvelGetter<out T>();

/// <summary>
/// Changes values over time. What is created gets an id; it begins by itself with the next frame, so that all
/// settings made at once count. An id that names nothing any more is ignored. Services that offer only a part of
/// this leave out the rest.
/// </summary>
public interface ITweenAnimation
{
    /// <summary>The tween of a transform by one of its parameters.</summary>
    void Tween(Transform transform, Action? onEndCallback, TweenParameter parameter, Vector3 start, Vector3 target,
        float time, float delay, TweenMode mode, int cycles, bool callbackOnFinish);

    void Stop(Transform? transform);

    string To(OrvelGetter<double> getter, Action<double> setter, double endValue, float duration) => throw Missing;

    string To(OrvelGetter<float> getter, Action<float> setter, float endValue, float duration) => throw Missing;

    /// <summary>Writes the new text over the old one, letter by letter.</summary>
    string To(OrvelGetter<string> getter, Action<string> setter, string endValue, float duration) => throw Missing;

    string To(OrvelGetter<Vector2> getter, Action<Vector2> setter, Vector2 endValue, float duration) => throw Missing;

    string To(OrvelGetter<Vector3> getter, Action<Vector3> setter, Vector3 endValue, float duration) => throw Missing;

    string To(OrvelGetter<Vector4> getter, Action<Vector4> setter, Vector4 endValue, float duration) => throw Missing;

    /// <summary>The end is given in degrees.</summary>
    string To(OrvelGetter<Quaternion> getter, Action<Quaternion> setter, Vector3 endValue, float duration) => throw Missing;

    string To(OrvelGetter<Rect> getter, Action<Rect> setter, Rect endValue, float duration) => throw Missing;

    string To(OrvelGetter<Margins> getter, Action<Margins> setter, Margins endValue, float duration) => throw Missing;

    string To(OrvelGetter<int> getter, Action<int> setter, int endValue, float duration) => throw Missing;

    string To(OrvelGetter<Color> getter, Action<Color> setter, Color endValue, float duration) => throw Missing;

    string To(OrvelGetter<uint> getter, Action<uint> setter, uint endValue, float duration) => throw Missing;

    /// <summary>Snapping keeps to whole numbers.</summary>
    string LocalMove(Transform target, Vector3 endValue, float duration, bool snapping = false) => throw Missing;

    string LocalMoveX(Transform target, float endValue, float duration, bool snapping = false) => throw Missing;

    string LocalMoveY(Transform target, float endValue, float duration, bool snapping = false) => throw Missing;

    string LocalMoveZ(Transform target, float endValue, float duration, bool snapping = false) => throw Missing;

    string Scale(Transform target, Vector3 endValue, float duration) => throw Missing;

    string ScaleX(Transform target, float endValue, float duration) => throw Missing;

    string ScaleY(Transform target, float endValue, float duration) => throw Missing;

    string ScaleZ(Transform target, float endValue, float duration) => throw Missing;

    string Rotate(Transform target, Vector3 endValue, float duration, RotateMode mode = RotateMode.Fast) => throw Missing;

    string LocalRotate(Transform target, Vector3 endValue, float duration, RotateMode mode = RotateMode.Fast) => throw Missing;

    /// <summary>An empty sequence; its id begins with the given one.</summary>
    string CreateSequence(string id, bool intID) => throw Missing;

    /// <summary>One after the other, that many times; -1 is without end. Without tweens it plays once what is appended.</summary>
    string CreateSequence(IReadOnlyList<string>? tweens, int loops) => throw Missing;

    string CreateSequenceComplex(IReadOnlyList<string>? tweens, int loops) => throw Missing;

    /// <summary>Seconds from its start to its end.</summary>
    float GetDuration(string? id) => throw Missing;

    float GetTimeScale(string? id) => throw Missing;

    void AppendInterval(string? sequenceID, float time) => throw Missing;

    void Append(string? sequenceID, string? id) => throw Missing;

    /// <summary>The end value counts from where the tween starts.</summary>
    void SetRelative(string? id, bool rel) => throw Missing;

    /// <summary>The tween ends with this thing.</summary>
    void SetTarget(string? id, object? target) => throw Missing;

    void SetEase(string? id, Ease ease) => throw Missing;

    void SetDelay(string? id, float delay) => throw Missing;

    void SetLoops(string? id, int loops, LoopType type) => throw Missing;

    void OnComplete(string? id, Action? action) => throw Missing;

    /// <summary>After the delay.</summary>
    void OnStart(string? id, Action? action) => throw Missing;

    void SetTimeScale(string? id, float val) => throw Missing;

    /// <summary>Jumps to the end, whose action runs.</summary>
    void Complete(string? id) => throw Missing;

    /// <summary>Ends it where it is, without its action.</summary>
    void Kill(string? id) => throw Missing;

    void GlobalTimeScale(float val) => throw Missing;

    void GoTo(string? id, float pos) => throw Missing;

    void Restart(string? id) => throw Missing;

    private NotImplementedException Missing => new($"{GetType().Name} only moves and scales transforms: ask the service TweenEngine.");
}
