namespace Fairground.Runtime;

public static partial class ExtensionMethods
{
    /// <summary>
    /// Keeps balances that grow for months within the numbers that files can hold: the largest of them in place of
    /// infinity, and nothing in place of what is no number.
    /// </summary>
    public static double Finite(this double value) =>
        double.IsNaN(value) ? 0 : Math.Clamp(value, double.MinValue, double.MaxValue);
}
