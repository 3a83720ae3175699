namespace Fairground.Tarnvey;

/// <summary>Gives the player his pointer where there is something to click, and takes it where he aims.</summary>
public sealed class PointerLock : BehaviourBase, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[PointerLock] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.LockCursor)
            StaticType.CursorController.Instance<ICursorController>()
                ?.EnableCursor(!parameters.Get<bool>() || UI?.CurrentPage != Page.Battle);
    }

    protected override void OnStart() => this.Hear(StaticType.UI);
}
