namespace Fairground.Noxhall;

/// <summary>Roars at whoever is frightened.</summary>
public sealed class SimpleScreamer : BehaviourBase
{
    /// <summary>Of those whom it sees.</summary>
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
