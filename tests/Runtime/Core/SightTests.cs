/*
 * Tests two things that depend on the player's view: the projection of a world position onto the
 * screen and the fading of a weapon while zooming. Both run without a frame being played, so the
 * results have to be there as soon as the call returns.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class SightTests : IDisposable
{
    sealed class Eye(Camera camera) : IMainCamera
    {
        public Camera Camera => camera;
        public Transform Transform => camera.Transform;
    }

    /// <summary>
    /// A square screen and a 90 degree angle keep the numbers simple: at depth 10 the view reaches
    /// 10 units to each side, so x = 5 lands at 0.5 + 5 / 20 = 0.75.
    /// </summary>
    readonly TestGame game = new(1000, 1000);
    readonly Camera camera = new() { Angle = 90 };

    public SightTests() => game.Add(new SceneObject("camera") { camera });

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, 0, 10, 0.5f, 0.5f)]
    [InlineData(5, 10, 10, 0.75f, 1)]
    [InlineData(5, 0, -10, 0.75f, -1)]
    [InlineData(5, 10, -10, 0.25f, -1)]
    public void A_mark_for_something_behind_the_player_is_below_the_screen(float x, float y, float z, float right, float up)
    {
        // Behind the camera the height is pinned to -1, a full screen below the lower edge,
        // whatever y is.
        var place = new Vector3(x, y, z).From3DToUI(new Eye(camera));
        Assert.Equal(right, place.X, 0.001f);
        Assert.Equal(up, place.Y, 0.001f);
    }

    [Fact]
    public void Things_before_the_eye_fade_while_it_looks_through_a_scope()
    {
        var weapon = new MeshDrawer { Material = { Color = new Color(1, 0.5f, 0) } };
        var fading = new AlphaTweener { Renderers = { weapon } };
        game.Add(new SceneObject("weapon") { weapon, fading });
        fading.Reaction(Message.Zoom, true);
        // Only the alpha changes, and leaving the zoom brings the starting colour back exactly.
        Assert.Equal(new Color(1, 0.5f, 0, 0.1f), weapon.Material.Color);
        fading.Reaction(Message.Zoom, false);
        Assert.Equal(new Color(1, 0.5f, 0), weapon.Material.Color);
    }
}
