namespace Fairground.Runtime;

static class LogText
{
    /// <summary>
    /// Fills in the arguments. Without any the text stays as it is, braces and all; false when they don't fit.
    /// </summary>
    public static bool TryFormat(string format, object?[] arguments, out string text)
    {
        text = format;
        if (arguments.Length == 0)
            return true;
        try
        {
            text = string.Format(format, arguments);
            return true;
        }
        catch (FormatException)
        {
            return false;
        }
    }
}
