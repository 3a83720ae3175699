namespace Fairground.Runtime;

/// <summary>
/// A double click must not cost twice as much, nor pay for what has come up under the finger: a window, or another row of a shop.
/// </summary>
public static class DoubleClick
{
    /// <summary>Desktops wait as long for the second click.</summary>
    const double Seconds = 0.5;

    static readonly PerRun<double> end = new(() => 0);

    /// <summary>Something has come up, and whoever clicks now meant what lay there before. Windows say so by themselves.</summary>
    public static void Begin() => end.Value = Time.UnscaledNow + Seconds;

    /// <summary>
    /// To be asked before anything is paid, but for what is earned by tapping: that goes as fast as one taps. However often
    /// somebody clicks in a row, he has bought one thing.
    /// </summary>
    public static bool IsSecond()
    {
        var isSecond = Time.UnscaledNow < end.Value;
        Begin();
        return isSecond;
    }
}
