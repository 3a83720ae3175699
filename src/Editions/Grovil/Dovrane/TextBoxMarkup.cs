using System.Text;
using System.Text.RegularExpressions;

namespace Fairground.Dovrane;

/// <summary>Something in a text that is more than letters: where it stands there, its picture, and the page it leads to.</summary>
/// <param name="End">Behind its caption.</param>
public readonly record struct QeltTextBoxCommand(int Start, int End, string Image, string Link, bool IsSeparator)
{
    public bool HasImage => Image.Length > 0;

    public bool HasLink => Link.Length > 0;
}

/// <summary>How the marked parts of a text are written. Without a colour they look like the rest.</summary>
public sealed record TextBoxStyle
{
    public Color? NumbersColor { get; init; }

    public Color? LinksColor { get; init; }

    public bool UseLinksItalic { get; init; }

    public Color? QuotesColor { get; init; }

    /// <summary>Of the pictures in the text.</summary>
    public Color? ImagesColor { get; init; }

    /// <summary>How much higher than its letters a link can be touched.</summary>
    public int LinkOversize { get; init; }

    /// <summary>A blank line draws a line.</summary>
    public bool UseSeparators { get; init; }
}

/// <summary>
/// Reads pages: "{coin}" is a picture, "{coin,Gold}" one with a caption, "{coin,Gold,page.gold}" leads to a page as well, and
/// "{-}" draws a line. A picture may be left out. A brace without its other half is a brace.
/// </summary>
public static partial class TextBoxMarkup
{
    /// <param name="spacer">Keeps the place of a picture.</param>
    public static (string Text, List<QeltTextBoxCommand> Commands) Read(string text, TextBoxStyle style, string spacer)
    {
        text = text.Replace("\\n", "\n");
        if (style.UseSeparators)
            text = text.Replace("\n\n", "\n{-}\n");
        if (style.QuotesColor is { } quotes)
            text = Quote().Replace(text, quote => Paint(quote.Value, quotes));
        var (written, commands, read) = (new StringBuilder(), new List<QeltTextBoxCommand>(), 0);
        foreach (Match command in Command().Matches(text))
        {
            written.Append(Plain(text[read..command.Index]));
            read = command.Index + command.Length;
            commands.Add(Write(command.Groups[1].Value.Split(',')));
        }
        written.Append(Plain(text[read..]));
        return (written.ToString(), commands);

        QeltTextBoxCommand Write(string[] parts)
        {
            var start = written.Length;
            if (parts is ["-"])
                return new(start, start, "", "", IsSeparator: true);
            var (image, link) = (parts[0], parts.ElementAtOrDefault(2) ?? "");
            if (image.Length > 0)
                written.Append(spacer);
            var caption = Plain(parts.ElementAtOrDefault(1) ?? "");
            if (link.Length > 0 && style.LinksColor is { } color)
                caption = Paint(caption, color);
            written.Append(link.Length > 0 && style.UseLinksItalic ? $"<i>{caption}</i>" : caption);
            return new(start, written.Length, image, link, IsSeparator: false);
        }

        string Plain(string part) => style.NumbersColor is { } numbers ? QeltToolBox.ColorText(part, numbers) : part;
    }

    /// <summary>Writes a command for a page.</summary>
    public static string GetCommand(string image, string text = "", string link = "", bool textToUpper = false)
    {
        var caption = textToUpper ? text.Translate().ToUpperInvariant() : text.Translate();
        return $"{{{image}{(text.Length + link.Length > 0 ? $",{caption}" : "")}{(link.Length > 0 ? $",{link}" : "")}}}";
    }

    static string Paint(string text, Color color) => $"{QeltToolBox.ColorToString(color)}{text}</color>";

    [GeneratedRegex(@"\{([^{}]*)\}")]
    private static partial Regex Command();

    [GeneratedRegex("\"[^\\s]+\"")]
    private static partial Regex Quote();
}
