/*
 * Builds the player's own hands and arms for the first-person view, and lends single hands to
 * other models. Make puts two hands and two arms under one tilting object, and a Limb in each arm
 * is told which hand it belongs to. WholeArm gives a left hand with a fixed arm and no Limb, for
 * models that move it as one piece. Open and Close shape the meshes, and Dressed gives them their
 * drawer.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Two bare hands, as one sees one's own. They reach for whatever is put between them.</summary>
static class OwnHands
{
    /// <summary>
    /// Hangs down from the elbow at zero to the wrist at -0.445. The cone is turned by 180 degrees
    /// so that its wide end is at the elbow.
    /// </summary>
    static readonly Mesh sleeve = new Tailor()
        .Cone(Dye.Jacket, 0.058f, 0.05f, 0.4f, new(0, -0.16f, 0), 0.02f, new(180, 0, 0))
        .Disc(Dye.Trim, 0.06f, 0.05f, new(0, -0.36f, 0), 0.02f)
        .Disc(Dye.Skin, 0.042f, 0.07f, new(0, -0.41f, 0), 0.015f, shade: 0.8f)
        .Build(0.0035f);

    public static readonly Mesh RightPalm = Open(1);

    /// <summary>A right hand closed around a handle that lies along its forward, with the thumb on top.</summary>
    public static readonly Mesh Fist = Close();

    [Template("Models/Hands/HandsMilitary")]
    static SceneObject Make()
    {
        var (left, right) = (Hand("HandL", -1), Hand("HandR", 1));
        var free = new SceneObject(HandMoves.Free, RifleModels.Forend);
        var weapon = new SceneObject("RightPoint");
        var moves = new Animator();
        var tilt = new SceneObject(HandMoves.Tilt)
        {
            weapon,
            free,
            left,
            right,
            Arm("ElbowL", new(-0.34f, -0.34f, -0.02f), IKGoal.LeftHand, left, free),
            Arm("ElbowR", new(0.17f, -0.36f, -0.36f), IKGoal.RightHand, right, null),
        };
        var model = new SceneObject("Model") { moves, tilt };
        // Held is the first child of each hand, and ChildAt(0) relies on that.
        var animator = new HandsAnimator
        {
            Animator = moves,
            Model = model.Transform,
            CagePoint = left.ChildAt(0).Transform,
            BoltPoint = right.ChildAt(0).Transform,
            RightPoint = weapon.Transform,
            LeftPoint = left.Transform,
        };
        model.Add(new HandsAnimatorEvents { HandsAnimator = animator });
        model.Add(new IKController { IkActive = true, Type = IKType.FirstPerson });
        var hands = new SceneObject()
        {
            new HandSway(),
            animator,
            new HeldWeapon { Hands = animator, Message = Message.WeaponChase },
            model,
        };
        // Comes last, when the whole model hangs together: the hands' camera of MarksmanRig shows
        // this layer and no other.
        hands.SetLayer(UnitLayers.LocalPlayer);
        return hands;
    }

    /// <summary>
    /// The object stands at the elbow. Its length of 0.46 is a little more than the sleeve's 0.445,
    /// so the wrist ends at the hand.
    /// </summary>
    static SceneObject Arm(string name, Vector3 elbow, IKGoal goal, SceneObject hand, SceneObject? free) => new(name, elbow)
    {
        new Limb { Goal = goal, Length = 0.46f, Hand = hand.Transform, Free = free?.Transform },
        Dressed(sleeve),
    };

    /// <summary>A left hand with its arm, which comes up from behind.</summary>
    public static SceneObject WholeArm(string name, Vector3 at)
    {
        // Nearly the length of the sleeve, so that its wrist meets the palm at zero.
        const float length = 0.44f;
        var arm = new SceneObject("Arm") { Dressed(sleeve) };
        arm.Transform.LocalEulerAngles = new(-144, 0, 20);
        // The arm must be turned first, since Up follows from its angles. It has no parent yet, so
        // Up is also right as a local direction.
        arm.Transform.LocalPosition = length * arm.Transform.Up;
        return new(name, at) { Palm(-1), arm };
    }

    static SceneObject Hand(string name, int side) => new(name) { new SceneObject("Held"), Palm(side) };

    /// <summary>Closed around something that lies along its forward.</summary>
    /// <param name="side">-1 for the left one.</param>
    public static MeshDrawer Palm(int side) => Dressed(Open(side));

    static Mesh Open(int side)
    {
        var palm = new Tailor().Box(Dye.Skin, new(0.08f, 0.062f, 0.1f), new(side * 0.012f, -0.012f, -0.005f), 0.028f);
        // Four fingers from back to front, at -0.04, -0.012, 0.016 and 0.044. Each is 0.027 wide,
        // which leaves a gap of 0.001, and each is a little lighter than the one before, so that
        // they can be told apart.
        for (var i = 0; i < 4; i++)
            palm.Box(
                Dye.Skin, new(0.028f, 0.066f, 0.027f), new(-side * 0.04f, 0.026f, -0.04f + i * 0.028f), 0.012f, new(0, 0, side * 14),
                0.9f + 0.03f * i);
        // The thumb is on the other side of the handle from the fingers, and leans the opposite
        // way.
        palm.Box(Dye.Skin, new(0.028f, 0.075f, 0.034f), new(side * 0.042f, 0.03f, -0.02f), 0.013f, new(0, 0, -side * 12), 0.88f);
        return palm.Build(0.0035f);
    }

    static Mesh Close()
    {
        var fist = new Tailor()
            .Box(Dye.Skin, new(0.04f, 0.088f, 0.108f), new(0.042f, 0, 0), 0.019f)
            .Box(Dye.Skin, new(0.088f, 0.03f, 0.094f), new(0.005f, 0.042f, 0.002f), 0.014f, default, 0.96f)
            .Box(Dye.Skin, new(0.03f, 0.084f, 0.034f), new(-0.034f, 0.014f, 0.042f), 0.014f, new(-12, 0, 0), 0.94f);
        for (var i = 0; i < 4; i++)
        {
            // Each finger is two boxes, one under the handle and one up its left side. They lie at
            // -0.041, -0.0145, 0.012 and 0.0385, and the second box is lighter by 0.04 to show the
            // bend.
            var (along, shade) = (-0.041f + i * 0.0265f, 0.88f + 0.03f * i);
            fist.Box(Dye.Skin, new(0.088f, 0.03f, 0.026f), new(0.008f, -0.042f, along), 0.012f, default, shade)
                .Box(Dye.Skin, new(0.028f, 0.052f, 0.0255f), new(-0.036f, -0.026f, along), 0.012f, default, shade + 0.04f);
        }
        return fist.Build(0.0035f);
    }

    /// <summary>
    /// Takes the dyes of Person 0, whoever the player is. Each call makes its own material, so a
    /// change to one drawer's material leaves the others as they are.
    /// </summary>
    static MeshDrawer Dressed(Mesh mesh) => new() { Mesh = mesh, CastsShadow = false, Material = new() { Texture = Dyes.Of(0)[0] } };
}
