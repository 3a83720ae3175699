using System.Buffers;
using System.Globalization;
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// JSON text that grows, each value on a line of its own unless told otherwise. Written by hand, for it takes half the
/// time of the system's writer, and a game saves while it is played.
/// </summary>
sealed class JsonText(bool isOneLine)
{
    const int LongestNumber = 32;

    /// <summary>Up to here a whole number looks the same as real, and is written in a fraction of the time.</summary>
    const int MostPlain = 9_999_999;

    static readonly SearchValues<char> escaped =
        SearchValues.Create([.. Enumerable.Range(0, ' ').Select(code => (char)code), '"', '\\']);

    char[] buffer = ArrayPool<char>.Shared.Rent(1 << 14);
    int length;

    public void Add(ReadOnlySpan<char> text)
    {
        text.CopyTo(Room(text.Length));
        length += text.Length;
    }

    public void AddLine(int depth)
    {
        if (isOneLine)
            return;
        var line = Room(1 + 2 * depth)[..(1 + 2 * depth)];
        line.Fill(' ');
        line[0] = '\n';
        length += line.Length;
    }

    public void AddName(string name)
    {
        AddQuoted(name);
        Add(isOneLine ? ":" : ": ");
    }

    public void AddQuoted(ReadOnlySpan<char> text)
    {
        Add("\"");
        for (int plain; (plain = text.IndexOfAny(escaped)) >= 0; text = text[(plain + 1)..])
        {
            Add(text[..plain]);
            Add(text[plain] < ' ' ? $"\\u{(int)text[plain]:x4}" : $"\\{text[plain]}");
        }
        Add(text);
        Add("\"");
    }

    public void Add(long value)
    {
        value.TryFormat(Room(LongestNumber), out var written, default, CultureInfo.InvariantCulture);
        length += written;
    }

    /// <summary>A point or an exponent says that a number is real, also where its value is whole.</summary>
    public void AddReal<T>(T value) where T : IFloatingPointIeee754<T>
    {
        if (!T.IsFinite(value))
        {
            AddReal(double.CreateSaturating(value).Finite());
            return;
        }
        if (T.IsInteger(value) && T.Abs(value) <= T.CreateTruncating(MostPlain))
        {
            Add(long.CreateTruncating(value));
            Add(".0");
            return;
        }
        var digits = Room(LongestNumber);
        value.TryFormat(digits, out var written, default, CultureInfo.InvariantCulture);
        length += written;
        if (!digits[..written].ContainsAny('.', 'E'))
            Add(".0");
    }

    /// <summary>All of it. It can't go on afterwards: large buffers are dear, and the next text has this one.</summary>
    public string Finish()
    {
        var text = new string(buffer, 0, length);
        ArrayPool<char>.Shared.Return(buffer);
        (buffer, length) = ([], 0);
        return text;
    }

    void Grow(int size)
    {
        var larger = ArrayPool<char>.Shared.Rent(size);
        buffer.AsSpan(0, length).CopyTo(larger);
        ArrayPool<char>.Shared.Return(buffer);
        buffer = larger;
    }

    Span<char> Room(int count)
    {
        if (buffer.Length - length < count)
            Grow(Math.Max(2 * buffer.Length, length + count));
        return buffer.AsSpan(length);
    }
}
