namespace Fairground.Fusemark;

/// <summary>A double click must not cost twice as much, nor buy what has come up in the place of what was bought.</summary>
static class DoubleClick
{
    /// <summary>Desktops wait as long for the second click.</summary>
    const double Seconds = 0.5;

    static readonly PerRun<double> end = new(() => 0);

    /// <summary>To be asked before anything but gold is paid: that goes as fast as one taps.</summary>
    public static bool IsSecond()
    {
        if (Time.UnscaledNow < end.Value)
            return true;
        end.Value = Time.UnscaledNow + Seconds;
        return false;
    }
}
