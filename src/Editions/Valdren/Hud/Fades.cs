namespace Fairground.Valdren;

/// <summary>The windows of this game fade by themselves, in even steps.</summary>
static class Fades
{
    public static IEnumerator<Wait> Fade(CanvasGroup? group, bool hides, float seconds)
    {
        if (group is null)
            yield break;
        group.IsFadingOut = hides;
        try
        {
            var steps = seconds / Time.Step;
            for (var step = 0; step < steps; step++)
            {
                yield return Wait.Seconds(Time.Step);
                group.Alpha = hides ? 1 - step / steps : step / steps;
            }
            group.Alpha = hides ? 0 : 1;
        }
        finally
        {
            group.IsFadingOut = false;
        }
    }
}
