using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Plays one of its events, and none that it has played just before. No game uses it yet.</summary>
public sealed class SoundNodeRandomContainer : SoundNodeList
{
    readonly List<SoundNodeBase> denyEvents = [];

    /// <summary>How many picks in a row differ; see <see cref="RandomPick"/>.</summary>
    public int UniqueRandomElementsCount { get; set; } = 1;

    public override List<SoundSource>? Play(Vector3 position) => Sources = HasEvents ? GetTrueRandom()!.Play(position) : null;

    public SoundNodeBase? GetTrueRandom() => RandomPick.Draw(Events, denyEvents, UniqueRandomElementsCount);
}

/// <summary>Plays its events in turn, one each time. No game uses it yet.</summary>
public sealed class SoundNodeSequenceContainer : SoundNodeList
{
    int index;
    double lastPlayTime;

    /// <summary>After a pause of so many seconds it begins with the first again; never when it isn't above 0.</summary>
    public float TimeToResetSequence { get; set; } = -1;

    public override List<SoundSource>? Play(Vector3 position)
    {
        if (!HasEvents)
            return Sources = null;
        if (TimeToResetSequence > 0 && Time.Now - lastPlayTime > TimeToResetSequence)
            index = 0;
        lastPlayTime = Time.Now;
        if (index >= Events.Count)
            index = 0;
        return Sources = Events[index++].Play(position);
    }
}

/// <summary>Plays all its events together.</summary>
public sealed class SoundNodeBlendContainer : SoundNodeList
{
    public override List<SoundSource> Play(Vector3 position)
    {
        var all = new List<SoundSource>();
        foreach (var node in Events)
            all.AddRange(node.Play(position) ?? []);
        return Sources = all;
    }
}
