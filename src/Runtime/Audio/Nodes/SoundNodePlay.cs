using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Where a designed sound begins. It knows what of it still plays.</summary>
public sealed class SoundNodePlay : SoundNodeSimple
{
    /// <summary>A sound as one object, to be copied when it is played: all nodes hang on it.</summary>
    public static SoundNodePlay Of(string name, SoundNodeBase first)
    {
        var play = new SoundNodePlay { Output = first };
        var tree = new SceneObject(name) { play };
        Hang(first, tree);
        return play;
    }

    public override List<SoundSource>? Play(Vector3 position) => Play("", null, position);

    /// <summary>One that goes on and on is never started twice: nobody could stop the first any more.</summary>
    public override List<SoundSource>? Play(string id, Transform? transform, Vector3 position)
    {
        if (Output is null)
        {
            Log.Error($"Output '{Name}' is null! {Sources?.Count ?? 0}", this);
            return null;
        }
        if (Sources?.Exists(static source => source.IsAlive() && source is { Loops: true, IsPlaying: true }) == true)
        {
            DebugTools.Error(this, DebugSubject.SubjectF, "Sources '{0}' is not null!", Name);
            return Sources;
        }
        Sources = Output.Play(id, transform, position);
        foreach (var source in Sources ?? [])
            Coroutines?.StartStaticCoroutine(source, ForgetWhenOver(source, Sources!));
        return Sources;
    }

    static void Hang(SoundNodeBase node, SceneObject tree)
    {
        tree.Add(node);
        foreach (var next in node.Next)
            Hang(next, tree);
    }

    // The library lends its sources again as soon as they have stopped: a later stop must not reach those.
    IEnumerator<Wait> ForgetWhenOver(SoundSource source, List<SoundSource> played)
    {
        do
            yield return Wait.Frame;
        while (!IsOver(source));
        played.Remove(source);
        Forget(source);
    }
}
