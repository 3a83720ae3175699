using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The base of the services that tween; each offers what it can.</summary>
public abstract class TweenAnimationBase : StaticBehaviour, ITweenAnimation
{
    public override StaticType StaticType => StaticType.TweenAnimation;

    public virtual void Tween(Transform transform, Action? onEndCallback, TweenParameter parameter, Vector3 start,
        Vector3 target, float time, float delay, TweenMode mode, int cycles, bool callbackOnFinish)
    {
    }

    public virtual void Stop(Transform? transform) { }
}
