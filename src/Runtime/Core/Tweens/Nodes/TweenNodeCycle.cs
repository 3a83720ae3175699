namespace Fairground.Runtime;

/// <summary>Plays its output again and again, with a frame in between. No game uses it yet.</summary>
public sealed class TweenNodeCycle : TweenNodeSimple
{
    /// <summary>How often in all; 0 and below is without end.</summary>
    public int Cycles { get; set; } = -1;

    public override List<TweenNodeBase> Play(params object?[] parameters)
    {
        Output?.WhenComplete(OnEndComplete);
        return Output?.Play(parameters) ?? [];
    }

    void OnEndComplete(TweenNodeBase node)
    {
        if (Cycles-- != 1)
            Coroutines?.StartStaticCoroutine(this, PlayAgain());
    }

    IEnumerator<Wait> PlayAgain()
    {
        yield return Wait.Frame;
        Play();
    }
}
