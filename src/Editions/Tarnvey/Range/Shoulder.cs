/*
 * Swaps the camera rig when the player presses the SwitchCamera button. Exchange destroys the
 * present rig, copies the other template below the root and ties it to the current unit. The rig
 * for the view from behind is built here by Make; the other comes from its own template.
 */
namespace Fairground.Tarnvey;

/// <summary>Lets the player look over his own shoulder, and out of his own eyes again.</summary>
public sealed class Shoulder : BehaviourBase, ISubscriber
{
    const string Eyes = "Units/MarksmanRig", Behind = "Units/MarksmanView";

    bool isBehind;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Button && parameters.Get<ButtonKey>() == ButtonKey.SwitchCamera
            && parameters.Get<ButtonMode>() == ButtonMode.Down)
            Exchange(isBehind = !isBehind);
    }

    protected override void OnStart() => this.Hear(StaticType.Input);

    void Exchange(bool behind)
    {
        // Camera, unit and template are all looked up before anything is destroyed, so a failed
        // lookup leaves the old view in place.
        if (MainCamera is not CameraBehaviour former || GameManager?.Current is not SimpleController unit
            || Resources.Load<SceneObject>(behind ? Behind : Eyes) is not { } template)
            return;
        StaticType.UI.Reaction(Message.Zoom, false);
        former.Object.Destroy();
        var rig = template.Copy(Object.Root).Get<CameraBehaviour>()!;
        // Follows the view bone, or the unit itself if it has none.
        rig.SetTarget(unit.Object.Descendant(Bones.View)?.Transform ?? unit.Transform);
        rig.AddSubscriber(unit);
    }

    [Template(Behind)]
    static SceneObject Make()
    {
        var camera = new Camera { Angle = Scope.BareEye, Near = 0.1f, Far = 600 };
        var pitch = new SceneObject("Pitch")
        {
            new SceneObject("Camera", new(0.55f, 0.25f, -2.6f)) { camera, new TownSky(), new SoundListener() },
        };
        // Pitch hangs below yaw, so the camera, 2.6 behind the pivot, swings around it both ways.
        var yaw = new SceneObject("Yaw") { pitch };
        return new() { new ThirdPersonCamera { Camera = camera, XJoint = pitch.Transform, YJoint = yaw.Transform }, yaw };
    }
}
