using System.Collections;

namespace Fairground.Fusemark;

/// <summary>Numbers that grow by equal factors between the levels for which they are given.</summary>
sealed class Curve : IEnumerable
{
    readonly SortedList<double, double> points = [];

    public double this[double level] { set => points[level] = value; }

    /// <summary>Two digits and zeros: what players read as a price.</summary>
    public static double Neat(double value)
    {
        var scale = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(Math.Max(1, value))) - 1));
        return Math.Max(1, Math.Round(value / scale) * scale);
    }

    public double At(double level)
    {
        var above = points.Keys.ToList().FindIndex(key => key >= level);
        if (above <= 0)
            return points.Values[above < 0 ? ^1 : 0];
        var (from, to) = (points.Keys[above - 1], points.Keys[above]);
        var (low, high) = (points.Values[above - 1], points.Values[above]);
        return low * Math.Pow(high / low, (level - from) / (to - from));
    }

    IEnumerator IEnumerable.GetEnumerator() => points.GetEnumerator();
}
