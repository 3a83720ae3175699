using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// The games' tweens. They run before all animators, and go on while their target is inactive: a pressed button
/// acts though its window has closed.
/// </summary>
[UpdateOrder(int.MinValue)]
public sealed partial class TweenEngineAPI : TweenAnimationBase, ITweenAnimation
{
    readonly TweenQueue plays = new();
    readonly List<TweenTrack> tracks = [];
    long lastId;
    float timeScale = 1;

    public override StaticType StaticType => StaticType.TweenEngine;

    protected override void OnAnimate()
    {
        plays.StartWaiting();
        for (var i = 0; i < tracks.Count; i++)
            tracks[i].Advance(Time.Delta * timeScale);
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

    public string CreateSequence(string id, bool intID) => Add(new TweenSequence(NextId(id), plays));

    public string CreateSequence(IReadOnlyList<string>? tweens, int loops)
    {
        var sequence = new TweenSequence(NextId(), plays);
        Add(sequence);
        if (tweens is null or { Count: 0 })
            return sequence.Id;
        sequence.Loops = loops;
        foreach (var tween in tweens)
            Append(sequence.Id, tween);
        return sequence.Id;
    }

    public string CreateSequenceComplex(IReadOnlyList<string>? tweens, int loops) => CreateSequence(tweens, loops);

    public void AppendInterval(string? sequenceID, float time) =>
        Append(sequenceID, Begin(new Motions.Pause(), time));

    public void Append(string? sequenceID, string? id)
    {
        if (plays.Find(id) is { Parent: null } play && plays.Find(sequenceID) is TweenSequence sequence)
            sequence.Add(play);
    }

    public void Complete(string? id) => Try(id, static play => play.Finish());

    public void Kill(string? id) => plays.Find(id)?.Kill();

    public void GlobalTimeScale(float val) => timeScale = val;

    public void Restart(string? id) => GoTo(id, 0);

    public void GoTo(string? id, float pos)
    {
        Try(id, static play => play.Rewind());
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
            play.Kill();
        }
    }

    string Begin<TMotion>(TMotion motion, float duration, object? owner = null) where TMotion : struct, IMotion
    {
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
}
