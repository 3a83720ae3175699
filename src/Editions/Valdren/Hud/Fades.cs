namespace Fairground.Valdren;

/// <summary>The windows of this game fade by themselves, in the same time on slow machines.</summary>
static class Fades
{
    public static IEnumerator<Wait> Fade(CanvasGroup? group, bool hides, float seconds)
    {
        if (group is null)
            yield break;
        group.IsFadingOut = hides;
        try
        {
            for (var time = 0f; time < seconds; time += Time.Delta)
            {
                group.Alpha = hides ? 1 - time / seconds : time / seconds;
                yield return Wait.Frame;
            }
            group.Alpha = hides ? 0 : 1;
        }
        finally
        {
            group.IsFadingOut = false;
        }
    }
}
