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
        game.Add(new SceneObject("place") { new SceneObject("barrel") { barrel, new BoxCollider(), ruin } });
        game.Frames(1);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void It_breaks_at_the_last_blow_and_can_be_made_whole()
    {
        var hit = new Settings { [SettingName.Damage] = new(6) };
        var collider = barrel.Get<Collider>()!;
        BehaviourBase.CollidersContainer!.GetCollider(collider)!.Process(1, collider, hit, default, 0);
        Assert.False(barrel.IsBroken);
        Assert.True(barrel.GetDamage(1, 6, default));
        Assert.False(barrel.GetDamage(1, 6, default));
        Assert.Equal((false, true), (barrel.Object.IsActive, ruin.IsActive));
        StaticType.UI.Reaction(Message.ToHangar);
        Assert.Equal((true, false), (barrel.Object.IsActive, ruin.IsActive));
        Assert.False(barrel.GetDamage(1, 6, default));
    }

    [Fact]
    public void A_copy_of_something_broken_is_whole()
    {
        var (one, other) = (barrel.Copy(), barrel.Copy());
        game.Frames(1);
        Assert.True(one.GetDamage(1, 10, default));
        Assert.True(other.GetDamage(1, 10, default));
    }

    [Fact]
    public void What_was_destroyed_with_its_map_is_left_in_peace()
    {
        barrel.Death();
        barrel.Object.DestroyNow();
        StaticType.UI.Reaction(Message.ToHangar);
        BehaviourBase.CrashableContainer!.DestroyReceive(7);
        Assert.Contains(game.Lines, line => line.Text.Contains("does not contain crashable object id '7'"));
    }

    [Fact]
    public void Another_can_take_the_place_of_what_is_gone()
    {
        var (place, collider) = (barrel.Object, barrel.Get<Collider>()!);
        barrel.DestroyNow();
        var next = new CrashableObject { Id = 8, Settings = new() { [SettingName.HP] = new(10) } };
        place.Add(next);
        game.Frames(1);
        Assert.Same(next, BehaviourBase.CollidersContainer!.GetCollider(collider));
    }
}
