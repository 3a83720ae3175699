/*
 * Checks which camera sees, how far views turn and how pointer input is told apart. Eyes builds a
 * first-person rig and Place a spot for onlookers; the tests send messages or pointer moves, let
 * frames pass and then read the cameras' state and angles. CameraSwitcher gets its key presses
 * through the shared InputController, the other cameras through direct calls or the simulated
 * pointer.
 */
using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter.Tests;

public sealed class CameraTests : IDisposable
{
    readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    [Fact]
    public void The_dead_look_around_and_see_with_their_own_eyes_again_when_they_return()
    {
        var switcher = new CameraSwitcher();
        yard.Game.Add(new SceneObject("switcher") { switcher });
        var (own, tower, well) = (new Camera(), Place("tower"), Place("well"));
        yard.Game.Add(Eyes(own));
        yard.Game.Add(tower);
        yard.Game.Add(well);
        yard.Game.Frames(2);
        switcher.Reaction(Message.LevelLoaded, null, MapType.Battle);
        // While the player lives the key changes nothing. After Destroy it goes from tower to well
        // and back to his own eyes; Respawn returns there from anywhere in the round, here from
        // the tower.
        Press();
        Assert.Equal(own, Seeing());
        switcher.Reaction(Message.Destroy);
        Press();
        Assert.Equal(tower.Get<Camera>(), Seeing());
        Press();
        Press();
        Assert.Equal(own, Seeing());
        Press();
        switcher.Reaction(Message.Respawn);
        Assert.Equal(own, Seeing());

        // Single also fails when two cameras are on at once or none is.
        Camera Seeing() => Assert.Single(Scenes.All<Camera>(), camera => camera.Enabled);
        static void Press() => BehaviourBase.InputController!.Event(Message.Button, ButtonKey.SwitchCamera, ButtonMode.Down);
    }

    /// <summary>
    /// Only the tag marks a place. It is made without a camera, yet the test expects to find one on
    /// it after the switch.
    /// </summary>
    static SceneObject Place(string name) => new(name) { Tag = "CameraSlot" };

    /// <summary>
    /// Body and joint are separate so that looking sideways turns the body and looking up or down
    /// tilts only the joint. The component is added last because it needs the transforms of both.
    /// </summary>
    static SceneObject Eyes(Camera camera)
    {
        var joint = new SceneObject("joint") { new SceneObject("camera") { camera } };
        var body = new SceneObject("body") { joint };
        body.Add(new FirstPersonCamera { Camera = camera, Rig = joint.Transform, RotationObject = body.Transform });
        return body;
    }

    [Fact]
    public void Eyes_turn_as_the_mouse_moves_but_not_over_backwards()
    {
        var eyes = yard.Game.Add(Eyes(new Camera()));
        yard.Game.Frames(2);
        for (var i = 0; i < 10; i++)
        {
            eyes.Get<FirstPersonCamera>()!.Reaction(Message.Axis, Axis.Mouse_X, 1f);
            eyes.Get<FirstPersonCamera>()!.Reaction(Message.Axis, Axis.Mouse_Y, -30f);
            yard.Game.Frames(1);
        }
        // Ten steps of 1 make 20 degrees, 2 for each unit. The vertical moves add up to 300 units,
        // but the tilt stops at 85.
        Assert.Equal(20, eyes.Transform.EulerAngles.Y, 0.1f);
        Assert.Equal(85, eyes.ChildAt(0).Transform.LocalEulerAngles.X, 0.1f);
    }

    [Theory]
    [InlineData(350, 10)]
    [InlineData(10, 350)]
    [InlineData(0, 90)]
    public void What_is_on_show_turns_the_short_way_and_no_further(float from, float to)
    {
        var camera = new CameraInBase { Main = false, Chase = true, RotationSpeed = 60 };
        yard.Game.Add(new SceneObject("stand") { camera, new Camera() });
        yard.Game.Frames(1);
        // The camera first gets eight seconds to settle at the starting angle, so that only the
        // second move is measured.
        camera.Run(camera.Move(from));
        yard.Game.Seconds(8);
        var turned = 0f;
        var last = camera.Transform.EulerAngles.Y;
        camera.Run(camera.Move(to));
        for (var i = 0; i < 480; i++)
        {
            yard.Game.Frames(1);
            // The remainder brings a step into the range from -180 to 180, so passing from 359 to
            // 1 counts as 2 degrees. From 350 to 10 the sum must be 20; the long way round would
            // give 340, and overshooting would add to it as well.
            turned += MathF.Abs(MathF.IEEERemainder(camera.Transform.EulerAngles.Y - last, 360));
            last = camera.Transform.EulerAngles.Y;
        }
        Assert.Equal(to, last, 0.01f);
        Assert.Equal(MathF.Abs(MathF.IEEERemainder(to - from, 360)), turned, 0.5f);
    }

    [Theory]
    [InlineData(PlatformKind.Linux)]
    [InlineData(PlatformKind.Android)]
    public void A_tap_on_a_field_says_where_and_a_drag_turns_the_view(PlatformKind platform)
    {
        Platform.Kind = platform;
        var (camera, ear) = (new Camera(), new Ear(Message.Hit));
        StaticType.UI.AddSubscriber(ear);
        var rig = yard.Game.Add(new SceneObject("rig") { new FixedCamera { Camera = camera }, new SceneObject("camera") { camera } });
        yard.Game.Add(new SceneObject("field", new(0, 0, 60)) { new BoxCollider { Size = new(400, 400, 1) } }).Tag = "Field";
        yard.Game.Add(new SceneObject("place", new(640, 360, 0)));
        yard.Game.Frames(1);
        // A drag must turn the rig without reporting a hit, although it begins on the same place
        // as the later tap.
        yard.Game.Drag("place", new Vector2(100, 0));
        Assert.Empty(ear.Heard);
        Assert.NotEqual(0, rig.Transform.EulerAngles.Y);
        // Moving the pointer away for a frame keeps the tap from being taken for a part of the
        // drag.
        yard.Game.Point(default(Vector2));
        yard.Game.Frames(1);
        if (platform == PlatformKind.Android)
            yard.Game.Tap("place");
        else
            yard.Game.Click("place");
        Assert.EndsWith("field", Assert.Single(ear.Heard));
    }
}
