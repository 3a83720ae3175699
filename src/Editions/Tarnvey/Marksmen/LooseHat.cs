using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Flies off when it is hit, or when its owner falls, and is where it belongs when he is back.</summary>
public sealed class LooseHat : Component, IGrazed
{
    const float Up = 3.6f, Back = 1.5f, Spin = 420, Brim = 0.04f;

    /// <summary>About it the hat turns: it sits on a head whose joint is further down.</summary>
    static readonly Vector3 middle = new(0, 0.46f, 0);

    Vector3 place, speed;
    Quaternion turn;
    float spin;
    bool isOff;

    BoxCollider Shape => field ??= Get<BoxCollider>()!;

    /// <summary>His head is still under it: he ducks at once.</summary>
    public void Graze()
    {
        if (isOff)
            return;
        Fly();
        BehaviourBase.Effects?.Play(RangeEffects.Straw, place, Quaternion.Identity);
        GetAbove<AIMarksman>()?.Duck();
    }

    /// <summary>He has put another one on.</summary>
    public void Fit()
    {
        if (Get<MeshDrawer>()?.Mesh?.Bounds is { } hat)
            (Shape.Size, Shape.Center) = (hat.Size, hat.Center);
    }

    public void Fly()
    {
        if (isOff)
            return;
        (place, turn, isOff) = (Transform.ToWorld(middle), Transform.Rotation, true);
        speed = Up * Vector3.UnitY - Back * Transform.Forward + Chance.Range(-0.8f, 0.8f) * Transform.Right;
        // The player looks over his shoulder as he falls: his own just drops.
        if (GetAbove<Presence>() is { IsPlayer: true })
            speed = Vector3.Zero;
        spin = Chance.Range(-Spin, Spin);
    }

    public void Return()
    {
        isOff = false;
        (Transform.LocalPosition, Transform.LocalRotation) = (default, Quaternion.Identity);
    }

    protected override void OnStart() => Fit();

    protected override void OnLateUpdate()
    {
        if (!isOff)
            return;
        var ground = (GetAbove<Marksman>()?.Transform.Position.Y ?? 0) + Brim;
        if (place.Y > ground || speed.Y > 0)
        {
            speed += Physics.Gravity * Time.Delta;
            place += speed * Time.Delta;
            turn = Angles.FromEuler(0, spin * Time.Delta, 0) * turn;
        }
        else
        {
            // It lies on its brim.
            (place.Y, turn) = (ground, Quaternion.Slerp(turn, Angles.FromEuler(0, turn.ToEuler().Y, 0), Math.Clamp(9 * Time.Delta, 0, 1)));
        }
        Transform.Rotation = turn;
        Transform.Position = place - Vector3.Transform(middle, turn);
    }
}
