using System.Numerics;

namespace Fairground.World;

// What happens when it runs into something.
public sealed partial class VehicleRovanta : IContactEnter
{
    /// <summary>On the collider that each model has.</summary>
    public const string ColliderTag = "Collider";

    /// <summary>In metres a second. Slower ones only touch.</summary>
    const float HardCrash = 4;

    /// <summary>Ground that is no steeper carries a car: the height of its normal.</summary>
    const float StandsOn = 0.7f;

    /// <summary>Another vehicle is sent spinning by it, in radians per second squared.</summary>
    public float CrashTorqueForce { get; set; } = 250;

    Routine? unfreezeRoutine, slomoRoutine;
    int sixtiethsDown;

    void IContactEnter.OnContactEnter(in Contact contact) => CheckCollider(contact.Other, isBelow: contact.Normal.Y > StandsOn);

    /// <param name="isBelow">It rests on it, or has come down on it.</param>
    public void CheckCollider(Collider other, bool isBelow = false)
    {
        if (other.Object.Tag == ColliderTag)
        {
            if (other.Body?.Object == Object)
            {
                Log.Error("Same collider!!!".Color("yellow"), this);
                return;
            }
            if (!IsCrashed && other.Body is { } body)
                Strike(body);
            Crash();
        }
        if (IsCrash(other, isBelow))
            CrashSound();
    }

    // Who is put on the road touches the ground, and bullets and people have sounds of their own.
    static bool IsCrash(Collider other, bool isBelow) =>
        (!isBelow || other.Object.Tag == ColliderTag)
        && other.Object.Layer != Layers.Dead
        && other.Object.Layer != Layers.Shot
        && other.Object.Get<IPlayer>() is null;

    void Strike(Body other)
    {
        other.Locked = BodyAxes.None;
        (other.Drag, other.AngularDrag) = (0.6f, 0.5f);
        mainCollider?.Surface = CrashMaterial;
        // What nothing can push would turn for ever.
        if (other.IsKinematic)
            return;
        var (sin, cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
        other.AngularVelocity += CrashTorqueForce * Time.Step * new Vector3(sin, 0, cos);
    }

    /// <summary>Lets it lie for a moment.</summary>
    public void Crash()
    {
        if (speed.Current < HardCrash)
            return;
        moveDistance = 0;
        CanMove = false;
        if (unfreezeRoutine is not { IsRunning: true })
            unfreezeRoutine = Run(Unfreeze());
        soundPlayer?.Stop();
    }

    IEnumerator<Wait> Unfreeze()
    {
        const float lies = 1.5f, rises = 0.15f;
        if (car?.Driver is null)
            yield return Wait.Seconds(lies);
        CanMove = true;
        var (fallen, upright) = (Transform.Rotation, Angles.FromEuler(0, Transform.EulerAngles.Y, 0));
        for (var time = 0f; time < rises; time += Time.Delta)
        {
            Transform.Rotation = Quaternion.Slerp(fallen, upright, time / rises);
            yield return Wait.Frame;
        }
        Transform.Rotation = upright;
    }

    public void CrashSound()
    {
        if (speed.Current > HardCrash)
            SoundContainer?.Play("crash");
    }

    /// <summary>The player's own lies on its side or on its roof.</summary>
    public bool CheckCrash()
    {
        const float steep = 75;
        var euler = Transform.LocalEulerAngles;
        return IsMe && !IsCrashed && (Lean(euler.X) >= steep || Lean(euler.Z) >= steep);

        static float Lean(float angle) => MathF.Abs(MathF.IEEERemainder(angle, 360));
    }

    /// <summary>For whoever looks in every frame: to lie there for some sixtieths of a second is an accident.</summary>
    public void CheckCrashFrame()
    {
        const int most = 3;
        sixtiethsDown = CheckCrash() ? sixtiethsDown + Time.Sixtieths : 0;
        if (sixtiethsDown > most)
            Crash();
    }

    /// <summary>The run is lost, and one still looks at it.</summary>
    public bool IsLosing => slomoRoutine is { IsRunning: true };

    /// <summary>The run is lost. One may look at it for so many real seconds, and then it ends.</summary>
    public void LoseWay(float seconds = 4)
    {
        // However softly it was hit.
        moveDistance = 0;
        slomoRoutine?.Stop();
        slomoRoutine = Run(SlomoRoutine(seconds));
    }

    IEnumerator<Wait> SlomoRoutine(float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        Time.Scale = 1;
        EndWay(false);
    }

    /// <summary>Soon it is still to be seen, but in nobody's way.</summary>
    public void LeaveWorld() => Run(ParallelWorld());

    IEnumerator<Wait> ParallelWorld()
    {
        yield return Wait.Seconds(0.5f);
        Object.SetLayer(Layers.ParallelWorld);
    }
}
