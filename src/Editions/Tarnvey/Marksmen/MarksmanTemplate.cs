/*
 * Builds the unit as a tree of joints which Pose finds by name and turns. Hips and legs stand side
 * by side under the body, so when the hips lean, head, arms, pack and weapon go along while the
 * legs do not. Part makes a joint with its mesh, Worn a piece that can be exchanged, and Zone a
 * named box to be hit. Make finishes the body first, and then collects its drawers and sets its
 * layer.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>The unit that the player and all bots have: what they are hit at bears the names of its zones.</summary>
static class MarksmanTemplate
{
    /// <summary>One wants to see faces below their hats.</summary>
    const float FaceLight = 0.16f;

    /// <summary>
    /// The right one; Arm multiplies it by the side, so the left one is at -0.37.
    /// </summary>
    static readonly Vector3 shoulder = new(0.37f, 0.54f, 0);

    [Template("Units/Marksman")]
    static SceneObject Make()
    {
        var body = new SceneObject(Bones.Body)
        {
            new Animator(),
            new Pose(),
            new IKController { IkActive = true },
            Hips(),
            Leg(Bones.LegL, -1),
            Leg(Bones.LegR, 1),
        };
        var changer = new DiffuseChanger();
        // Takes the drawers that are there now: a part that is added to the body later would not
        // be in this list.
        changer.Renderers.AddRange(body.GetAllBelow<MeshDrawer>());
        body.SetLayer(UnitLayers.RemotePlayer);
        return new()
        {
            new Marksman(),
            new CapsuleController(),
            changer,
            new Footsteps(),
            new ItemModelSwitcher { Path = "Models/Items" },
            new Wardrobe(),
            new SceneObject(Bones.View, new(0, 1.5f, 0)),
            body,
            BodyShapes.All,
        };
    }

    static SceneObject Hips()
    {
        // Just a face to begin with: Marksman puts on the one that belongs to his Person when he
        // starts.
        var head = Part(Bones.Head, MarksmanParts.Heads[0], new(0, 0.66f, 0));
        head.Get<MeshDrawer>()!.Material = new() { Glow = FaceLight };
        head.Add(new SphereCollider { Radius = 0.25f, Center = new(0, 0.25f, 0), Surface = RangeEffects.StrawSurface });
        var hat = Worn(Bones.Hat, CustomizeType.Helmet, MarksmanParts.Hat);
        hat.Add(new LooseHat());
        // Has no size here, because LooseHat takes it from the bounds of the hat's mesh when it
        // starts.
        hat.Add(new BoxCollider { IsTrigger = true });
        head.Add(hat);
        var hips = Part(Bones.Hips, MarksmanParts.Torso, new(0, Bones.Leg, 0));
        hips.Add(head);
        hips.Add(Worn(Bones.Scarf, CustomizeType.Neck, MarksmanParts.Scarf));
        hips.Add(Worn(Bones.Pack, CustomizeType.Bags, MarksmanParts.Pack));
        hips.Add(Arm(Bones.ArmL, -1, IKGoal.LeftHand));
        hips.Add(Arm(Bones.ArmR, 1, IKGoal.RightHand));
        hips.Add(new SceneObject(Bones.Weapon) { ShownRifles.Place() });
        hips.Add(new SceneObject(Bones.Chest, new(0, 0.4f, 0.1f)));
        // The zones hang on the hips and lean with them. Front reaches from 0 to 0.2 forward, Rear
        // from 0.05 to 0.35 behind, where the pack is.
        hips.Add(Zone("Front", new(0.5f, 0.62f, 0.2f), new(0, 0.32f, 0.1f)));
        hips.Add(Zone("Rear", new(0.5f, 0.62f, 0.3f), new(0, 0.32f, -0.2f)));
        hips.Add(Zone("Left", new(0.2f, 0.4f, 0.3f), new(-0.36f, 0.42f, 0)));
        hips.Add(Zone("Right", new(0.2f, 0.4f, 0.3f), new(0.36f, 0.42f, 0)));
        return hips;
    }

    static SceneObject Arm(string name, int side, IKGoal hand)
    {
        var arm = Part(name, MarksmanParts.Arm, shoulder * new Vector3(side, 1, 1));
        arm.Add(new Limb { Goal = hand, Length = 0.5f });
        arm.Add(Zone("Hand", new(0.2f, 0.3f, 0.2f), new(0, -0.44f, 0)));
        return arm;
    }

    static SceneObject Leg(string name, int side)
    {
        var leg = Part(name, MarksmanParts.Leg, new(side * 0.15f, Bones.Leg, 0));
        // In spite of its name it covers the whole leg, from 0.01 to 0.63 below the joint. Both
        // legs use the same name, so it does not tell the side.
        leg.Add(Zone("Foot", new(0.26f, 0.62f, 0.28f), new(0, -0.32f, 0)));
        return leg;
    }

    /// <summary>Something else can be worn in its place.</summary>
    static SceneObject Worn(string name, CustomizeType type, Mesh mesh)
    {
        // No face is in the shade of its hat.
        var skin = new MeshDrawer { Mesh = mesh, CastsShadow = type != CustomizeType.Helmet };
        return new(name) { skin, new ItemPoint { Type = type, Skin = skin } };
    }

    static SceneObject Part(string name, Mesh mesh, Vector3 at) => new(name, at) { mesh };

    static SceneObject Zone(string name, Vector3 size, Vector3 middle) =>
        new(name) { new BoxCollider { Size = size, Center = middle, Surface = RangeEffects.StrawSurface } };
}
