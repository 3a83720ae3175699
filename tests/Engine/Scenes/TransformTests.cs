/*
 * Tests rotation, parenting and scale of transforms, with angles in degrees. Results are compared
 * within a small tolerance because rotations leave rounding errors. Most tests read a transform
 * straight after writing it, without running a frame.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class TransformTests
{
    /// <summary>Left-handed, y up: positive yaw turns right, positive pitch looks down.</summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 0, 1)]
    [InlineData(0, 90, 0, 1, 0, 0)]
    [InlineData(0, 180, 0, 0, 0, -1)]
    [InlineData(90, 0, 0, 0, -1, 0)]
    [InlineData(270, 45, 0, 0, 1, 0)]
    public void Angles_turn_forward(float pitch, float yaw, float roll, float x, float y, float z)
    {
        // Forward is +z. A yaw of 90 turns it to +x, and at a pitch of 270 it points straight up,
        // where a yaw of 45 makes no difference.
        var forward = Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(pitch, yaw, roll));
        Assert.True((forward - new Vector3(x, y, z)).Length() < 1e-5f, $"{forward}");
    }

    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(350, 200, 5)]
    [InlineData(0, 359, 180)]
    [InlineData(90, 40, 0)]
    [InlineData(270, 40, 0)]
    public void Angles_come_back_as_they_were_given(float pitch, float yaw, float roll)
    {
        var back = Angles.FromEuler(pitch, yaw, roll).ToEuler();
        // At pitches of 90 and 270, yaw and roll turn about the same axis and could be traded for
        // each other; the cases there expect the roll to come back as 0.
        Assert.True((back - new Vector3(pitch, yaw, roll)).Length() < 0.1f, $"{back}");
    }

    [Fact]
    public void Looking_at_a_point_turns_forward_to_it()
    {
        var thing = new SceneObject().Transform;
        thing.Position = new(1, 1, 1);
        thing.LookAt(new(1, 1, -5));
        Assert.True((thing.Forward + Vector3.UnitZ).Length() < 1e-5f);
        // Facing -z by a half turn about y also flips right to -x; a thing tipped over on its head
        // would fail here.
        Assert.True((thing.Right + Vector3.UnitX).Length() < 1e-5f);
    }

    [Fact]
    public void Changing_the_parent_keeps_either_the_place_in_the_world_or_the_local_values()
    {
        using var game = new TestGame();
        var parent = new SceneObject("parent");
        parent.Transform.Position = new(10, 0, 0);
        parent.Transform.LocalEulerAngles = new(0, 90, 0);
        parent.Transform.LocalScale = new(2, 2, 2);
        var child = new SceneObject("child");
        child.Transform.Position = new(1, 2, 3);
        game.Add(parent);
        game.Add(child);

        child.SetParent(parent);
        Near(new(1, 2, 3), child.Transform.Position);
        // The parent is scaled by 2, so the child's local scale has to shrink for its world scale
        // to stay 1.
        Near(Vector3.One, child.Transform.WorldScale);
        child.Transform.LocalPosition = new(0, 0, 1);
        // (0, 0, 1) doubled is (0, 0, 2), turned by 90 degrees (2, 0, 0), and moved by the
        // parent's place (12, 0, 0).
        Near(new(12, 0, 0), child.Transform.Position);
        child.SetParent(null, keepWorldPlace: false);
        // The local values are kept this time, and without a parent they are the place in the
        // world.
        Near(new(0, 0, 1), child.Transform.Position);
        Assert.Throws<InvalidOperationException>(() => parent.SetParent(parent));
    }

    [Fact]
    public void What_is_hung_into_a_window_before_it_opens_is_seen_when_it_has()
    {
        using var game = new TestGame();
        var window = game.Add(new SceneObject("window"));
        window.Transform.LocalScale = Vector3.Zero;
        var card = game.Add(new SceneObject("card"));
        card.Transform.LocalScale = new(2);
        // Keeping the world scale is impossible under a parent scaled to zero, as it would mean
        // dividing by zero. The card's own scale of 2 has to survive instead.
        card.SetParent(window);
        window.Transform.LocalScale = Vector3.One;
        Near(new(2), card.Transform.WorldScale);
    }

    [Fact]
    public void An_hour_of_turning_leaves_a_thing_as_it_is()
    {
        var thing = new SceneObject("thing").Transform;
        // 216,000 is 60 frames times 3,600 seconds. Rounding errors of that many small turns would
        // stretch or shrink the forward vector if they added up.
        for (var frame = 0; frame < 216_000; frame++)
            thing.Turn(new(0, 0.5f, 0));
        Assert.Equal(1, thing.Forward.Length(), 1e-4f);
    }

    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True((expected - actual).Length() < 1e-4f, $"expected {expected}, got {actual}");
}
