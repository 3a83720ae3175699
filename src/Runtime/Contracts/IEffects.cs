using System.Numerics;

namespace Fairground.Runtime;

public interface IEffects
{
    /// <summary>Plays a pooled effect; null when there is none of that number.</summary>
    Transform? Play(int id, Vector3 position, Quaternion rotation);
}
