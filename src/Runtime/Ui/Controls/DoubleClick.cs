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

    static readonly PerRun<(double End, Vector2 Place)> last = new(() => default);

    static bool HasMoved =>
        Vector2.Distance(Input.MousePosition, last.Value.Place) > SamePlace * Math.Min(Display.Size.X, Display.Size.Y);

    /// <summary>Something has come up, and whoever clicks now meant what lay there before. Windows say so by themselves.</summary>
    public static void Begin() => Rest(Time.UnscaledNow);

    /// <summary>
    /// To be asked before anything is paid, but for what is earned by tapping: that goes as fast as one taps. However often
    /// somebody clicks in a row, he has bought one thing.
    /// </summary>
    public static bool IsSecond()
    {
        if (Time.UnscaledNow < last.Value.End)
            return true;
        Begin();
        return false;
    }

    /// <summary>
    /// In each frame. A click in the same place belongs to those in a row, whatever it hits. Who has gone to another place was only
    /// too quick: he tries again at once, and that counts.
    /// </summary>
    internal static void Follow()
    {
        var acts = Time.UnscaledNow + SecondsToAct;
        if (Input.WentDown(Key.MouseLeft) && acts < last.Value.End && !HasMoved)
            Rest(acts);
    }

    static void Rest(double from) => last.Value = (from + Seconds, Input.MousePosition);
}
