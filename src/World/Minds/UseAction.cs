namespace Fairground.World;

/// <summary>Uses a thing until nothing is left to do there, or the time is up.</summary>
public sealed class UseAction : AIActionBase
{
    readonly float time;
    readonly IInteractive interactive;

    public UseAction(float seconds, AI owner, IInteractive interactive) =>
        (time, Owner, this.interactive) = (seconds, owner, interactive);

    public override AIAction ActionType => AIAction.Use;

    public override void Process()
    {
        base.Process();
        if (Elapsed >= time || !interactive.IsAlive() || Owner?.Use(interactive) != false)
            End();
    }

    public override string ToString() => $"[Action::{ActionType}, Time: {Left}/{time} ({base.ToString()})";
}
