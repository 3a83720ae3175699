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

    static readonly PerRun<(double End, Vector2 Place)> last = new(() => default);

    /// <summary>Something has come up, and whoever clicks now meant what lay there before. Windows say so by themselves.</summary>
    public static void Begin() => last.Value = (Time.UnscaledNow + Seconds, Input.MousePosition);

    /// <summary>
    /// To be asked before anything is paid, but for what is earned by tapping: that goes as fast as one taps. However often
    /// somebody clicks in a row, he has bought one thing.
    /// </summary>
    public static bool IsSecond()
    {
        var isSecond = Time.UnscaledNow < last.Value.End;
        // Who has gone to another place since was only too quick: he tries again at once, and that counts.
        if (!isSecond || !HasMoved)
            Begin();
        return isSecond;
    }

    static bool HasMoved =>
        Vector2.Distance(Input.MousePosition, last.Value.Place) > SamePlace * Math.Min(Display.Size.X, Display.Size.Y);
}
