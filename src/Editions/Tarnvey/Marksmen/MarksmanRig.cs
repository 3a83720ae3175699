/*
 * Builds the object that carries the player's view: two cameras on one joint, and the components
 * that steer them. Seat, LastLook, Scope and ClearGlass all work on the same FirstPersonCamera, so
 * they must get this very instance. Standing, Kneeling and Lying are empty places which tell it
 * how high the eyes are.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>The player's eyes, to which his hands come. They find his unit by themselves.</summary>
static class MarksmanRig
{
    const float EyeHeight = 1.56f, KneelingHeight = 0.86f;

    /// <summary>Where the rifle is when nothing moves it.</summary>
    static readonly Vector3 rest = new(0.17f, -0.19f, 0.46f);

    [Template("Units/MarksmanRig")]
    static SceneObject Make()
    {
        // Lying begins at eye height, but LastLook gets it as its Place and moves it once the
        // player has fallen.
        var (standing, kneeling, lying) = (Place("Standing", EyeHeight), Place("Kneeling", KneelingHeight), Place("Lying", EyeHeight));
        var camera = new Camera { Angle = Scope.BareEye, Near = 0.06f, Far = 600, Layers = ~(LayerMask)UnitLayers.LocalPlayer };
        // Draws nothing but the player's own hands, which the other camera leaves out. It has no
        // background, so the world stays visible behind them.
        var hands = new Camera
        {
            Angle = Scope.BareEye,
            Near = 0.02f,
            Far = 5,
            Order = 1,
            Background = null,
            HasShadows = false,
            Layers = UnitLayers.LocalPlayer,
        };
        var eyes = new FirstPersonCamera
        {
            Camera = camera,
            HandsCamera = hands,
            NormalPosition = standing.Transform,
            CrouchPosition = kneeling.Transform,
            DeathPosition = lying.Transform,
            SencitivityNormal = new(75, 75),
        };
        var seat = new Seat { Eyes = eyes };
        var last = new LastLook { Eyes = eyes, Place = lying.Transform };
        var scope = new Scope { Eyes = eyes, Seat = seat, Last = last };
        var holder = new SceneObject("Hands", rest);
        holder.Add(new HandsController { Point = holder.Transform });
        var joint = Place("Eyes", EyeHeight);
        joint.Add(new SceneObject("Camera")
        {
            camera, new TownSky(), new SoundListener(),
            new SceneObject("HandsCamera") { hands, holder },
        });
        // The camera component was made before the objects it turns, so they are handed to it
        // afterwards. LastLook needs RotationObject to step back and Rig to get up.
        var rig = new SceneObject() { eyes, seat, last, scope, new ClearGlass { Eyes = eyes }, standing, kneeling, lying, joint };
        (eyes.Rig, eyes.RotationObject, eyes.Hands) = (joint.Transform, rig.Transform, holder.Transform);
        return rig;
    }

    static SceneObject Place(string name, float height) => new(name, new(0, height, 0));
}
