namespace Fairground.Engine;

/// <summary>
/// A pitch or a filter's edge that glides while a tone sounds: <c>440</c>, <c>(880, 1320)</c>,
/// <c>(400, 2600, 700)</c> or notes by name, <c>("C5", "G5")</c>. The middle is reached at half time.
/// </summary>
public readonly record struct Sweep(float Start, float Middle, float End)
{
    public static implicit operator Sweep(float hertz) => new(hertz, hertz, hertz);

    public static implicit operator Sweep((float Start, float End) way) =>
        new(way.Start, MathF.Sqrt(way.Start * way.End), way.End);

    public static implicit operator Sweep((float Start, float Middle, float End) way) =>
        new(way.Start, way.Middle, way.End);

    public static implicit operator Sweep(string note) => Notes.Hertz(note);

    public static implicit operator Sweep((string Start, string End) way) =>
        (Notes.Hertz(way.Start), Notes.Hertz(way.End));

    public static Sweep operator *(Sweep sweep, float ratio) =>
        new(sweep.Start * ratio, sweep.Middle * ratio, sweep.End * ratio);

    /// <summary>The value after a part of the time, from 0 to 1. Ears hear ratios, so it glides by them.</summary>
    public float At(float part) =>
        part < 0.5f ? Glide(Start, Middle, part * 2) : Glide(Middle, End, Math.Min(part * 2 - 1, 1));

    static float Glide(float from, float to, float part) => from == to ? from : from * MathF.Pow(to / from, part);
}
