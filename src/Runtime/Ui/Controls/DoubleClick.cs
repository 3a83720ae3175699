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

    /// <summary>From a press to what it does: the button moves first.</summary>
    const double SecondsToAct = 0.1;

    static readonly PerRun<Row> row = new(() => new());

    /// <summary>Something has come up, and whoever clicks now meant what lay there before. Windows say so by themselves.</summary>
    public static void Begin() => row.Value.Rest(everywhere: true);

    /// <summary>
    /// To be asked before anything is paid, but for what is earned by tapping: that goes as fast as one taps. However often
    /// somebody clicks in a row, he has bought one thing.
    /// </summary>
    public static bool IsSecond()
    {
        var isSecond = row.Value.Rests;
        if (!isSecond)
            row.Value.Rest(everywhere: false);
        return isSecond;
    }

    /// <summary>In each frame: a click that hits nothing is one of a row as well.</summary>
    internal static void Follow()
    {
        if (Input.WentDown(Key.MouseLeft))
            row.Value.Add(Input.MousePosition);
    }

    /// <summary>Clicks in the same place, none of which pays for anything but the first.</summary>
    sealed class Row
    {
        Vector2 place, lastClick;
        double restsHereUntil, restsUntil;
        bool goesOn;

        public bool Rests => Time.UnscaledNow < restsUntil || (goesOn && Time.UnscaledNow < restsHereUntil);

        public void Rest(bool everywhere)
        {
            (place, goesOn, restsHereUntil) = (lastClick, true, Time.UnscaledNow + Seconds);
            if (everywhere)
                restsUntil = restsHereUntil;
        }

        public void Add(Vector2 click)
        {
            lastClick = click;
            goesOn = Vector2.Distance(click, place) <= SamePlace * Math.Min(Display.Size.X, Display.Size.Y);
            var acts = Time.UnscaledNow + SecondsToAct;
            if (goesOn && acts < restsHereUntil)
                restsHereUntil = acts + Seconds;
        }
    }
}
