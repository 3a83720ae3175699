using System.Numerics;

namespace Fairground.Runtime;

// The words that sets are written in: the same as for the states of animators. A part is a widget of the view; without
// one the whole view moves.
public sealed partial class QeltAnimation
{
    public QeltAnimation Fade(float to, float seconds, float? from = null, Ease ease = Ease.Linear, float delay = 0,
        string part = Whole, int loops = 1) =>
        Add(Type.Alpha, Item.ParseV4, to, from, seconds, ease, delay, part, loops);

    public QeltAnimation Scale(float to, float seconds, float? from = null, Ease ease = Ease.Linear, float delay = 0,
        string part = Whole, int loops = 1) =>
        Add(Type.Scale, static scale => new(scale, scale, 0, 0), to, from, seconds, ease, delay, part, loops);

    /// <summary>To an anchored position.</summary>
    public QeltAnimation Move(Vector2 to, float seconds, Vector2? from = null, Ease ease = Ease.Linear, float delay = 0,
        string part = Whole, int loops = 1) =>
        Add(Type.Move, static place => new(place, 0, 0), to, from, seconds, ease, delay, part, loops);

    /// <summary>In degrees, against the clock and the shortest way.</summary>
    public QeltAnimation Turn(float to, float seconds, float? from = null, Ease ease = Ease.Linear, float delay = 0,
        string part = Whole, int loops = 1) =>
        Add(Type.Spin, static degrees => new(0, 0, degrees, 0), to, from, seconds, ease, delay, part, loops);

    /// <summary>Only parts have a colour.</summary>
    public QeltAnimation Tint(Color to, float seconds, string part, Color? from = null, Ease ease = Ease.Linear,
        float delay = 0, int loops = 1) =>
        Add(Type.Color, Item.ParseV4, to, from, seconds, ease, delay, part, loops);

    /// <summary>Only parts have a size of their own.</summary>
    public QeltAnimation Resize(Vector2 to, float seconds, string part, Vector2? from = null, Ease ease = Ease.Linear,
        float delay = 0, int loops = 1) =>
        Add(Type.Size, static size => new(size, 0, 0), to, from, seconds, ease, delay, part, loops);

    /// <summary>For items that are relative or drawn by lot.</summary>
    public QeltAnimation Add(Item anim)
    {
        Items.Add(anim);
        return this;
    }

    QeltAnimation Add<T>(Type type, Converter<T, Vector4> widen, T to, T? from, float seconds, Ease ease, float delay,
        string part, int loops) where T : struct
    {
        Vector4? start = from is { } value ? widen(value) : null;
        return Add(new(type, widen(to), seconds) { Target = part, From = start, Ease = ease, Delay = delay, Loops = loops });
    }
}
