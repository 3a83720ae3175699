using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// A double click must not cost twice as much, nor pay for what has come up under the finger: a window, or another row of a shop.
/// </summary>
public static class DoubleClick
{
    /// <summary>Desktops wait as long for the second click.</summary>
    const double Seconds = 0.5;

    /// <summary>Part of the window's shorter side. A hand that clicks on and on stays nearer, and the next price is farther away.</summary>
    const float SamePlace = 0.08f;

    /// <summary>From a press to what it does, at least: the button moves first.</summary>
    const double SecondsToAct = 2 * TweenExtensions.PressSeconds;

    static readonly PerRun<Row> row = new(() => new());
    static readonly PerRun<double> restsUntil = new(() => 0);

    /// <summary>Something has come up, and whoever clicks now meant what lay there before. Windows say so by themselves.</summary>
    public static void Begin()
    {
        restsUntil.Value = Time.UnscaledNow + Seconds;
        row.Value.IsSpent = true;
    }

    /// <summary>
    /// To be asked before anything is paid, but for what is earned by tapping: that goes as fast as one taps. However often
    /// somebody clicks in a row, he has bought one thing.
    /// </summary>
    public static bool IsSecond()
    {
        if (Time.UnscaledNow < restsUntil.Value || row.Value.IsSpent)
            return true;
        row.Value.Spend();
        return false;
    }

    /// <summary>In each frame: a click that hits nothing is one of a row as well.</summary>
    internal static void Follow()
    {
        if (Input.Touches is [{ Phase: TouchPhase.Began } finger, ..])
            row.Value.Add(finger.Start);
    }

    /// <summary>Clicks in the same place, each soon after the one before.</summary>
    sealed class Row
    {
        Vector2 place;
        double began, end;

        /// <summary>It has bought something, or a window has come up: it pays for nothing more.</summary>
        public bool IsSpent { get => field && Time.UnscaledNow < end; set; }

        public void Add(Vector2 click)
        {
            var now = Time.UnscaledNow;
            if (now >= end || Vector2.Distance(click, place) > SamePlace * Math.Min(Display.Size.X, Display.Size.Y))
                (began, IsSpent) = (now, false);
            (place, end) = (click, now + Seconds);
        }

        public void Spend()
        {
            var pressed = Time.UnscaledNow - SecondsToAct;
            // Keys press buttons as well, and are no clicks.
            if (Time.UnscaledNow >= end)
                end = pressed + Seconds;
            // What he has pressed elsewhere, just before, is none of this row.
            IsSpent = pressed >= began;
        }
    }
}
