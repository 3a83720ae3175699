/*
 * Steps a TestGame by frames or seconds and judges particles by their count and bounds, or by what
 * the canvas above them is to paint. Long lives keep counts from falling where only the emission
 * matters, and zero speed or size takes motion or extent out of the bounds. The last test calls
 * the particle step directly to measure what it allocates.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class ParticleTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new instance of this class for each case, so no case sees the
    /// particles of another.
    /// </summary>
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_burst_flies_falls_and_ends()
    {
        // With no spread they fly straight up together, and with no size the bounds hold just
        // their centres.
        var puff = new Particles { Burst = 40, Life = (0.5f, 1), Speed = 3, Gravity = 10, Spread = 0, Size = 0 };
        game.Add(new SceneObject { puff }).Transform.Position = new Vector3(0, 5, 0);
        game.Frames(1);
        Assert.Equal(40, puff.Count);
        Assert.InRange(puff.Bounds.Min.Y, 5.01f, 5.1f);

        // The height follows 5 + 3t - 5t²: about 5.45 after 0.3 seconds and 4.44 after 0.75.
        game.Seconds(0.3);
        Assert.InRange(puff.Bounds.Center.Y, 5.3f, 5.6f);
        game.Seconds(0.45);
        // Lives are between 0.5 and 1 second, so by now some have ended and some have not. After
        // another 0.3 seconds the longest is over as well.
        Assert.InRange(puff.Count, 1, 39);
        Assert.InRange(puff.Bounds.Center.Y, 4, 4.9f);
        game.Seconds(0.3);
        Assert.Equal(0, puff.Count);
    }

    [Theory]
    [InlineData(true, 1, true)]
    [InlineData(false, 0.5, false)]
    public void A_stream_goes_on_for_its_duration_or_for_ever(bool loops, float duration, bool isPlayingStill)
    {
        var stream = new Particles { Rate = 100, Life = 100, Loops = loops, Duration = duration };
        game.Add(new SceneObject { stream });
        game.Seconds(3);
        Assert.Equal(isPlayingStill, stream.IsPlaying);
        // None dies within its 100 seconds, so the count is all that came out: 100 a second give
        // 300 in 3 seconds, or 50 when the stream ends after 0.5. The margin allows for a particle
        // on the edge of a frame.
        Assert.InRange(stream.Count, isPlayingStill ? 298 : 49, isPlayingStill ? 300 : 51);

        // Stopping ends the flow and leaves those already there alone. Only switching the object
        // off removes them.
        stream.Stop();
        var left = stream.Count;
        game.Seconds(1);
        Assert.Equal(left, stream.Count);
        stream.Object.Active = false;
        Assert.Equal(0, stream.Count);
    }

    [Fact]
    public void Playing_an_effect_plays_all_of_its_parts_again()
    {
        var smoke = new Particles { Burst = 3, Life = 10, PlaysAtOnce = false };
        var flash = new Particles { Burst = 2, Life = 10, PlaysAtOnce = false };
        game.Add(new SceneObject { smoke, new SceneObject { flash } });
        // A second without PlaysAtOnce must bring nothing out.
        game.Seconds(1);
        Assert.Equal((0, 0), (smoke.Count, flash.Count));
        smoke.Play();
        game.Seconds(2);
        // The first ones live for 10 seconds, so the second play adds to them: 3 + 3 and 2 + 2.
        // The flash is on a child object and is reached through the smoke's Play.
        smoke.Play();
        game.Frames(1);
        Assert.Equal((6, 4), (smoke.Count, flash.Count));
    }

    /// <summary>Where the swarm is after its object has moved 100 units to the right.</summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 100)]
    public void They_stay_in_the_world_or_go_along(bool staysInWorld, float x)
    {
        var swarm = new Particles { Burst = 5, Speed = 0, Life = 10, StaysInWorld = staysInWorld };
        var thing = game.Add(new SceneObject { swarm });
        // The burst must come out at the origin before the object moves. Otherwise it would start
        // at 100 in both cases.
        game.Frames(1);
        thing.Transform.Position = new Vector3(100, 0, 0);
        game.Frames(1);
        Assert.Equal(x, swarm.Bounds.Center.X, 3);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Under_a_canvas_they_are_painted_flat_in_its_units(bool staysInWorld)
    {
        // Speed 100 takes a coin only a few units in two frames, so all of them are still within
        // 10 of the holder.
        var coins = new Particles { Burst = 10, Speed = 100, Size = 30, Life = 0.5f, StaysInWorld = staysInWorld };
        var canvas = new Canvas();
        var holder = new SceneObject("Coins") { coins };
        game.Add(new SceneObject { canvas, holder });
        holder.Transform.Position = new Vector3(540, 960, 0);
        game.Frames(2);

        var things = canvas.Painting.Things;
        Assert.Equal(coins.Count, things.Length);
        Assert.Equal(10, things.Length);
        foreach (var coin in things)
        {
            Assert.InRange(coin.Bounds.Center.X, 530, 550);
            Assert.InRange(coin.Bounds.Center.Y, 950, 970);
            Assert.Equal(30, coin.Bounds.Width, 2);
        }
        // Twice their life. The canvas must drop them from its painting too, not only the
        // particles from their count.
        game.Seconds(1);
        Assert.Equal(0, canvas.Painting.Things.Length);
    }

    [Fact]
    public void Thousands_in_motion_leave_no_garbage()
    {
        var rain = new Particles { Rate = 4000, Life = (0.5f, 1), Loops = true, Duration = 0.5f, Burst = 50, Spin = (0, 90) };
        game.Add(new SceneObject { rain });
        // Brings the rain to a steady level before measuring: 4000 a second with a mean life of
        // 0.75 make about 3000 at once.
        game.Seconds(3);
        Assert.InRange(rain.Count, 2000, 5000);
        // The static lambda can capture nothing, so no closure is made for it.
        Assert.Equal(0, Garbage.Of(static () =>
        {
            for (var i = 0; i < 100; i++)
                ParticleSystems.Run();
        }));
    }
}
