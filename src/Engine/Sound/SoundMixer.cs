using System.Collections;

namespace Fairground.Engine;

/// <summary>
/// Groups of sounds with a common volume, one inside the other. Options set the volumes by the names under which
/// the groups expose them.
/// </summary>
[Shared]
public sealed class SoundMixer : IEnumerable
{
    readonly List<SoundGroup> groups = [];

    public void Add(SoundGroup group)
    {
        group.Mixer = this;
        groups.Add(group);
        foreach (var inner in group.Groups)
            Add(inner);
    }

    public SoundGroup? Group(string name) => groups.Find(group => group.Name == name);

    /// <summary>Decibels: 0 changes nothing, -184 is silence. False when no group exposes that name.</summary>
    public bool Set(string parameter, float decibels)
    {
        var found = groups.Find(group => group.Parameter == parameter);
        if (found is not null)
            found.Decibels = decibels;
        return found is not null;
    }

    /// <summary>Null when no group exposes that name.</summary>
    public float? Get(string parameter) => groups.Find(group => group.Parameter == parameter)?.Decibels;

    IEnumerator IEnumerable.GetEnumerator() => groups.GetEnumerator();
}

/// <summary>Sounds that are made louder or softer together, with all groups inside.</summary>
[Shared]
public sealed class SoundGroup(string name, string? parameter = null) : IEnumerable
{
    /// <summary>What is left of it while it steps back: 12 decibels less.</summary>
    const float InTheBackground = 0.25f;

    const float SecondsToReturn = 1;

    readonly List<SoundGroup> groups = [];
    SoundGroup? outer;
    float decibels;
    float ownGain = 1;
    double returnsAt = double.NegativeInfinity;

    public string Name => name;

    /// <summary>The name by which options reach its volume; null when they don't.</summary>
    public string? Parameter => parameter;

    public SoundMixer? Mixer { get; internal set; }

    public float Decibels
    {
        get => decibels;
        set
        {
            decibels = value;
            ownGain = MathF.Pow(10, value / 20);
        }
    }

    /// <summary>What a sample is multiplied by, outer groups included.</summary>
    internal float Gain => ownGain * Presence * (outer?.Gain ?? 1);

    float Presence => float.Lerp(InTheBackground, 1, Math.Clamp((float)(Audio.Now - returnsAt) / SecondsToReturn, 0, 1));

    internal List<SoundGroup> Groups => groups;

    /// <summary>Makes room for something greater, so long, and then comes back slowly.</summary>
    public void StepBack(float seconds) => returnsAt = Math.Max(returnsAt, Audio.Now + seconds);

    public void Add(SoundGroup inner)
    {
        inner.outer = this;
        groups.Add(inner);
        Mixer?.Add(inner);
    }

    IEnumerator IEnumerable.GetEnumerator() => groups.GetEnumerator();

    public override string ToString() => name;
}
