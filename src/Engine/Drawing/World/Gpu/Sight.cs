using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>All that the programs are told before they draw things as a camera sees them.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct Sight(in Matrix4x4 toClip, in Matrix4x4 toShadow, in SceneNumbers numbers, in LampNumbers lamps = default)
{
    public readonly Matrix4x4 ToClip = toClip;
    public readonly Matrix4x4 ToShadow = toShadow;
    public readonly SceneNumbers Numbers = numbers;
    public readonly LampNumbers Lamps = lamps;

    /// <summary>Everything looks the same, but for what moves by itself.</summary>
    public bool Equals(in Sight other) => MemoryMarshal.AsBytes(new ReadOnlySpan<Sight>(in this))
        .SequenceEqual(MemoryMarshal.AsBytes(new ReadOnlySpan<Sight>(in other)));
}
