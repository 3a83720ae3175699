using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The sounds of the game, by number.</summary>
public interface ISounds
{
    SceneObject Object { get; }

    /// <summary>
    /// Plays it once, at that place if its settings give it one; null when there is none of that number. The source is
    /// only lent: once it has stopped, it plays something else.
    /// </summary>
    SoundSource? Play(int id, Vector3 position = default);

    /// <summary>Null when there is none of that number.</summary>
    SoundClip? GetClip(int id);
}
