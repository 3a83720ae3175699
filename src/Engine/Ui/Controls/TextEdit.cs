namespace Fairground.Engine;

/// <summary>A line of text at work: a caret, and a selection that reaches from the anchor to it.</summary>
sealed class TextEdit
{
    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    public int Anchor { get; private set; }

    /// <summary>Characters that fit; 0 for no limit.</summary>
    public int Limit { get; set; }

    /// <summary>Letters are left out.</summary>
    public bool IsNumber { get; set; }

    public int Start => Math.Min(Caret, Anchor);

    public int End => Math.Max(Caret, Anchor);

    public string Selected => Text[Start..End];

    /// <summary>Replaces everything. The caret goes to the end.</summary>
    public void Set(string text)
    {
        Text = "";
        Caret = Anchor = 0;
        Insert(text);
    }

    /// <summary>Puts text in place of the selection, as much of it as fits.</summary>
    public void Insert(ReadOnlySpan<char> text)
    {
        var room = Limit > 0 ? Math.Max(0, Limit - (Text.Length - (End - Start))) : text.Length;
        var fitting = text[..Math.Min(room, text.Length)];
        // Half of a sign that takes two characters would be no sign at all.
        if (fitting.Length < text.Length && fitting.Length > 0 && char.IsHighSurrogate(fitting[^1]))
            fitting = fitting[..^1];
        var start = Start;
        Text = string.Concat(Text.AsSpan(0, start), fitting, Text.AsSpan(End));
        Caret = Anchor = start + fitting.Length;
    }

    public void Move(int to, bool selects)
    {
        Caret = Math.Clamp(to, 0, Text.Length);
        if (!selects)
            Anchor = Caret;
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    /// <summary>Removes the selection or, without one, the next step in that direction.</summary>
    public void Erase(int direction, bool byWord)
    {
        if (Start == End)
            Caret = Next(direction, byWord);
        Insert("");
    }

    /// <summary>Where a step from the caret leads: over one sign, or to the next beginning or end of a word.</summary>
    public int Next(int direction, bool byWord)
    {
        var at = Caret;
        do
            at = Step(at, direction);
        while (byWord && at > 0 && at < Text.Length && !IsEdge(at, direction));
        return at;
    }

    int Step(int from, int direction)
    {
        var to = Math.Clamp(from + direction, 0, Text.Length);
        return to > 0 && to < Text.Length && char.IsLowSurrogate(Text[to]) ? to + direction : to;
    }

    bool IsEdge(int at, int direction)
    {
        var (behind, ahead) = direction < 0 ? (Text[at], Text[at - 1]) : (Text[at - 1], Text[at]);
        return !char.IsWhiteSpace(behind) && char.IsWhiteSpace(ahead);
    }
}
