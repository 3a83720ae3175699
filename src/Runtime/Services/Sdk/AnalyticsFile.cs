/*
 * Keeps the log in memory as one text, read from the file at first use; each Add appends a line,
 * trims the text if need be and writes the whole of it back.
 */
namespace Fairground.Runtime;

/// <summary>What was counted lately, one JSON object a line. The oldest half goes when there is too much.</summary>
static class AnalyticsFile
{
    public const string Path = "analytics.jsonl";
    public const int Longest = 100_000;

    static readonly PerRun<string> written = new(() => PlayerFiles.Read(Path) ?? "");

    public static void Add(string platform, string name, Dictionary<string, object?> data)
    {
        var entry = new Dictionary<string, object?>
        {
            ["at"] = $"{Time.Utc:s}Z",
            ["platform"] = platform,
            ["event"] = name,
            ["data"] = data.ToDictionary(item => item.Key, item => Readable(item.Value)),
        };
        var text = $"{written.Value}{JsonHelper.ToLine(entry)}\n";
        // Cuts behind the first line break from the middle on, so that no line is left in part:
        // with 100,200 characters and a break at 50,300, the text goes on from 50,301.
        if (text.Length > Longest)
            text = text[(text.IndexOf('\n', text.Length / 2) + 1)..];
        written.Value = text;
        PlayerFiles.Write(Path, text);
    }

    static object? Readable(object? value) => value switch
    {
        null or string or bool or int or long or float => value,
        double number => Math.Round(number, 3),
        decimal number => (double)number,
        _ => value.ToString(),
    };
}
