namespace Fairground.Rookmere;

/// <summary>On the square of the menu the leader greets whoever comes, and now and then again.</summary>
public sealed class Greeting : BehaviourBase
{
    const float First = 1.2f, Pause = 9;

    protected override void OnStart() => Run(Greet());

    static IEnumerator<Wait> Greet()
    {
        yield return Wait.Seconds(First);
        while (true)
        {
            (GameManager as GameManagerPellix)?.Greet();
            yield return Wait.Seconds(Pause);
        }
    }
}
