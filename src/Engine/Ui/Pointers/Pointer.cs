/*
 * Turns the state of Input into moves, presses and releases of Finger objects, which then tell the
 * scene. Tell deals with the mouse first, then passes each touch to Follow, and turns the wheel
 * last, so that it goes to the target just found. Fingers stay in the list between calls, because
 * each remembers its press until the release.
 */
using System.Numerics;

namespace Fairground.Engine;

/// <summary>Tells elements and colliders what the pointer does to them.</summary>
static class Pointer
{
    const int Mouse = 0;

    /// <summary>
    /// The mouse's finger is made first and is not removed by Follow, so its id 0 is also its
    /// index. Tell relies on that.
    /// </summary>
    static readonly PerRun<List<Finger>> fingers = new(() => [new Finger(Mouse, Input.MousePosition)]);

    public static void Tell()
    {
        Canvases.Fit();
        var isMouseFree = Input.PointerMode != PointerMode.Locked;
        if (!isMouseFree)
            fingers.Value[Mouse].Leave();
        else if (!IsTouching(Mouse))
            fingers.Value[Mouse].MoveTo(Input.MousePosition);
        foreach (var touch in Input.Touches)
        {
            if (touch.Id != Mouse || isMouseFree)
                Follow(touch);
        }
        if (isMouseFree && Input.Wheel != Vector2.Zero)
            Turn(fingers.Value[Mouse].Event);
    }

    /// <summary>The topmost element under a point of the window that stops the pointer, else the nearest collider.</summary>
    public static SceneObject? Find(Vector2 pixels) => Canvases.Find(pixels) ?? Cameras.Find(pixels);

    static void Follow(in Touch touch)
    {
        var finger = FingerOf(touch);
        if (touch.Phase == TouchPhase.Began)
        {
            // Press takes its position and target from the last move, so the finger goes to the
            // start first. A touch that began at x 100 and is already at 130 is pressed at 100,
            // then moved by 30.
            finger.MoveTo(touch.Start);
            finger.Press();
        }
        finger.MoveTo(touch.Position);
        if (touch.Phase != TouchPhase.Ended)
            return;
        finger.Release();
        if (touch.Id == Mouse)
            return;
        finger.Leave();
        fingers.Value.Remove(finger);
    }

    static void Turn(PointerEvent pointer)
    {
        pointer.Wheel = Input.Wheel;
        Takers.Tell<IWheel>(Takers.Above<IWheel>(pointer.Target), pointer, static (taker, e) => taker.OnWheel(e));
        pointer.Wheel = Vector2.Zero;
    }

    static Finger FingerOf(in Touch touch)
    {
        foreach (var finger in fingers.Value)
        {
            if (finger.Id == touch.Id)
                return finger;
        }
        var added = new Finger(touch.Id, touch.Position);
        fingers.Value.Add(added);
        return added;
    }

    static bool IsTouching(int id)
    {
        foreach (var touch in Input.Touches)
        {
            if (touch.Id == id)
                return true;
        }
        return false;
    }
}
