/*
 * Tests things that can be broken: how blows use up their life, what takes their place, how they
 * are made whole and who is told of it. A barrel with 10 HP and a hidden ruin is set up for each
 * test, after the containers that find things by collider or by id. Blows are given directly or
 * through the collider, and the return to the hangar is sent as a UI message.
 */
using System.Numerics;

namespace Fairground.World.Tests;

public sealed class CrashableTests : IDisposable
{
    readonly TestGame game = new();
    readonly SceneObject ruin = new("ruin") { Active = false };
    readonly CrashableObject barrel;

    public CrashableTests()
    {
        game.Add(new SceneObject("services") { new UIMain(), new CrashableContainer(), new CollidersContainer() });
        barrel = new CrashableObject { Id = 7, Settings = new() { [SettingName.HP] = new(10) }, CrashModels = { ruin } };
        // The ruin hangs below the barrel, yet it is expected to be active while the barrel is
        // not.
        game.Add(new SceneObject("place") { new SceneObject("barrel") { barrel, new BoxCollider(), ruin } });
        game.Frames(1);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void It_breaks_at_the_last_blow_and_can_be_made_whole()
    {
        var hit = new Settings { [SettingName.Damage] = new(6) };
        var collider = barrel.Get<Collider>()!;
        // The first blow goes by way of the collider, which the container must know as part of the
        // barrel. It takes 6 of 10, so 4 are left.
        BehaviourBase.CollidersContainer!.GetCollider(collider)!.Process(1, collider, hit, default, 0);
        Assert.False(barrel.IsBroken);
        // GetDamage returns true only for the blow that breaks: the second 6 is more than the 4
        // left, and the third meets something already broken.
        Assert.True(barrel.GetDamage(1, 6, default));
        Assert.False(barrel.GetDamage(1, 6, default));
        Assert.Equal((false, true), (barrel.Object.IsActive, ruin.IsActive));
        StaticType.UI.Reaction(Message.ToHangar);
        Assert.Equal((true, false), (barrel.Object.IsActive, ruin.IsActive));
        // False because 6 of 10 leaves 4 again: the barrel has its full life back and not just its
        // looks.
        Assert.False(barrel.GetDamage(1, 6, default));
    }

    [Fact]
    public void A_copy_of_something_broken_is_whole()
    {
        var (one, other) = (barrel.Copy(), barrel.Copy());
        game.Frames(1);
        Assert.True(one.GetDamage(1, 10, default));
        // If the copies shared their life or their broken state, the second would already be gone
        // and this would be false.
        Assert.True(other.GetDamage(1, 10, default));
    }

    [Fact]
    public void What_was_destroyed_with_its_map_is_left_in_peace()
    {
        barrel.Death();
        barrel.Object.DestroyNow();
        // The barrel is broken and then destroyed, so neither the message nor the id may reach it
        // any more. The unknown id gives a line in the log and no exception.
        StaticType.UI.Reaction(Message.ToHangar);
        BehaviourBase.CrashableContainer!.DestroyReceive(7);
        Assert.Contains(game.Lines, line => line.Text.Contains("does not contain crashable object id '7'"));
    }

    /// <summary>
    /// Plays every part that can be told of a blow and writes the calls in one list, so their order
    /// can be compared as well.
    /// </summary>
    internal sealed class Glass : Component, IShatter, IFractured, IDamageableObject
    {
        public List<string> Told { get; } = [];

        public int Id => 3;

        public string Description { get; set; } = "";

        public void Shatter(Vector3 point) => Told.Add($"shatters at {point.X}");

        public void Explode(Vector3 point, float force) => Told.Add($"flies with {force}");

        /// <summary>
        /// Written as "bursts" and not "flies", so the list shows which of the two overloads was
        /// called.
        /// </summary>
        public void Explode(
            Vector3 point, float force, float radius, bool sound, bool explosionTemplates, bool alsoFree, bool checkStructure) =>
            Told.Add($"bursts with {force} within {radius}");

        public void Reaction(Message message, params object?[] parameters) => Told.Add($"{message}");
    }

    [Fact]
    public void Its_parts_are_told_of_each_blow_and_of_its_end()
    {
        var pane = new CrashableObject { Settings = new() { [SettingName.HP] = new(5) } };
        var glass = new Glass();
        var panes = new FracturedContainer();
        game.Add(new SceneObject("window") { pane, glass });
        game.Add(new SceneObject("panes") { panes });
        game.Frames(1);
        // 3 of 5 leaves 2, so the second blow breaks the pane. Each blow shatters at its own point
        // and pushes, but "Destroy" comes only after the last.
        pane.GetDamage(1, 3, new(7, 0, 0));
        pane.GetDamage(1, 3, default);
        Assert.Equal(["shatters at 7", "flies with 30", "shatters at 0", "flies with 30", "Destroy"], glass.Told);
        // The container finds the glass by its Id of 3. The message carries id, point, force and
        // radius in this order, and an id that was not added makes the request return false.
        panes.AddFracturedObject(glass);
        ((ISubscriber)panes).Reaction(Message.FracturedReceive, 3, Vector3.Zero, 8f, 2f);
        Assert.Equal("bursts with 8 within 2", glass.Told[^1]);
        Assert.False(panes.ExplosionRequest(4, default, 1, 1));
    }

    [Fact]
    public void Another_can_take_the_place_of_what_is_gone()
    {
        var (place, collider) = (barrel.Object, barrel.Get<Collider>()!);
        // Only the component goes; the object and its collider stay. The container must not go on
        // answering with the old barrel for this collider.
        barrel.DestroyNow();
        var next = new CrashableObject { Id = 8, Settings = new() { [SettingName.HP] = new(10) } };
        place.Add(next);
        game.Frames(1);
        Assert.Same(next, BehaviourBase.CollidersContainer!.GetCollider(collider));
    }
}
