namespace Fairground.World;

/// <summary>Steers the unit on its object by dragging a finger. No game uses it yet.</summary>
public sealed class InputBehaviour : Component
{
    bool controls;

    PController? Unit => field ??= Get<PController>();

    protected override void OnUpdate()
    {
        if (Input.Touches is not [var finger, ..])
            return;
        controls |= finger.Phase is TouchPhase.Began or TouchPhase.Ended;
        if (controls)
            Unit?.SetAxis(finger.Movement.X, finger.Movement.Y);
    }
}
