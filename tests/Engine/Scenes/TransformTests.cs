using System.Numerics;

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
        Assert.True((back - new Vector3(pitch, yaw, roll)).Length() < 0.1f, $"{back}");
    }

    [Fact]
    public void Looking_at_a_point_turns_forward_to_it()
    {
        var thing = new SceneObject().Transform;
        thing.Position = new(1, 1, 1);
        thing.LookAt(new(1, 1, -5));
        Assert.True((thing.Forward + Vector3.UnitZ).Length() < 1e-5f);
        Assert.True((thing.Right + Vector3.UnitX).Length() < 1e-5f);
    }
}
