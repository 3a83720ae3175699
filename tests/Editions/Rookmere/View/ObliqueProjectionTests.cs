/*
 * Sends points through a camera with an oblique projection and back along a ray, to check that
 * drawing and pointing agree.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class ObliqueProjectionTests
{
    [Fact]
    public void What_lies_behind_the_front_is_shifted_aside_and_up_and_can_still_be_pointed_at()
    {
        using var game = new TestGame(1000, 1000);
        var camera = new Camera { Height = 20 };
        game.Add(new SceneObject("camera") { camera, new ObliqueProjection { ZOffset = -10 } });
        Assert.Equal(new Vector3(0.5f, 0.5f, 10), camera.ToViewport(new(0, 0, 10)));
        // 4 units behind the front at 10 make a shift of 2 along the diagonal, √2 on each axis, so
        // X and Y come to about 0.571.
        var behind = camera.ToViewport(new(0, 0, 14));
        // Half of 4 units to the right and up, of the 20 that it sees.
        Assert.Equal(0.5f + MathF.Sqrt(2) / 20, behind.X, 4);
        Assert.Equal(behind.X, behind.Y, 4);
        var seen = camera.RayThrough(behind.AsVector2() * 1000);
        // Follows the ray to depth 14. The point was on the axis, so x and y must be near 0 and
        // the length near 14.
        var there = seen.Origin + seen.Direction * (14 - seen.Origin.Z) / seen.Direction.Z;
        Assert.InRange(there.Length(), 13.99f, 14.01f);
        camera.Get<ObliqueProjection>()!.Enabled = false;
        Assert.Equal(0.5f, camera.ToViewport(new(0, 0, 14)).X);
    }
}
