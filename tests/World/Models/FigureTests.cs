/*
 * Looks at the limbs of built figures to see whether they are animated: the legs when the figure
 * is moved, the head when it is hit. A limb at rest has the identity as its local rotation, which
 * is what both tests compare with.
 */
using System.Numerics;

namespace Fairground.World.Tests;

public sealed class FigureTests
{
    [Fact]
    public void Figures_walk_as_fast_as_they_move_and_then_stand_still()
    {
        using var game = new TestGame();
        var template = Figure.Of(new Outfit(Shirt: 0xFFC52E));
        game.Add(new SceneObject("eye", new(0, 2, -20)) { new Camera() });
        var (walker, stander) = (template.Copy(), template.Copy());
        for (var i = 0; i < 30; i++)
        {
            // Nobody tells the figure to walk; its place is changed by 3 units a second, and the
            // legs have to follow from that.
            walker.Transform.Position += 3 * Time.Step * Vector3.UnitZ;
            game.Frames(1);
        }
        Assert.NotEqual(Quaternion.Identity, LegOf(walker).LocalRotation);
        Assert.Equal(Quaternion.Identity, LegOf(stander).LocalRotation);
        game.Seconds(3);
        // The swing may leave a rest below 0.01, but a second later it must be exactly the same,
        // so the legs have truly stopped and do not fade on for ever.
        var still = LegOf(walker).LocalRotation;
        Assert.InRange(MathF.Abs(still.X), 0, 0.01f);
        game.Seconds(1);
        Assert.Equal(still, LegOf(walker).LocalRotation);
    }

    [Fact]
    public void Whoever_is_hit_staggers()
    {
        using var game = new TestGame();
        var figure = Figure.Of(new Outfit(Shirt: 0xFFC52E));
        var system = new AnimatorSystemBase { LogicType = AnimatorLogicType.SimplePack };
        figure.Add(system);
        game.Add(figure);
        game.Frames(2);
        // The head has to be still before the blow, or the turn seen six frames later would prove
        // nothing.
        Assert.Equal(Quaternion.Identity, HeadRotation());
        system.Hit();
        game.Frames(6);
        Assert.NotEqual(Quaternion.Identity, HeadRotation());

        Quaternion HeadRotation() => figure.Descendant(Figure.Head)!.Transform.LocalRotation;
    }

    static Transform LegOf(SceneObject figure) => figure.Descendant(Figure.LeftLeg)!.Transform;
}
