/*
 * Tests the services that run things frame by frame: UpdateSystem, Coroutines and the object pool.
 * The constructor puts them into a scene and runs one frame, after which the tests reach them
 * through the static members of BehaviourBase. Units and routines write their names into the
 * shared list seen, so the order of its entries is the order of execution. The pool tests compare
 * object identity instead.
 */
namespace Fairground.Runtime.Tests;

public sealed class RunningTests : IDisposable
{
    /// <summary>
    /// Writes its name before running the action, so a unit whose action throws still shows up in
    /// seen.
    /// </summary>
    sealed class Unit(string name, List<string> seen, Action? update = null) : IUpdatable
    {
        public void AddToManager() => BehaviourBase.UpdateSystem!.AddUpdatable(this);
        public void RemoveFromManager() => BehaviourBase.UpdateSystem!.RemoveUpdatable(this);

        public void Upd(float deltaTime)
        {
            seen.Add(name);
            update?.Invoke();
        }
    }

    public sealed class Coin : Component;

    readonly TestGame game = new();
    readonly List<string> seen = [];

    public RunningTests()
    {
        game.Add(new SceneObject("services") { new UpdateSystem(), new Coroutines(), new PoolManager(), new ResourcesLoader() });
        game.Frames(1);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Units_are_updated_in_order_as_often_as_they_were_added()
    {
        var second = new Unit("second", seen);
        // The failing unit stands first to show that its exception neither stops the units behind
        // it nor removes it: it runs in both frames and leaves two failures.
        new Unit("first", seen, () => throw new InvalidOperationException("broken")).AddToManager();
        second.AddToManager();
        second.AddToManager();
        game.Frames(1);
        Assert.Equal(["first", "second", "second"], seen);
        // One removal takes back one of the two registrations, so the unit still runs once per
        // frame.
        second.RemoveFromManager();
        game.Frames(1);
        Assert.Equal(["first", "second"], seen[3..]);
        Assert.Equal(2, game.TakeFailures().Count);
    }

    [Fact]
    public void A_sender_has_one_routine()
    {
        // Starting runs a routine up to its first yield at once, hence a1, b1, a2 before any
        // frame. The second start under "a" ends the first, and the newcomer runs behind b.
        BehaviourBase.Coroutines!.StartStaticCoroutine("a", Steps("a1"));
        BehaviourBase.Coroutines.StartStaticCoroutine("b", Steps("b1"));
        BehaviourBase.Coroutines.StartStaticCoroutine("a", Steps("a2"));
        game.Frames(1);
        BehaviourBase.Coroutines.StopStaticCoroutine("b");
        // Stopping a sender without a routine does nothing.
        BehaviourBase.Coroutines.StopStaticCoroutine("nobody");
        game.Frames(1);
        Assert.Equal(["a1", "b1", "a2", "b1", "a2", "a2"], seen);

        IEnumerator<Wait> Steps(string name)
        {
            while (true)
            {
                seen.Add(name);
                yield return Wait.Frame;
            }
        }
    }

    [Fact]
    public void A_routine_that_another_replaces_in_its_first_step_ends_there()
    {
        // Second is started under the same sender while First is still inside its own start.
        // Second must stay the registered routine: if First were recorded after its step, it would
        // resume and add "first", and the stop below would miss Second.
        BehaviourBase.Coroutines!.StartStaticCoroutine("a", First());
        game.Frames(1);
        BehaviourBase.Coroutines.StopStaticCoroutine("a");
        game.Frames(1);
        Assert.Equal(["second", "second"], seen);

        IEnumerator<Wait> First()
        {
            BehaviourBase.Coroutines!.StartStaticCoroutine("a", Second());
            yield return Wait.Frame;
            seen.Add("first");
        }

        IEnumerator<Wait> Second()
        {
            while (true)
            {
                seen.Add("second");
                yield return Wait.Frame;
            }
        }
    }

    [Fact]
    public void The_pool_gives_back_the_oldest_and_then_copies_of_the_template()
    {
        var pool = BehaviourBase.Pool!;
        var template = new SceneObject("coin") { new Coin() }.Get<Coin>()!;
        Coin[] coins = [pool.Get("coin", template)!, pool.Get("coin", template)!, pool.Get("coin", template)!];
        Assert.All(coins, coin => Assert.Equal("coin", coin.Name));
        foreach (var coin in coins)
        {
            pool.PutIntoPool("coin", coin);
            // The second put of the same coin must not count, or coins[0] would be handed out
            // twice below.
            pool.PutIntoPool("coin", coin);
        }
        Assert.False(coins[0].Object.Active);
        // A coin destroyed while it lies in the pool is skipped, so coins[2] follows coins[0].
        // With the pool empty, the next request yields a new copy.
        coins[1].Object.Destroy();

        Assert.Same(coins[0], pool.Get("coin", template));
        Assert.True(coins[0].Object.IsActive);
        Assert.Same(coins[2], pool.Get("coin", template));
        Assert.DoesNotContain(pool.Get("coin", template), coins);
    }

    [Template("RunningTests/Coin")]
    static SceneObject Treasure() => [new Coin()];

    [Template("RunningTests/Next")]
    static SceneObject Next() => [];

    [Fact]
    public void What_comes_from_the_pool_leaves_with_its_scene()
    {
        // The services have to outlive the scene change, because the second round of the loop uses
        // the same pool again.
        game.Find("services").SurviveSceneChanges();
        var template = BehaviourBase.ResourcesLoader!.Load<SceneObject>("RunningTests/Coin")!;
        var pool = BehaviourBase.Pool!;
        foreach (var get in (Func<Coin>[])
        [
            () => pool.Get<Coin>("coin", "RunningTests/Coin")!,
            () => pool.Get("coin", template.Get<Coin>()!)!,
        ])
        {
            var fresh = get();
            pool.PutIntoPool("coin", fresh);
            var used = get();
            Assert.Same(fresh, used);
            Assert.True(used.Object.IsActive);
            // A pooled object comes back without a parent, as a root of the current scene, and so
            // it goes when the next scene opens.
            Assert.Null(used.Object.Parent);
            game.Open("RunningTests/Next");
            Assert.False(used.IsAlive());
        }
    }
}
