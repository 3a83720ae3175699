using System.Numerics;

namespace Fairground.Noxhall;

// He walks up to a thing and looks at it before he uses it.
public sealed partial class UnitAnimatorController
{
    const float UseDistance = 3, UseAngle = 20;

    /// <summary>So near to it he only turns.</summary>
    const float TurnDistance = 1.5f;

    /// <summary>Seconds in which a push is still the run that has led him there, and in which he comes to a halt.</summary>
    const float RunTime = 0.05f, HaltTime = 0.4f;

    Routine? approach;
    IInteractive? approached;
    double approachedAt, putOffUntil;

    InteractiveActor? Actor => field ??= GetBelow<InteractiveActor>();

    bool IsApproaching => approach is { IsRunning: true };

    /// <summary>True also while he is on his way to it.</summary>
    /// <param name="contextObject">Null for what is nearest.</param>
    public override bool StartUse(IInteractive? contextObject)
    {
        if ((contextObject ?? Actor?.Near) is not { } thing || !CanUse(thing))
            return false;
        if (IsApproaching)
            return thing == approached;
        (approached, approachedAt, putOffUntil) = (thing, Time.Now, 0);
        approach = Run(Approach(thing));
        return true;
    }

    bool CanUse(IInteractive thing) => thing.IsAlive() && thing.Transform.Object.IsActive && thing.GetAvailable()
        && Actor is { Enabled: true } actor && thing.GetAvailable(actor);

    IEnumerator<Wait> Approach(IInteractive thing)
    {
        while (!IsBefore(thing))
        {
            var way = (thing.Transform.Position - Transform.Position) with { Y = 0 };
            if (way.Length() < TurnDistance)
            {
                ControlAxis = Vector3.Zero;
                AnimatorSystem?.Aim(thing.Transform.Position);
            }
            else
            {
                ControlAxis = Vector3.Normalize(way);
            }
            yield return Wait.Frame;
            // Somebody else was faster, or it is gone.
            if (!CanUse(thing))
            {
                StopApproach();
                yield break;
            }
        }
        ControlAxis = Vector3.Zero;
        approach = null;
        Actor!.StartUse(thing, UseMultiplier);
    }

    bool IsBefore(IInteractive thing)
    {
        var way = thing.Transform.Position - Transform.Position;
        var angle = ExtensionMethods.AngleSigned(Transform.Forward, way with { Y = 0 }, Vector3.UnitY);
        return way.Length() <= UseDistance && MathF.Abs(angle) <= UseAngle;
    }

    /// <summary>The player presses before he has let go of the keys that led him there: it counts once he stands.</summary>
    void PutOffUse(InteractiveActor hands)
    {
        if (IsMine && Time.Now - approachedAt < RunTime && (IsApproaching || hands.CurrentInteractive is not null))
            putOffUntil = Time.Now + HaltTime;
    }

    void UseWhatWasPutOff()
    {
        if (Time.Now < putOffUntil)
            StartUse(approached);
    }

    void StopApproach()
    {
        approach?.Stop();
        approach = null;
        ControlAxis = Vector3.Zero;
    }
}
