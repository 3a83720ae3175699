using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// Hides the two sides from each other until play starts. Each of the last ticks lets it fall once more, and so does the start:
/// it sinks the faster the more of them have come.
/// </summary>
public sealed class Curtain : BehaviourBase, ISubscriber
{
    /// <summary>From the word to the first move.</summary>
    const float SecondsToStir = 1;

    static readonly AnimatorKey state = "State";

    Vector3 startPosition;

    /// <summary>Moves it by its number "State"; without one it simply sinks.</summary>
    public Animator? Animator { get; set; }

    /// <summary>It falls once fewer seconds than these are left.</summary>
    public float PreDelay { get; set; } = 3;

    /// <summary>In metres a second.</summary>
    public float Speed { get; set; } = 5;

    /// <summary>How far each fall takes it, from where it began.</summary>
    public float Distance { get; set; } = 10;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        var phase = (GamePhase)parameters.Int();
        if (message == Message.GamePhase && phase == GamePhase.WaitingForStart)
            Restore();
        else if (message == Message.GamePhase && phase == GamePhase.Game)
            Play();
        else if (message == Message.Timer && phase == GamePhase.WaitingForStart && parameters.Get<float>() < PreDelay)
            Play();
    }

    public void Play()
    {
        if (Animator is { } animator)
            animator.Set(state, 1);
        else
            Fall();
    }

    public void Restore()
    {
        if (Animator is { } animator)
            animator.Set(state, 0);
        else
            Transform.Position = startPosition;
    }

    public void Fall() => Run(Sink());

    protected override void OnStart()
    {
        startPosition = Transform.Position;
        this.Hear(StaticType.Master);
    }

    IEnumerator<Wait> Sink()
    {
        yield return Wait.Seconds(SecondsToStir);
        for (var from = Transform.Position; Vector3.Distance(Transform.Position, from) < Distance;)
        {
            Transform.Position -= Time.Delta * Speed * Vector3.UnitY;
            yield return Wait.Frame;
        }
    }
}
