using System.Numerics;

namespace Fairground.Quiblo;

// What moves the ball: a finger, the mouse or the arrow keys.
public sealed partial class UnitQuiblo
{
    bool isOnControl;

    Vector2 ReadInput()
    {
        if (Input.Touches is [var touch, ..])
        {
            // A finger that came down on a button or a panel means that, wherever it goes.
            if (touch.Phase == TouchPhase.Began)
                isOnControl = Canvas.ElementAt(touch.Position) is not null;
            return isOnControl ? Vector2.Zero : touch.Movement;
        }
        return new Vector2(Pull(Key.Right) - Pull(Key.Left), Pull(Key.Up) - Pull(Key.Down));
    }

    static float Pull(Key key) => Input.IsDown(key) ? 1 : 0;
}
