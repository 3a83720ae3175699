/*
 * Splits a message at its opening brackets and gives the first bracketed part the first colour,
 * the second the second, and so on; the brackets themselves are not written.
 */
using System.Text;

namespace Fairground.Runtime;

/// <summary>Log lines whose parts in [brackets] get a colour each.</summary>
public static class ColoredDebug
{
    public static void Log(string msg, object? context, RichColor color) =>
        Log($"[{msg}]", context, [color.ToStringColor()]);

    public static void Log(string msg, object? context, IReadOnlyList<string> colors)
    {
        var parts = msg.Split('[');
        // Too few colours would break the indexing below, so the whole line takes the first one,
        // or none.
        if (colors.Count < parts.Length - 1)
        {
            Engine.Log.Info($"Parts: {parts.Length}; Colors: {colors.Count}");
            Engine.Log.Info(colors.Count > 0 ? msg.Color(colors[0]) : msg, context);
            return;
        }
        var line = new StringBuilder(parts[0]);
        for (var i = 1; i < parts.Length; i++)
        {
            // "hit [red] now" leaves "red] now" here: "red" is coloured and " now" follows plain.
            var pieces = parts[i].Split(']');
            line.Append(pieces[0].Color(colors[i - 1])).Append(pieces.ElementAtOrDefault(1));
        }
        Engine.Log.Info(line.ToString(), context);
    }
}
