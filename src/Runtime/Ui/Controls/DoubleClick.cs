namespace Fairground.Runtime;

/// <summary>
/// A double click must not cost twice as much, nor pay for what has come up under the finger: another row of a shop, or a window.
/// </summary>
public static class DoubleClick
{
    /// <summary>Desktops wait as long for the second click.</summary>
    const double Seconds = 0.5;

    static readonly PerRun<double> end = new(() => 0);

    /// <summary>Something has come up that can be paid for: whoever clicks now meant what lay there before.</summary>
    public static void Begin() => end.Value = Time.UnscaledNow + Seconds;

    /// <summary>To be asked before anything is paid but what is earned by tapping: that goes as fast as one taps.</summary>
    public static bool IsSecond()
    {
        if (Time.UnscaledNow < end.Value)
            return true;
        Begin();
        return false;
    }
}
