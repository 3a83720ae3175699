namespace Fairground.Runtime;

/// <summary>For pages that come amid a fight or a drive. Nobody stops at once, so they wait longer than after a click.</summary>
public static class AfterFight
{
    const float CalmSeconds = 1;

    /// <summary>Whoever still taps or fires as in the fight decides nothing by it: he can choose a second later.</summary>
    /// <param name="letChoose">Is told at once that he can't, and then that he can.</param>
    public static void ChooseCalmly(this Window window, Action<bool> letChoose)
    {
        letChoose(false);
        window.Run(LetChooseSoon(letChoose));
    }

    static IEnumerator<Wait> LetChooseSoon(Action<bool> letChoose)
    {
        yield return Wait.RealSeconds(CalmSeconds);
        letChoose(true);
    }
}
