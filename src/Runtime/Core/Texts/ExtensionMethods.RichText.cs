namespace Fairground.Runtime;

// Rich text: tags around what should look different.
public static partial class ExtensionMethods
{
    /// <summary>#RRGGBB; how clear the colour is gets lost.</summary>
    public static string ToHex(this Color color) =>
        $"#{(int)(color.R * 255):X2}{(int)(color.G * 255):X2}{(int)(color.B * 255):X2}";

    public static string ToStringColor(this RichColor color) => color.ToString().ToLowerInvariant();

    public static Color SetAlpha(this Color color, float alpha) => color.WithAlpha(alpha);

    public static string Color(this string text, Color color) => text.Color(color.ToHex());

    /// <summary>With a colour's name or its #RRGGBB.</summary>
    public static string Color(this string text, string color) => $"<color={color}>{text}</color>";

    /// <summary>
    /// Wraps a text by a format such as "color:red;size:24;style:b,i". The colour is innermost, the last style
    /// outermost.
    /// </summary>
    public static string FormatString(this string text, string format)
    {
        var parameters = new Dictionary<TextParameter, string>();
        foreach (var entry in format.Split(';'))
        {
            if (entry.Split(':') is [var key, var value] && Enum.TryParse<TextParameter>(key, ignoreCase: true, out var parameter))
                parameters[parameter] = value;
        }
        return text.FormatString(parameters);
    }

    /// <inheritdoc cref="FormatString(string, string)"/>
    public static string FormatString(this string text, IReadOnlyDictionary<TextParameter, string> parameters)
    {
        if (parameters.TryGetValue(TextParameter.Color, out var color))
            text = text.Color(color);
        if (parameters.TryGetValue(TextParameter.Size, out var size))
            text = $"<size={size}>{text}</size>";
        foreach (var style in parameters.GetValueOrDefault(TextParameter.Style)?.Split(',') ?? [])
            text = $"<{style}>{text}</{style}>";
        return text;
    }

    /// <summary>The texts from a place on, each on a new line.</summary>
    public static string Concat(this string[]? texts, int startIndex = 0, int maxCount = -1)
    {
        var text = "";
        for (var i = startIndex; i < texts?.Length && i - startIndex != maxCount; i++)
            text += "\n" + texts[i];
        return text;
    }
}
