/*
 * Checks the lists and events that each kind of component keeps of its own instances. Items holds
 * those that are enabled, InstancedItems also those that are switched off, and the events tell of
 * changes in the former. The lists belong to the closed generic type, so lanterns and gates do not
 * mix.
 */
namespace Fairground.World.Tests;

public sealed class RegistryTests
{
    internal sealed class Lantern : MultipleComponentBase<Lantern>;

    internal sealed class Gate : MultipleComponentBase<Gate>;

    [Fact]
    public void Each_kind_knows_who_is_there_and_tells_who_comes_and_goes()
    {
        using var game = new TestGame();
        var told = new List<string>();
        game.Expect("one who fails");
        // Fails for the second lantern before the next subscriber has its turn, which must still
        // hear "+second".
        Lantern.OnAddEvent += static lantern => _ = lantern.Name == "second" ? throw new InvalidOperationException("one who fails") : 0;
        Lantern.OnAddEvent += lantern => told.Add($"+{lantern.Name}");
        Lantern.OnRemoveEvent += lantern => told.Add($"-{lantern.Name}");
        var (first, second) = (new Lantern(), new Lantern());
        game.Add(new SceneObject("first") { first });
        game.Add(new SceneObject("second") { second });
        game.Add(new SceneObject("gate") { new Gate() });
        Assert.Equal([first, second], Lantern.Items);

        first.Enabled = false;
        Assert.Equal([second], Lantern.Items);
        Assert.Equal([first, second], Lantern.InstancedItems);

        first.Enabled = true;
        // Whoever is enabled again joins at the end, so the order is that of the latest coming.
        Assert.Equal([second, first], Lantern.Items);

        second.Object.Destroy();
        // Destroy, unlike DestroyNow, is given a frame to take effect.
        game.Frames(1);
        Assert.Equal([first], Lantern.Items);
        Assert.Equal([first], Lantern.InstancedItems);
        Assert.Equal(["+first", "+second", "-first", "+first", "-second"], told);
        Assert.Single(Gate.Items);
    }
}
