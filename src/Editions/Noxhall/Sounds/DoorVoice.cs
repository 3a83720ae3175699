using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>A leaf creaks when it begins to turn, and cracks with each blow.</summary>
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
            life.OnChangeHPCallback += Crack;
        }
        var now = Transform.Forward;
        var isTurning = ahead != Vector3.Zero && Vector3.DistanceSquared(now, ahead) > 1e-6f;
        if (isTurning && !turns)
            Sounds?.Play(Tones.DoorOpens, Transform.Position);
        (ahead, turns) = (now, isTurning);
    }

    protected override void OnDestroy() => wood?.OnChangeHPCallback -= Crack;

    void Crack(Clamper life)
    {
        if (!life.Peaked)
            Sounds?.Play(Tones.Crack, Transform.Position);
    }
}
