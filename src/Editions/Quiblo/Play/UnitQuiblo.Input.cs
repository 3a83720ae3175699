using System.Numerics;

namespace Fairground.Quiblo;

// What moves the ball: a finger, the mouse or the arrow keys.
public sealed partial class UnitQuiblo
{
    /// <summary>
    /// Hands tremble when they press and when they stop. What is shorter than this part of the window's shorter side
    /// doesn't say yet where the finger goes.
    /// </summary>
    const float Tremble = 0.01f;

    bool isOnControl;
    Vector2 pulled;

    /// <summary>Whatever the finger does counts; of its two directions the stronger.</summary>
    public void CheckInput(Vector2 input)
    {
        if (input == Vector2.Zero)
            return;
        if (MathF.Abs(input.X) > MathF.Abs(input.Y))
            Move(input.X > 0 ? "right" : "left");
        else
            Move(input.Y > 0 ? "up" : "down");
    }

    Vector2 ReadInput()
    {
        if (Input.Touches is [var touch, ..])
        {
            // A finger that came down on a button or a panel means that, wherever it goes.
            if (touch.Phase == TouchPhase.Began)
                isOnControl = Canvas.ElementAt(touch.Position) is not null;
            return isOnControl ? Vector2.Zero : Pull(touch);
        }
        return new Vector2(Pull(Key.Right) - Pull(Key.Left), Pull(Key.Up) - Pull(Key.Down));
    }

    Vector2 Pull(Touch touch)
    {
        if (touch.Phase == TouchPhase.Began || IsSliding)
            pulled = Vector2.Zero;
        pulled += touch.Movement;
        if (pulled.Length() < Tremble * Math.Min(Display.Size.X, Display.Size.Y))
            return Vector2.Zero;
        var pull = pulled;
        pulled = Vector2.Zero;
        return pull;
    }

    static float Pull(Key key) => Input.IsDown(key) ? 1 : 0;
}
