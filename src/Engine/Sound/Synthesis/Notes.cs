namespace Fairground.Engine;

/// <summary>Notes by name: letter, then # or b, then the octave. "A4" is the tuning fork's 440 Hz.</summary>
public static class Notes
{
    const int A4 = 4 * 12 + 9;

    public static float Hertz(ReadOnlySpan<char> name) =>
        TryGetHertz(name, out var hertz) ? hertz : throw new FormatException($"'{name}' is no note such as C4 or F#3.");

    public static bool TryGetHertz(ReadOnlySpan<char> name, out float hertz)
    {
        hertz = 0;
        if (name.Length is < 2 or > 3 || Semitone(name[0]) is not { } semitone || !char.IsAsciiDigit(name[^1]))
            return false;
        if (name.Length == 3 && name[1] is not ('#' or 'b'))
            return false;
        var shift = name.Length == 2 ? 0 : name[1] == '#' ? 1 : -1;
        hertz = 440 * Ratio((name[^1] - '0') * 12 + semitone + shift - A4);
        return true;
    }

    /// <summary>What a pitch is multiplied by to rise by so many semitones.</summary>
    public static float Ratio(float semitones) => MathF.Pow(2, semitones / 12);

    static int? Semitone(char letter) => char.ToUpperInvariant(letter) switch
    {
        'C' => 0,
        'D' => 2,
        'E' => 4,
        'F' => 5,
        'G' => 7,
        'A' => 9,
        'B' => 11,
        _ => null,
    };
}
