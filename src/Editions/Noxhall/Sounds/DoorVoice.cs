using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>A leaf creaks when it begins to turn, and cracks with each blow, also the one that breaks it.</summary>
public sealed class DoorVoice : BehaviourBase
{
    SimpleHPSystem? wood;
    Vector3 ahead;
    bool turns;

    protected override void OnUpdate()
    {
        if (wood is null && GetAbove<DoorInitializer>()?.Object.GetBelow<SimpleHPSystem>(alsoInactive: true) is { } life)
        {
            wood = life;
            life.OnChangeHPPercentCallback += Crack;
            life.OnDeathCallback += Crack;
        }
        var now = Transform.Forward;
        var isTurning = ahead != Vector3.Zero && Vector3.DistanceSquared(now, ahead) > 1e-6f;
        if (isTurning && !turns)
            Sounds?.Play(Tones.DoorOpens, Transform.Position);
        (ahead, turns) = (now, isTurning);
    }

    protected override void OnDestroy()
    {
        wood?.OnChangeHPPercentCallback -= Crack;
        wood?.OnDeathCallback -= Crack;
    }

    void Crack(float left) => Crack();

    void Crack() => Sounds?.Play(Tones.Crack, Transform.Position);
}
