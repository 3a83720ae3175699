using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class WalkTests : IDisposable
{
    readonly Walk walk = new();

    public void Dispose() => walk.Dispose();

    [Fact]
    public void Keys_lead_the_player_and_what_one_sees_of_him_looks_where_he_goes()
    {
        walk.Game.Hold(Key.D);
        walk.Game.Seconds(1);
        Assert.InRange(walk.Me.Transform.Position.X, 9, 11);
        Assert.Equal(0, walk.Me.Transform.Position.Y, 0.1f);
        Assert.Equal(walk.Me.Transform.Position.X, walk.Me.Model.Transform.Position.X, 0.9f);
        Assert.Equal(1, walk.Me.Model.Transform.Forward.X, 0.01f);
        // Two keys lead no further than one, and nobody walks backwards.
        var before = walk.Me.Transform.Position;
        walk.Game.Hold(Key.S);
        walk.Game.Seconds(1);
        Assert.InRange(Vector3.Distance(before, walk.Me.Transform.Position), 9, 11);
        Assert.Equal(-0.7f, walk.Me.Model.Transform.Forward.Z, 0.1f);
        walk.Game.Release(Key.D);
        walk.Game.Release(Key.S);
        walk.Game.Seconds(0.5);
        Assert.Equal(0, walk.Me.Rigidbody.Velocity.Length(), 0.01f);
        Assert.Equal(walk.Me.Transform.Position, GameComponent.MyPosition);
    }
}
