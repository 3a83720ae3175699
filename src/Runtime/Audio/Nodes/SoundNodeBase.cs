using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// A part of a designed sound: it plays what comes after it and changes how that sounds. What is written inside is
/// heard first: <c>new SoundNodeRandomPitch { Output = new SoundNodeSource { SoundId = 12 } }</c>.
/// </summary>
public abstract class SoundNodeBase : NodeBase
{
    /// <summary>Has ended or was stopped. One that is paused, as by a delay, is not over.</summary>
    protected static readonly Predicate<SoundSource> IsOver =
        static source => !source.IsAlive() || source is { IsPlaying: false, IsPaused: false };

    /// <summary>Those of its latest play, which along a chain are the same; at its end, all that still sound.</summary>
    [NotAuthored]
    public List<SoundSource>? Sources { get; protected set; }

    /// <summary>The nodes that this one plays.</summary>
    internal virtual IEnumerable<SoundNodeBase> Next => [];

    /// <summary>Null when nothing plays.</summary>
    public abstract List<SoundSource>? Play(Vector3 position);

    /// <summary>For nodes that have several sounds, or hang what they play below something.</summary>
    public virtual List<SoundSource>? Play(string id, Transform? transform, Vector3 position) => Play(position);

    /// <summary>Tells the nodes that listen to that name a new value, such as the speed of a car.</summary>
    public abstract void UpdateParameter(string id, float value);

    public virtual void UpdateParameter(string soundId, string id, float value) => UpdateParameter(id, value);

    public virtual void Stop(string soundId, params object?[] parameters) => Stop(parameters);

    public virtual void Stop(params object?[] parameters)
    {
        foreach (var source in Sources ?? [])
            source.Alive()?.Stop();
        Sources?.Clear();
    }

    /// <summary>The source has stopped, or somebody else looks after it: from now on it is none of this sound's.</summary>
    internal virtual void Forget(SoundSource source) => Sources?.Remove(source);

    // What ends by itself may ring out: all who play an event of a container share one living copy of it, and it leaves
    // with whoever was the first.
    protected override void OnDestroy()
    {
        foreach (var source in Sources ?? [])
        {
            if (source.IsAlive() && (source.Loops || source.IsPaused))
                source.Stop();
        }
    }
}

/// <summary>Plays one other node and works on the sources that it answers.</summary>
public abstract class SoundNodeSimple : SoundNodeBase
{
    /// <summary>The next node on the way to the sources.</summary>
    public SoundNodeBase? Output { get; set; }

    internal override IEnumerable<SoundNodeBase> Next => Output is null ? [] : [Output];

    public override void UpdateParameter(string id, float value) => Output?.UpdateParameter(id, value);

    public override void Stop(params object?[] parameters)
    {
        base.Stop(parameters);
        Output?.Stop(parameters);
    }

    internal override void Forget(SoundSource source)
    {
        base.Forget(source);
        Output?.Forget(source);
    }
}

/// <summary>Chooses among several nodes, or plays them all.</summary>
public abstract class SoundNodeList : SoundNodeBase
{
    public List<SoundNodeBase> Events { get; } = [];

    internal override IEnumerable<SoundNodeBase> Next => Events;

    protected bool HasEvents
    {
        get
        {
            if (Events.Count == 0)
                Log.Error($"{Name} events is null!", this);
            return Events.Count > 0;
        }
    }

    public override void UpdateParameter(string id, float value)
    {
        foreach (var node in Events)
            node.UpdateParameter(id, value);
    }

    public override void Stop(params object?[] parameters)
    {
        base.Stop(parameters);
        foreach (var node in Events)
            node.Stop(parameters);
    }

    internal override void Forget(SoundSource source)
    {
        base.Forget(source);
        foreach (var node in Events)
            node.Forget(source);
    }
}
