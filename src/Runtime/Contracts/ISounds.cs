using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The sounds of the game, by number.</summary>
public interface ISounds
{
    /// <summary>Plays it once at that place; null when there is none of that number.</summary>
    SoundSource? Play(int id, Vector3 position);
}
