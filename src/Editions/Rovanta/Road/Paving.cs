using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>Bands that run along a line: lanes, verges, sand and sea.</summary>
/// <param name="way">Where the line is after so many metres, and where it leads there.</param>
sealed class Paving(Func<float, (Vector3 At, Vector3 Ahead)> way)
{
    readonly List<MeshVertex> corners = [];
    readonly List<ushort> indices = [];

    /// <summary>Between two distances to the right of the line, each at its height.</summary>
    /// <param name="step">How long the pieces of a band are: only in a bend they need to be short.</param>
    public Paving Band(
        Hue hue, float left, float right, float from, float to, float height = 0, float? rightHeight = null, float step = 4,
        Color? tint = null)
    {
        var steps = Math.Max(1, (int)MathF.Ceiling((to - from) / step));
        var color = (tint ?? Color.White).ToBytes();
        var fall = height - (rightHeight ?? height);
        for (var i = 0; i <= steps; i++)
        {
            var (at, ahead) = way(from + (to - from) * i / steps);
            var aside = new Vector3(ahead.Z, 0, -ahead.X);
            var normal = Vector3.Normalize(aside * fall + new Vector3(0, right - left, 0));
            corners.Add(new(at + aside * left + new Vector3(0, height, 0), normal, Pen.PlaceOf(hue), color));
            corners.Add(new(at + aside * right + new Vector3(0, height - fall, 0), normal, Pen.PlaceOf(hue), color));
            if (i < steps)
                Connect(corners.Count - 2);
        }
        return this;
    }

    public Paving Dashes(Hue hue, float aside, float width, float from, float to, float length, float gap, float height)
    {
        for (var at = from; at + length <= to; at += length + gap)
            Band(hue, aside - width / 2, aside + width / 2, at, at + length, height);
        return this;
    }

    public Mesh Build() => new([.. corners], [.. indices]);

    void Connect(int first)
    {
        foreach (var corner in (ReadOnlySpan<int>)[0, 2, 1, 1, 2, 3])
            indices.Add((ushort)(first + corner));
    }
}
