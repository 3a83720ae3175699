/*
 * Checks how far a CharacterMover gets when it walks to the right against different surroundings,
 * how it comes down a stair, and whether a trigger notices it. The constructor lays a ground whose
 * top is at height 0 and sets the walker just above it. Walk repeats one speed step by step, and
 * the tests compare the place reached with one that follows from the blocks' sizes.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class CharacterMoverTests : PhysicsTest
{
    readonly CharacterMover walker = new();

    public CharacterMoverTests()
    {
        Put(new BoxCollider { Size = new Vector3(100, 2, 100) }, y: -1);
        Put(walker, y: 0.1f);
    }

    /// <summary>What stands in the way to the right, and where somebody is who has walked against it for 2 seconds.</summary>
    public static TheoryData<string, SceneObject, Vector3> Ways => new()
    {
        { "nothing", [], new(8, 0, 0) },
        { "a wall", Block(new(3, 1, 0), new(1, 4, 20)), new(2, 0, 0) },
        { "a slanted wall", Block(new(4, 1, 0), new(1, 4, 60), new(0, 45, 0)), new(5.4f, 0, 2.7f) },
        { "a kerb", Block(new(53, 0, 0), new(100, 0.8f, 20)), new(8, 0.4f, 0) },
        { "a bench", Block(new(53, 0, 0), new(100, 1.2f, 20)), new(2.5f, 0, 0) },
        { "a low door", Block(new(53, 2, 0), new(100, 1, 20)), new(2.5f, 0, 0) },
        { "a ramp", Block(new(3, 0, 0), new(40, 0.1f, 20), new(0, 0, 30)), new(7.9f, 3, 0) },
        { "a roof", Block(new(3, 0, 0), new(40, 0.1f, 20), new(0, 0, 60)), new(2.5f, 0, 0) },
    };

    /// <summary>
    /// At 4 a second, 100 steps over free ground give 8. The wall's near face is at 3 - 0.5 = 2.5,
    /// and the walker's middle stops about 0.5 before it, at 2. The kerb's top at 0.4 is climbed,
    /// while the bench's top at 0.6 stops the walker.
    /// </summary>
    [Theory, MemberData(nameof(Ways))]
    public void Walks_as_far_as_the_world_lets_it(string what, SceneObject thing, Vector3 expected)
    {
        Game.Add(thing);
        Walk(new Vector3(4, 0, 0), 100);
        Assert.True(
            Vector3.Distance(expected, walker.Transform.Position) < 0.6f, $"{what}: at {walker.Transform.Position}, not {expected}");
        Assert.True(walker.IsOnGround);
    }

    [Fact]
    public void Falls_lands_and_stays_on_a_stair_on_its_way_down()
    {
        // The tops go down by 0.4 a block, from 1.6 at x = 0 to 0 at x = 4, so the later blocks
        // don't rise above the ground.
        for (var i = 0; i < 8; i++)
            Game.Add(Block(new(i, 1.4f - 0.4f * i, 0), new(1, 0.4f, 4)));
        walker.Transform.Position = new Vector3(0, 4, 0);
        Walk(default, 1);
        Assert.False(walker.IsOnGround);
        Walk(default, 60);
        Assert.True(walker.IsOnGround);
        // 140 steps at 3 a second cover about 8.4, well past the last raised block, which ends at
        // 3.5. Looking after every step catches a short hop that a look at the end would miss.
        for (var i = 0; i < 140; i++)
        {
            Walk(new Vector3(3, 0, 0), 1);
            Assert.True(walker.IsOnGround, $"In the air at {walker.Transform.Position}.");
        }
        Assert.Equal(0, walker.Transform.Position.Y, 0.1f);
    }

    [Fact]
    public void Is_noticed_by_triggers()
    {
        var gate = new BoxCollider { IsTrigger = true, Size = new Vector3(1, 4, 4) };
        var visitors = 0;
        gate.Entered.Add(_ => visitors++);
        Put(gate, x: 3);
        // The gate reaches from 2.5 to 3.5 and the walk goes on to about 8, so the walker passes
        // right through and counts once.
        Walk(new Vector3(4, 0, 0), 100);
        Assert.Equal(1, visitors);
    }

    void Walk(Vector3 speed, int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            walker.Walk(speed);
            Steps(1);
        }
    }

    static SceneObject Block(Vector3 at, Vector3 size, Vector3 turn = default)
    {
        var block = new SceneObject("block", at) { new BoxCollider { Size = size } };
        block.Transform.LocalEulerAngles = turn;
        return block;
    }
}
