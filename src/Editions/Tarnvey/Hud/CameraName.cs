/*
 * Subscribes to the camera switcher at its start and, when a SwitchCamera message comes, hands the
 * text among its parameters to the label as a key.
 */
namespace Fairground.Tarnvey;

/// <summary>Says from where one looks at the town.</summary>
public sealed class CameraName : BehaviourBase, ISubscriber
{
    public Label? Label { get; set; }

    [NotAuthored]
    public string Description { get => $"[CameraName] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SwitchCamera)
            Label?.ShowKey(parameters.Str());
    }

    protected override void OnStart() => this.Hear(StaticType.CameraSwitcher);
}
