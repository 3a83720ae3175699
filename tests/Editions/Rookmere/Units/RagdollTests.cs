/*
 * Throws a figure onto a floor with its ragdoll, and checks that it lies low with its limbs still
 * at their joints, then stands where it stood before.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class RagdollTests
{
    [Fact]
    public void Who_falls_lies_on_the_ground_in_one_piece_and_gets_up_as_he_was()
    {
        using var game = new TestGame();
        Physics.LetMeet(Layers.Meetings);
        // The box is 2 high with its centre at -1, so the ground lies at height 0.
        game.Add(new SceneObject("floor", new(0, -1, 0)) { new BoxCollider { Size = new(100, 2, 100) } });
        var figure = Figure.Of(new Outfit(Shirt: 0xFFC52E));
        game.Add(figure);
        var ragdoll = figure.Add<Ragdoll>();
        game.Seconds(0.2);
        var (hips, head) = (figure.Descendant(Figure.Hips)!.Transform, figure.Descendant(Figure.Head)!.Transform);
        // A Vector3 is copied by value, so this keeps the standing height while the head falls.
        var standing = head.Position;
        ragdoll.Fall(new(0, 0, 6));
        game.Seconds(2.5);
        Assert.InRange(head.Position.Y, 0, 1.2f);
        Assert.InRange(head.Position.Z, 0.5f, 8);
        // Joints are given in the space of the hips and turned into world space, so the check
        // holds however the body has come to lie.
        foreach (var (part, joint) in new[]
        {
            (Figure.Head, new Vector3(0, 0.98f, 0)), (Figure.LeftArm, new(-0.62f, 0.86f, 0)), (Figure.LeftLeg, new(-0.24f, -0.05f, 0)),
        })
            Assert.InRange(Vector3.Distance(hips.ToWorld(joint), figure.Descendant(part)!.Transform.Position), 0, 0.15f);
        ragdoll.Rise();
        game.Seconds(0.2);
        Assert.InRange(Vector3.Distance(standing, head.Position), 0, 0.05f);
    }
}
