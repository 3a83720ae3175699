using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Lets the player's hands live: they bob as he walks, lag behind as he turns, and go down when he runs.</summary>
public sealed class HandSway : BehaviourBase
{
    /// <summary>Faster than that he runs with his rifle down.</summary>
    const float Running = 4.8f;

    /// <summary>What is left of the sun in the shade.</summary>
    static readonly Color shade = new(0.7f, 0.7f, 0.76f);

    const int FramesToLook = 8;

    Vector2 drag;
    Quaternion lastLook;
    float bob, lowered, light = 1, wantedLight = 1;
    int frame;

    Seat? seat;
    FirstPersonCamera? eyes;

    protected override void OnStart() => (lastLook, seat, eyes) = (Transform.Rotation, GetAbove<Seat>(), GetAbove<FirstPersonCamera>());

    protected override void OnLateUpdate()
    {
        if (seat is null || eyes is null || Time.Delta <= 0)
            return;
        Drag(eyes.Camera.Transform.Rotation);
        var (pace, now) = (seat.Pace, (float)Time.Now);
        bob += Time.Delta * (2 + pace * 2.1f);
        lowered = Easing.Towards(lowered, pace > Running ? 1 : 0, 8);
        var step = MathF.Min(pace / 4, 1.4f);
        Transform.LocalPosition = new Vector3(
            MathF.Sin(bob) * 0.011f * step - drag.X * 0.02f,
            -MathF.Abs(MathF.Cos(bob)) * 0.013f * step + MathF.Sin(now * 1.7f) * 0.0025f - drag.Y * 0.02f, 0)
            + new Vector3(-0.03f, -0.07f, -0.04f) * lowered;
        Transform.LocalRotation = Angles.FromEuler(
            -eyes.Kick * 1.4f + drag.Y * 3 + 14 * lowered, drag.X * 5 - 34 * lowered, -drag.X * 4 - MathF.Sin(bob) * step);
        Shade(eyes.Camera.Transform.Position);
    }

    void Drag(Quaternion look)
    {
        var turn = look.ToEuler() - lastLook.ToEuler();
        lastLook = look;
        var speed = new Vector2(Wrap(turn.Y), -Wrap(turn.X)) / Time.Delta * 0.0016f;
        drag = Vector2.Lerp(Vector2.Clamp(speed, new(-1), new(1)), drag, MathF.Exp(-9 * Time.Delta));
    }

    // They have no shadows of their own: where he stands in one, all of them is darker.
    void Shade(Vector3 eyes)
    {
        if (frame++ % FramesToLook == 0 && Scenes.First<Daylight>() is { } day)
            wantedLight = Physics.Ray(eyes + 0.4f * Vector3.UnitY, -day.Direction, out _, 60, Layers.Ground) ? 0 : 1;
        if (light == wantedLight)
            return;
        light = Easing.Towards(light, wantedLight, 7);
        foreach (var part in Object.GetAllBelow<MeshDrawer>())
            part.Tint = Color.Lerp(shade, Color.White, light);
    }

    static float Wrap(float degrees) => MathF.IEEERemainder(degrees, 360);
}
