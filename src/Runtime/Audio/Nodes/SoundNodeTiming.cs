using System.Numerics;

namespace Fairground.Runtime;

// Delays and repeats go by the clock of sounds, which a slowed or paused game doesn't slow down.

/// <summary>Everything begins a moment later. No game uses it yet.</summary>
public sealed class SoundNodeDelay : SoundNodeSimple
{
    /// <summary>Seconds, less than one: the library takes back what is silent for longer.</summary>
    public MinMaxRandomize Delay { get; set; } = new(0.05f, 0.1f);

    public override List<SoundSource>? Play(Vector3 position)
    {
        if (Output is null)
        {
            Log.Error($"{Name} sound event is null!", this);
            return null;
        }
        Sources = Output.Play(position);
        if (Sources is null)
            return null;
        foreach (var source in Sources)
            source.Pause();
        // Each play waits for itself: the next shot may come before this one is heard.
        var wait = Begin(Sources, Delay.Random);
        Coroutines?.StartStaticCoroutine(wait, wait);
        return Sources;
    }

    static IEnumerator<Wait> Begin(List<SoundSource> sources, float delay)
    {
        yield return Wait.RealSeconds(delay);
        // What is no longer paused was stopped meanwhile.
        foreach (var source in sources)
        {
            if (source.IsAlive() && source.IsPaused)
                source.Play();
        }
    }
}

/// <summary>Plays again whenever the longest of the sounds has ended, until it is stopped. No game uses it yet.</summary>
public sealed class SoundNodeRepeater : SoundNodeSimple
{
    public override List<SoundSource>? Play(Vector3 position)
    {
        Sources = Output?.Play(position);
        if (Sources is not null)
            Coroutines?.StartStaticCoroutine(this, PlayAgain(position));
        return Sources;
    }

    public override void Stop(params object?[] parameters)
    {
        Coroutines?.StopStaticCoroutine(this);
        base.Stop(parameters);
    }

    protected override void OnDestroy()
    {
        Coroutines?.StopStaticCoroutine(this);
        base.OnDestroy();
    }

    IEnumerator<Wait> PlayAgain(Vector3 position)
    {
        while (true)
        {
            yield return Wait.RealSeconds(Sources?.Max(static source => source.Alive()?.Clip?.Length) ?? 0);
            Sources = Output?.Play(position);
        }
    }
}
