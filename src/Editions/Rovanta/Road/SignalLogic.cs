using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>Lights up before somebody comes from the side.</summary>
public sealed class SignalLogic : BehaviourBase
{
    const float GrowSeconds = 0.25f, LitSize = 1.25f, LitSeconds = 2;

    public int SignalSound { get; set; } = -1;

    /// <summary>Who is farther away doesn't hear it. 0 is heard everywhere.</summary>
    public float DistanceSound { get; set; } = 50;

    SceneObject? Light => Object.Child("prop_Light");

    /// <param name="listener">The player's vehicle.</param>
    public void Play(Transform? listener) =>
        Transform.TweenScale(() => Run(Shine(listener)), LitSize, GrowSeconds, TweenMode.OneWay, 1, false);

    protected override void OnDestroy() => Transform.StopAllTweens();

    IEnumerator<Wait> Shine(Transform? listener)
    {
        Light?.Active = true;
        yield return Wait.Seconds(LitSeconds);
        if (DistanceSound <= 0 || !listener.IsAlive() || Vector3.Distance(listener.Position, Transform.Position) < DistanceSound)
            Sounds?.Play(SignalSound, Transform.Position);
        Light?.Active = false;
        Transform.TweenScale(null, 1, GrowSeconds, TweenMode.OneWay, 1, false);
    }
}
