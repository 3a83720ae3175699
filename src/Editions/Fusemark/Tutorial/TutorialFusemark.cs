namespace Fairground.Fusemark;

/// <summary>Whether the player has been led through the harbour.</summary>
public interface ITutorial
{
    bool IsComplete { get; set; }
}

/// <inheritdoc cref="ITutorial"/>
public sealed class TutorialFusemark : StaticBehaviour, ITutorial
{
    public override StaticType StaticType => StaticType.Tutorial;

    [NotAuthored]
    public bool IsComplete { get; set; }

    [Template("SystemInstantiator/Tutorial")]
    static SceneObject Service() => [new TutorialFusemark()];
}
