/*
 * Turns touches or the mouse into turning, tilting, zooming, panning and tapping, once a frame.
 * OnUpdate lets TouchAll or TurnByMouse handle the gesture first; these set checkInput and inMove,
 * and only then may Pick take a release for a tap. The gestures change the rig's Transform and the
 * two Clampers, whose values SetZoom and SetSwipe apply.
 */
using System.Numerics;

namespace Fairground.Shooter;

// Fingers and mouse.
public sealed partial class FixedCamera
{
    const float Stillness = 0.1f, SmallestZoom = 15, MouseSpeed = 50;

    /// <summary>
    /// inMove remembers that a gesture has begun, and checkInput is off from then until the frame
    /// after the release, so that the end of a drag is no tap.
    /// </summary>
    bool checkInput = true, inMove, zoomInProcess;
    float oldDistance = -1;
    Vector2 oldMousePosition;

    static bool IsMobile => Platform.Kind is PlatformKind.Android or PlatformKind.IOS;

    /// <summary>The screen without its lower edge and its sides, where thumbs and buttons are.</summary>
    static Rect Area
    {
        get
        {
            // On a screen of 1200 by 800 this leaves out 200 at each side and 100 at the bottom:
            // an area of 800 by 700.
            var (side, bottom) = ((int)Display.Width / 6, (int)Display.Height / 8);
            return new(side, bottom, Display.Width - 2 * side, Display.Height - bottom);
        }
    }

    protected override void OnUpdate()
    {
        if (IsMobile)
            TouchAll(Input.Touches);
        else
            TurnByMouse();
        if (checkInput)
            Pick();
    }

    void TouchAll(ReadOnlySpan<Touch> touches)
    {
        if (touches is [var finger] && Area.Contains(finger.Position))
        {
            if (CheckRotateAndMovement(finger.Movement))
                (checkInput, inMove) = (false, true);
        }
        else
        {
            (checkInput, inMove) = (!inMove, false);
        }
        if (touches is not [var one, var other])
        {
            // Negative means that there is no earlier distance, so the first frame with two
            // fingers can't zoom.
            oldDistance = -1;
            return;
        }
        (checkInput, inMove) = (false, true);
        var distance = Vector2.Distance(one.Position, other.Position);
        // From 200 to 220 is a change of 20, which zooms; from 200 to 210 is below SmallestZoom,
        // and the fingers pan instead.
        zoomInProcess = oldDistance >= 0 && CheckZoom(distance - oldDistance);
        oldDistance = distance;
        if (!zoomInProcess)
            Pan(-(one.Movement + other.Movement) / 2);
    }

    void TurnByMouse()
    {
        var (left, right) = (Input.IsDown(Key.MouseLeft), Input.IsDown(Key.MouseRight));
        var drag = Input.MousePosition - oldMousePosition;
        if (Area.Contains(Input.MousePosition))
        {
            if (!left || right)
            {
                // Reads inMove before the next line clears it: in the frame of the release a drag
                // still blocks the tap.
                checkInput = !inMove;
                inMove &= !Input.WentUp(Key.MouseLeft);
            }
            else if (!Input.WentDown(Key.MouseLeft) && CheckRotateAndMovement(drag))
            {
                (inMove, checkInput) = (true, false);
            }
        }
        // Kept up to date outside the area too, or the pointer would bring a long drag with it
        // when it comes back.
        oldMousePosition = Input.MousePosition;
        if (CheckZoom(Input.Wheel.Y * MouseSpeed) || !left || !right)
            return;
        (checkInput, inMove) = (false, true);
        Pan(new Vector2(Input.Axis("Mouse_X"), Input.Axis("Mouse_Y")) * MouseSpeed);
    }

    /// <summary>True when something has changed.</summary>
    bool CheckRotateAndMovement(Vector2 delta)
    {
        if (delta.Length() < Stillness)
            return false;
        if (MathF.Abs(delta.X) > MathF.Abs(delta.Y))
        {
            Transform.LocalEulerAngles += new Vector3(0, delta.X * Time.Delta * RotationSpeed, 0);
        }
        else if (SwipeRotate)
        {
            SwipeConstraints.Plus(delta.Y * Time.Delta * SwipeSpeed);
            SetSwipe(SwipeConstraints.Current);
        }
        else if (MathF.Abs(delta.Y) > (int)Display.Height / 8)
        {
            // Needs more than an eighth of the screen's height within one frame, and Move ignores
            // it while a step is running.
            Move(MathF.Sign(delta.Y));
        }
        else
        {
            return false;
        }
        return true;
    }

    bool CheckZoom(float delta)
    {
        if (MathF.Abs(delta) < SmallestZoom)
            return false;
        ZoomConstraints.Plus(Time.Delta * delta * ZoomSpeed);
        SetZoom(ZoomConstraints.Current);
        return true;
    }

    // Who is near has less to cross.
    void Pan(Vector2 way)
    {
        if (Camera is not { } camera)
            return;
        // Without its Y the way keeps the rig at its height. It also gets shorter the steeper the
        // camera looks: at 60 degrees down, half of the way ahead is left.
        var ahead = Vector3.Transform(new(way.X, 0, way.Y), camera.Transform.Rotation) with { Y = 0 };
        Transform.Position += ahead * Time.Delta * MovementSpeed * (2 - ZoomConstraints.Percent);
    }

    void Pick()
    {
        var place = Input.MousePosition;
        if (IsMobile ? Input.Touches is not [{ Phase: TouchPhase.Ended }] : !Input.WentUp(Key.MouseLeft))
            return;
        if (!Area.Contains(place) || Camera is not { } camera)
            return;
        var ray = camera.RayThrough(place);
        if (Physics.Ray(ray.Origin, ray.Direction, out var hit, Cast, Mask) && hit.Object.Tag is "Cube" or "Field")
            StaticType.UI.Reaction(Message.Hit, hit.Point, hit.Object);
    }
}
