/*
 * Puts a house five units in front of a detector and checks how its roof fades away and comes
 * back. The constructor runs the scene until the roof is hidden, and each test then switches the
 * detector off and follows the return through the drawer and the alpha of its material.
 */
namespace Fairground.World.Tests;

public sealed class TransparenterTests : IDisposable
{
    readonly TestGame game = new();
    readonly MeshDrawer drawer = new() { Mesh = new MeshBuilder().Box(Color.White, new(1), default, 0).Build() };
    readonly TransparenterObject roof;
    readonly TransparenterDetail detector = new() { Mask = Layers.Default };

    public TransparenterTests()
    {
        roof = new TransparenterObject { Renderers = { new() { Renderer = drawer } } };
        game.Add(new SceneObject("house", new(0, 0, 5)) { drawer, new BoxCollider(), roof });
        game.Add(new SceneObject("camera") { detector });
        game.Seconds(1);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_stood_in_the_way_is_there_again_when_nobody_looks_any_more()
    {
        Assert.Equal((false, false), (roof.Visible, drawer.Enabled));
        detector.Enabled = false;
        game.Seconds(1);
        Assert.Equal((true, true, 1f), (roof.Visible, drawer.Enabled, drawer.Material.Color.A));
    }

    [Fact]
    public void What_was_switched_off_while_it_came_back_goes_on_coming_back()
    {
        detector.Enabled = false;
        // A fifth of a second stops halfway through the return, so the roof is switched off while
        // its alpha is still changing.
        game.Seconds(0.2);
        roof.Object.Active = false;
        game.Seconds(1);
        roof.Object.Active = true;
        game.Seconds(1);
        Assert.Equal((true, 1f), (drawer.Enabled, drawer.Material.Color.A));
    }
}
