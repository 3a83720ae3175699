/*
 * Feeds mouse axes to a first-person camera as messages, lets a second pass and checks the angles
 * of the object that carries it, then destroys that object and expects the pointer to be free
 * again.
 */
using Axis = Fairground.Runtime.Axis;

namespace Fairground.World.Tests;

public sealed class FPCameraTests
{
    [Fact]
    public void It_looks_around_with_the_mouse_and_gives_the_pointer_back()
    {
        using var game = new TestGame();
        var (eye, camera) = (new SceneObject("eye") { new Camera() }, new FPCamera());
        eye.Add(camera);
        camera.InitComponents();
        game.Add(eye);
        game.Frames(1);
        Assert.Equal(PointerMode.Locked, Input.PointerMode);
        camera.Reaction(Message.Axis, Axis.Mouse_X, 3f);
        // Three units to the side give 30 degrees, but -100 ends at 85, where the tilt stops.
        camera.Reaction(Message.Axis, Axis.Mouse_Y, -100f);
        game.Seconds(1);
        Assert.Equal((30, 85), (MathF.Round(eye.Transform.LocalEulerAngles.Y), MathF.Round(eye.Transform.LocalEulerAngles.X)));
        eye.DestroyNow();
        Assert.Equal(PointerMode.Free, Input.PointerMode);
    }
}
