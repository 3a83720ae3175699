using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The sounds of one thing, by occasion. It also hears requests from the senders that it joins.</summary>
public interface ISoundSettings : ISubscriber
{
    void Play(EffectTarget target);

    void Play(EffectTarget target, Vector3 position);
}
