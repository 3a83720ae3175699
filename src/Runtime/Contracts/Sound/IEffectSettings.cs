using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The effects of one thing, by occasion.</summary>
public interface IEffectSettings
{
    /// <summary>The effect in play; null when there is none for that occasion.</summary>
    Transform? Play(EffectTarget target, Vector3 point, Quaternion rotation);

    /// <summary>Another effect for an occasion that has one.</summary>
    void SetEffect(EffectTarget target, int effectId);
}
