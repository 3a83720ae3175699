/*
 * Stands a copy of the player's model inside a wooden frame and gives it an animator handler that
 * takes input directly, with the soldier animations. When the copy starts, Borrowed hangs the
 * first rifle on its weapon bone and passes that rifle's grip points to the IK controller below.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Does whatever the player does, so that one can see oneself.</summary>
static class MirrorMan
{
    static readonly Mesh frame = new MeshBuilder()
        .Box(Color.Hex(0x7A4A2C), new(0.12f, 2.5f, 0.12f), new(-0.85f, 1.25f, 0), 0.03f)
        .Box(Color.Hex(0x7A4A2C), new(0.12f, 2.5f, 0.12f), new(0.85f, 1.25f, 0), 0.03f)
        .Box(Color.Hex(0x8A5A34), new(1.95f, 0.16f, 0.16f), new(0, 2.5f, 0), 0.04f)
        .Cylinder(Color.Hex(0xA9713F), 0.8f, 0.08f, new(0, 0.04f, 0), 0.02f)
        .Build();

    public static SceneObject Make(Vector3 at)
    {
        // The plinth is 0.08 high and centred at 0.04, so he stands at 0.08, on top of it.
        var man = Resources.Load<SceneObject>("Units/Marksman")!.CopyLoose().Put(new(0, 0.08f, 0), yaw: 60);
        man.Add(new AnimatorDirectInputHandler());
        man.Add(new AnimatorSystemBase { LogicType = AnimatorLogicType.SoldierPack });
        man.Add(new Borrowed());
        return new("Mirror", at) { frame, man };
    }
}

/// <summary>Holds a rifle that is only for show.</summary>
public sealed class Borrowed : Component
{
    protected override void OnStart()
    {
        if (Object.Descendant(Bones.Weapon) is not { } hands
            || Resources.Load<SceneObject>($"Rifles/{Rifles.All[0].Name}") is not { } template)
            return;
        // Both lookups are done by now: without a bone or a template his hands stay empty.
        var rifle = template.Copy(hands);
        if (rifle.Get<SimpleModelWeapon>() is { } model)
            GetBelow<IIKController>()?.SetIKElements(model.IKElements);
    }
}
