namespace Fairground.Noxhall;

/// <summary>Hangs on a survivor, and lets be heard that a hunter has come within reach of him.</summary>
public sealed class SimpleScreamer : BehaviourBase
{
    /// <summary>Of what hunters strike with.</summary>
    public const string Tag = "Scream";

    public SoundEventsContainerBehaviour? SoundContainer { get; set; }

    protected override void OnStart()
    {
        if (GetAbove<CollidersProcessor>() is { } processor)
            Listen(processor.TriggerEntered, Meet);
    }

    void Meet(Collider other)
    {
        if (other.Object.Tag == Tag)
            SoundContainer?.Play("attack", Transform, Transform.Position);
    }
}
