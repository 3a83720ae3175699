using System.Numerics;

namespace Fairground.Engine;

/// <summary>Where the game is heard from in this frame.</summary>
readonly record struct Ear(Vector3 Position, Vector3 Right)
{
    /// <summary>Even from the far left the right ear hears something: full separation is unpleasant on headphones.</summary>
    const float Separation = 0.8f;

    /// <summary>Without a listener, the world is heard from its origin.</summary>
    public static Ear Present => Audio.Listeners is [.., var listener]
        ? new Ear(listener.Transform.Position, listener.Transform.Right)
        : new Ear(Vector3.Zero, Vector3.UnitX);

    /// <summary>What each ear hears of a source, in parts of its full volume.</summary>
    public (float Left, float Right) Hear(SoundSource source)
    {
        if (source.SpatialBlend == 0)
            return (1, 1);
        var way = source.Transform.Position - Position;
        var distance = way.Length();
        var loudness = 1 + (source.LoudnessAt(distance) - 1) * source.SpatialBlend;
        // What passes through one's head must not jump from ear to ear.
        var side = Vector3.Dot(way, Right) / Math.Max(distance, Math.Max(source.MinDistance, 0.01f));
        side *= Separation * source.SpatialBlend;
        return (loudness * MathF.Sqrt(1 - side), loudness * MathF.Sqrt(1 + side));
    }
}
