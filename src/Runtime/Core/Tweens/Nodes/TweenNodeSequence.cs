namespace Fairground.Runtime;

/// <summary>Plays chains one after the other: the next begins when the first node of the present one ends. No game uses it yet.</summary>
public sealed class TweenNodeSequence : TweenNodeBase
{
    readonly Queue<TweenNodePlay> playlist = [];
    List<TweenNodeBase> playing = [];

    public List<TweenNodePlay> Output { get; } = [];

    public override List<TweenNodeBase> Play(params object?[] parameters)
    {
        playlist.Clear();
        foreach (var node in Output)
            playlist.Enqueue(node);
        return PlayNext();
    }

    List<TweenNodeBase> PlayNext()
    {
        if (!playlist.TryDequeue(out var next))
        {
            End();
            return [];
        }
        playing = [.. next.Chain];
        next.WhenComplete(OnComleteOtherNode);
        return next.Play();
    }

    // Others of an earlier chain may end later.
    void OnComleteOtherNode(TweenNodeBase node)
    {
        if (playing.Contains(node))
            PlayNext();
    }
}
