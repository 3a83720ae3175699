namespace Fairground.Shooter;

/// <summary>Hides the pointer while one aims with the mouse. A key brings it back for as long as it is held.</summary>
public sealed class CursorController : StaticBehaviour, ICursorController
{
    public override StaticType StaticType => StaticType.CursorController;

    public void EnableCursor(bool enable)
    {
        if (Platform.Kind is PlatformKind.Android or PlatformKind.IOS)
            return;
        Log.Told($"EnableCursor: {enable}", this);
        // Who doesn't aim may want to leave the window.
        Input.PointerMode = enable ? PointerMode.Free : PointerMode.Locked;
        Input.IsPointerHidden = !enable;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.Button || parameters.Get<ButtonKey>() != ButtonKey.Cursor || ScenesManager?.InBattle != true)
            return;
        var mode = parameters.Get<ButtonMode>();
        if (mode != ButtonMode.Press)
            EnableCursor(mode == ButtonMode.Down);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart() => this.Hear(StaticType.Input);
}
