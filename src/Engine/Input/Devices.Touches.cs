/*
 * Tracks touches by id, from Began through Moved or Resting to Ended. ForgetTouches closes a
 * round: it drops the ended ones and sets the others to Resting without movement. TryLay and
 * TryLift answer false when their change has to wait for that.
 */
using System.Numerics;

namespace Fairground.Engine;

// The fingers on the screen. The first one is the mouse's left button.
sealed partial class Devices
{
    void ForgetTouches()
    {
        // Backwards, because RemoveAt shifts the later entries down.
        for (var i = Touches.Count - 1; i >= 0; i--)
        {
            if (Touches[i].Phase == TouchPhase.Ended)
                Touches.RemoveAt(i);
            else
                Touches[i] = Touches[i] with { Phase = TouchPhase.Resting, Movement = Vector2.Zero };
        }
    }

    bool TryLay(int id, Vector2 position)
    {
        if (Find(id) >= 0)
            return Touches[Find(id)].Phase != TouchPhase.Ended;
        Touches.Add(new Touch(id, TouchPhase.Began, position, Vector2.Zero));
        return true;
    }

    void MoveFinger(int id, Vector2 position)
    {
        var index = Find(id);
        if (index < 0 || Touches[index].Phase == TouchPhase.Ended || Touches[index].Position == position)
            return;
        var touch = Touches[index];
        // Began outlasts a move, and movement adds up within a round: x from 10 to 13 to 18 gives
        // 8.
        Touches[index] = touch with
        {
            Phase = touch.Phase == TouchPhase.Resting ? TouchPhase.Moved : touch.Phase,
            Position = position,
            Movement = touch.Movement + position - touch.Position,
        };
    }

    bool TryLift(int id)
    {
        var index = Find(id);
        if (index < 0)
            return true;
        // Ending it now would overwrite Began; after ForgetTouches it is Resting and can end.
        if (Touches[index].Phase == TouchPhase.Began)
            return false;
        Touches[index] = Touches[index] with { Phase = TouchPhase.Ended };
        return true;
    }

    int Find(int id)
    {
        for (var i = 0; i < Touches.Count; i++)
        {
            if (Touches[i].Id == id)
                return i;
        }
        return -1;
    }
}
