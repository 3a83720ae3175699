namespace Fairground.World;

/// <summary>
/// One thing that a bot does, step by step, until it ends itself. It acts through its owner alone, so that it suits every
/// brain.
/// </summary>
public abstract class AIActionBase
{
    static readonly PerRun<long> lastNumber = new(() => 0);

    double startTime;

    protected AIActionBase() => SetActionNumber();

    public abstract AIAction ActionType { get; }

    /// <summary>A new one for each life of an action, for those who read logs.</summary>
    public long ActionNumber { get; private set; }

    /// <summary>The lowest comes first.</summary>
    public int Priority { get; set; }

    public AI? Owner { get => field.Alive(); protected set; }

    public bool Begun { get; private set; }

    public bool Ended { get; private set; }

    /// <summary>Seconds since it began.</summary>
    public float Elapsed => Begun ? (float)(Time.Now - startTime) : 0;

    /// <summary>One step of it.</summary>
    [MustCallBase]
    public virtual void Process()
    {
        if (!Begun)
            Begin();
    }

    /// <summary>Whoever ends an action twice ends it once.</summary>
    public void End()
    {
        if (Ended)
            return;
        Ended = true;
        Owner?.EndAction(this);
    }

    [MustCallBase]
    protected virtual void Begin() => (Begun, startTime) = (true, Time.Now);

    /// <summary>Begins a new life, as if it had just been made.</summary>
    protected void SetActionNumber() =>
        (Owner, Priority, Begun, Ended, ActionNumber) = (null, 0, false, false, lastNumber.Value++);

    /// <summary>Dropped without having come to its end.</summary>
    internal void Cancel() => Ended = true;

    /// <summary>For logs.</summary>
    public float Left => MathF.Round(Elapsed, 2);

    public override string ToString() => $"({ActionNumber})";
}
