/*
 * Makes tweens and sequences, hands out string ids for them and moves them on with each OnAnimate.
 * A creator such as To or LocalMove wraps its target in a motion, and Begin puts that into the
 * track for its motion type and the tween into plays. Later calls find the play there by its id.
 * In each frame the waiting plays have their turn before the tracks advance.
 */
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// The games' tweens. They run before all animators, and go on while their target is inactive: a pressed button
/// acts though its window has closed. They are for what only the code knows: a coin that flies to its counter, a number
/// that counts up, steps one after the other. What a template always does in the same way is an <see cref="Animator"/>.
/// </summary>
[UpdateOrder(int.MinValue)]
public sealed class TweenEngineAPI : TweenAnimationBase, ITweenAnimation
{
    readonly TweenQueue plays = new();
    readonly List<TweenTrack> tracks = [];
    long lastId;
    float timeScale = 1;

    public override StaticType StaticType => StaticType.TweenEngine;

    protected override void OnAnimate()
    {
        // The tween's own speed comes on top of this in its clock: a frame of 0.02 seconds at a
        // global scale of 0.5 gives 0.01, and a tween with speed 2 moves on by 0.02.
        var frameSeconds = Time.Delta * timeScale;
        plays.StartWaiting(frameSeconds);
        // Goes by index because a setter or callback may start the first tween of a new motion
        // type, which adds a track; a foreach would throw then. The count is read anew, so the
        // added track still gets its turn.
        for (var i = 0; i < tracks.Count; i++)
            tracks[i].Advance(frameSeconds);
    }

    /// <summary>Only moves and scales, one way and once.</summary>
    public override void Tween(Transform transform, Action? onEndCallback, TweenParameter parameter, Vector3 start,
        Vector3 target, float time, float delay, TweenMode mode, int cycles, bool callbackOnFinish)
    {
        if (parameter is not (TweenParameter.Scale or TweenParameter.Position))
            return;
        string id;
        if (parameter == TweenParameter.Scale)
        {
            // Scale and LocalMove take only an end, so the start has to be put on the transform
            // first. It therefore shows during the delay too.
            transform.LocalScale = start;
            id = Scale(transform, target, time);
        }
        else
        {
            transform.LocalPosition = start;
            id = LocalMove(transform, target, time);
        }
        SetDelay(id, delay);
        OnComplete(id, onEndCallback);
    }

    /// <summary>
    /// The given id is only the beginning of the real one: with 7 ids handed out, "coin" becomes
    /// "coin8". Later calls need the returned string.
    /// </summary>
    public string CreateSequence(string id, bool intID) => Add(new TweenSequence(NextId(id), plays));

    public string CreateSequence(IReadOnlyList<string>? tweens, int loops)
    {
        var sequence = new TweenSequence(NextId(), plays);
        // Has to be in plays before the loop below, because Append looks the sequence up by its
        // id.
        Add(sequence);
        // Without tweens the sequence comes back empty, ready for Append, and loops is not
        // applied.
        if (tweens is null or { Count: 0 })
            return sequence.Id;
        sequence.Loops = loops;
        foreach (var tween in tweens)
            Append(sequence.Id, tween);
        return sequence.Id;
    }

    public string CreateSequenceComplex(IReadOnlyList<string>? tweens, int loops) => CreateSequence(tweens, loops);

    /// <summary>
    /// A wait is a tween like others, with a motion of its own, so it takes its place in the
    /// sequence in the order of the calls.
    /// </summary>
    public void AppendInterval(string? sequenceID, float time) =>
        Append(sequenceID, Begin(new Motions.Pause(), time));

    public void Append(string? sequenceID, string? id)
    {
        // A play that already has a parent stays where it is, so it can't be played by two
        // sequences. Ids that find nothing, or a sequenceID that belongs to a single tween, change
        // nothing. A sequence may itself be appended to another.
        if (plays.Find(id) is { Parent: null } play && plays.Find(sequenceID) is TweenSequence sequence)
            sequence.Add(play);
    }

    public void Complete(string? id) => Try(id, static play => play.Finish());

    public void Kill(string? id) => plays.Find(id)?.Kill();

    /// <summary>
    /// Counts from the next OnAnimate on and leaves each play's own scale as it is. At 0 the tracks
    /// get frames of no length.
    /// </summary>
    public void GlobalTimeScale(float val) => timeScale = val;

    public void Restart(string? id) => GoTo(id, 0);

    public void GoTo(string? id, float pos)
    {
        Try(id, static play => play.Rewind());
        // Looked up anew, since Try kills a play whose rewind throws, and such a play should not
        // be started again.
        if (plays.Find(id) is { } play)
            plays.StartNextFrame(play, pos);
    }

    // What the setters of others do wrong is no trouble of whoever calls this.
    void Try(string? id, Action<TweenPlay> action)
    {
        if (plays.Find(id) is not { } play)
            return;
        try
        {
            action(play);
        }
        catch (Exception e)
        {
            Log.Exception(e, id);
            // A play that threw once is taken out, so that it doesn't throw again with each frame.
            play.Kill();
        }
    }

    string Begin<TMotion>(TMotion motion, float duration, object? owner = null) where TMotion : struct, IMotion
    {
        // The tween needs its track when it is made, and its row in it before Target is set,
        // because Target is written to the clock in that row. An owner that isn't a SceneThing
        // gives no target, and then nothing but its end or a Kill stops the tween.
        var track = TrackOf<TMotion>();
        var tween = new SingleTween(NextId(), plays, track);
        track.Add(tween, motion, duration);
        tween.Target = owner as SceneThing;
        return Add(tween);
    }

    string Add(TweenPlay play)
    {
        plays.Add(play);
        return play.Id;
    }

    string NextId(string beginning = "") => $"{beginning}{++lastId}";

    /// <summary>
    /// Finds the one track for a motion type or adds it on first use. Tracks stay in the list once
    /// added, so it grows with the number of motion types, not of tweens.
    /// </summary>
    TweenTrack<TMotion> TrackOf<TMotion>() where TMotion : struct, IMotion
    {
        foreach (var track in tracks)
        {
            if (track is TweenTrack<TMotion> match)
                return match;
        }
        var added = new TweenTrack<TMotion>();
        tracks.Add(added);
        return added;
    }

    // What can be asked and set of anything that plays. Only a single tween has a curve and a relative end.

    public float GetDuration(string? id) => plays.Find(id)?.Length ?? 0;

    /// <summary>
    /// The play's own scale alone, without that of its parent or the global one.
    /// </summary>
    public float GetTimeScale(string? id) => plays.Find(id)?.TimeScale ?? 1;

    /// <summary>
    /// A single tween reads this when its delay is over and it begins; set later, it counts only
    /// from the next beginning.
    /// </summary>
    public void SetRelative(string? id, bool rel)
    {
        if (plays.Find(id) is SingleTween tween)
            tween.IsRelative = rel;
    }

    public void SetTarget(string? id, object? target)
    {
        if (plays.Find(id) is { } play && target is SceneThing thing)
            play.Target = thing;
    }

    public void SetEase(string? id, Ease ease)
    {
        if (plays.Find(id) is SingleTween tween)
            tween.Ease = ease;
    }

    /// <summary>
    /// A single tween reads its delay in Start, so a change during a run waits for the next start.
    /// </summary>
    public void SetDelay(string? id, float delay)
    {
        if (plays.Find(id) is { } play)
            play.Delay = delay;
    }

    /// <summary>
    /// For a single tween 0 and 1 both mean one round, and below zero it repeats until it is
    /// stopped. Yoyo with 2 loops goes there and back once.
    /// </summary>
    public void SetLoops(string? id, int loops, LoopType type)
    {
        if (plays.Find(id) is not { } play)
            return;
        play.Loops = loops;
        if (play is SingleTween tween)
            tween.LoopType = type;
    }

    /// <summary>
    /// Replaces the earlier action instead of joining it; null takes it away.
    /// </summary>
    public void OnComplete(string? id, Action? action)
    {
        if (plays.Find(id) is { } play)
            play.Completed = action;
    }

    public void OnStart(string? id, Action? action)
    {
        if (plays.Find(id) is { } play)
            play.Started = action;
    }

    public void SetTimeScale(string? id, float val) => plays.Find(id)?.SetTimeScale(val);

    // What can be tweened: everything ends up as one number, as four or as a turn. The owner, if known, ends the tween.

    public string To(OrvelGetter<double> getter, Action<double> setter, double endValue, float duration) =>
        Numbers(getter, setter, endValue, duration, setter.Target);

    /// <summary>
    /// The owner is taken from the caller's own setter, not from the lambda around it, whose Target
    /// would be a closure and never a SceneThing. A caller's lambda that captures local variables
    /// has a closure as its Target too, so such a tween has no owner; SetTarget can give it one.
    /// </summary>
    public string To(OrvelGetter<float> getter, Action<float> setter, float endValue, float duration) =>
        Numbers(() => getter(), value => setter((float)value), endValue, duration, setter.Target);

    /// <summary>
    /// Rounded, since a cast alone would cut 9.99 down to 9. Halves go to the even number: 2.5
    /// gives 2 and 3.5 gives 4.
    /// </summary>
    public string To(OrvelGetter<int> getter, Action<int> setter, int endValue, float duration) =>
        Numbers(() => getter(), value => setter((int)Math.Round(value)), endValue, duration, setter.Target);

    public string To(OrvelGetter<uint> getter, Action<uint> setter, uint endValue, float duration) =>
        Numbers(() => getter(), value => setter((uint)Math.Round(value)), endValue, duration, setter.Target);

    public string To(OrvelGetter<string> getter, Action<string> setter, string endValue, float duration)
    {
        // Filled by the getter once the motion asks for its start, so the text replaced is the one
        // of that moment. The tween itself only runs from 0 to 1.
        var old = "";
        return Numbers(Begin, Write, 1, duration, setter.Target);

        double Begin()
        {
            old = getter();
            return 0;
        }

        void Write(double part)
        {
            // Writes the new text over the old from the left: at 0.5, "HELLO" over "abcdef" gives
            // 2 letters and so "HEcdef". The clamp is needed because a curve or further rounds may
            // leave the range from 0 to 1, and Math.Min because the old text may be the shorter
            // one. From 1 on the rest of the old text is dropped.
            var written = (int)(Math.Clamp(part, 0, 1) * endValue.Length);
            setter(endValue[..written] + (part < 1 ? old[Math.Min(written, old.Length)..] : ""));
        }
    }

    /// <summary>
    /// Shorter vectors are filled up with zeros, so that they can share the motion for four
    /// numbers; the setter drops the filling again.
    /// </summary>
    public string To(OrvelGetter<Vector2> getter, Action<Vector2> setter, Vector2 endValue, float duration) =>
        Vectors(() => new(getter(), 0, 0), value => setter(value.AsVector2()), new(endValue, 0, 0), duration, setter.Target);

    public string To(OrvelGetter<Vector3> getter, Action<Vector3> setter, Vector3 endValue, float duration) =>
        Vectors(() => new(getter(), 0), value => setter(value.AsVector3()), new(endValue, 0), duration, setter.Target);

    public string To(OrvelGetter<Vector4> getter, Action<Vector4> setter, Vector4 endValue, float duration) =>
        Vectors(getter, setter, endValue, duration, setter.Target);

    public string To(OrvelGetter<Color> getter, Action<Color> setter, Color endValue, float duration) =>
        Vectors(() => getter().ToVector(), value => setter(Color.FromVector(value)), endValue.ToVector(), duration, setter.Target);

    public string To(OrvelGetter<Rect> getter, Action<Rect> setter, Rect endValue, float duration)
    {
        return Vectors(() => Sides(getter()), value => setter(new Rect(value.X, value.Y, value.Z, value.W)), Sides(endValue),
            duration, setter.Target);

        static Vector4 Sides(Rect rect) => new(rect.X, rect.Y, rect.Width, rect.Height);
    }

    public string To(OrvelGetter<Margins> getter, Action<Margins> setter, Margins endValue, float duration)
    {
        return Vectors(() => Sides(getter()), value => setter(new Margins(value.X, value.Y, value.Z, value.W)), Sides(endValue),
            duration, setter.Target);

        // This order has to match the arguments of new Margins above, or sides would change
        // places.
        static Vector4 Sides(Margins margins) => new(margins.Left, margins.Top, margins.Right, margins.Bottom);
    }

    public string To(OrvelGetter<Quaternion> getter, Action<Quaternion> setter, Vector3 endValue, float duration) =>
        Turns(getter, setter, endValue, duration, RotateMode.Fast, setter.Target);

    /// <summary>
    /// Snapping rounds what is written, on each axis: (1.4, 2.6, 0) becomes (1, 3, 0). That takes a
    /// setter of its own, so it goes by way of Vectors and not by the motion for plain moves.
    /// </summary>
    public string LocalMove(Transform target, Vector3 endValue, float duration, bool snapping = false) => snapping
        ? Vectors(() => new(target.LocalPosition, 0), value => target.LocalPosition = Vector3.Round(value.AsVector3()),
            new(endValue, 0), duration, target)
        : Begin(new Motions.LocalMove(target, endValue), duration, target);

    public string LocalMoveX(Transform target, float endValue, float duration, bool snapping = false) =>
        LocalMove(target, Vector3.UnitX, endValue, duration, snapping);

    public string LocalMoveY(Transform target, float endValue, float duration, bool snapping = false) =>
        LocalMove(target, Vector3.UnitY, endValue, duration, snapping);

    public string LocalMoveZ(Transform target, float endValue, float duration, bool snapping = false) =>
        LocalMove(target, Vector3.UnitZ, endValue, duration, snapping);

    public string Scale(Transform target, Vector3 endValue, float duration) =>
        Vectors(() => new(target.LocalScale, 0), value => target.LocalScale = value.AsVector3(), new(endValue, 0), duration, target);

    public string ScaleX(Transform target, float endValue, float duration) => Scale(target, Vector3.UnitX, endValue, duration);

    public string ScaleY(Transform target, float endValue, float duration) => Scale(target, Vector3.UnitY, endValue, duration);

    public string ScaleZ(Transform target, float endValue, float duration) => Scale(target, Vector3.UnitZ, endValue, duration);

    public string Rotate(Transform target, Vector3 endValue, float duration, RotateMode mode = RotateMode.Fast) =>
        Turns(() => target.Rotation, value => target.Rotation = value, endValue, duration, mode, target);

    public string LocalRotate(Transform target, Vector3 endValue, float duration, RotateMode mode = RotateMode.Fast) =>
        Turns(() => target.LocalRotation, value => target.LocalRotation = value, endValue, duration, mode, target);

    // One axis alone: what happens to the others meanwhile stays.
    string LocalMove(Transform target, Vector3 axis, float end, float duration, bool snapping) => Numbers(
        () => Vector3.Dot(target.LocalPosition, axis),
        value => target.LocalPosition = With(target.LocalPosition, axis, snapping ? MathF.Round((float)value) : (float)value),
        end, duration, target);

    /// <summary>
    /// The dot product with a unit axis picks one number out: (1, 2, 3) with UnitY gives 2. The
    /// setter reads the scale anew with each write, so tweens on two axes of one transform can run
    /// side by side.
    /// </summary>
    string Scale(Transform target, Vector3 axis, float end, float duration) => Numbers(
        () => Vector3.Dot(target.LocalScale, axis),
        value => target.LocalScale = With(target.LocalScale, axis, (float)value), end, duration, target);

    /// <summary>
    /// Works only for an axis made of one 1 and two 0s. With (1, 2, 3), UnitY and 5, the first part
    /// leaves (1, 0, 3), the second adds (0, 5, 0), and the result is (1, 5, 3).
    /// </summary>
    static Vector3 With(Vector3 vector, Vector3 axis, float value) => vector * (Vector3.One - axis) + axis * value;

    string Numbers(OrvelGetter<double> getter, Action<double> setter, double end, float duration, object? owner) =>
        Begin(new Motions.Numbers(getter, setter, end), duration, owner);

    string Vectors(OrvelGetter<Vector4> getter, Action<Vector4> setter, Vector4 end, float duration, object? owner) =>
        Begin(new Motions.Vectors(getter, setter, end), duration, owner);

    string Turns(OrvelGetter<Quaternion> getter, Action<Quaternion> setter, Vector3 end, float duration, RotateMode mode,
        object? owner) => Begin(new Motions.Turns(getter, setter, end, mode), duration, owner);
}
