/*
 * Checks how hideouts are spawned for groups of places, and how an object that bursts apart is put
 * together again or removed. The first test fills spawners from a Hideouts list, whose Bush entry
 * is built by the template below; the second kills, revives and finally destroys a cart with a
 * Detonator.
 */
using System.Numerics;

namespace Fairground.Shooter.Tests;

public sealed class HideoutTests : IDisposable
{
    readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    [Theory]
    [InlineData(0, 4)]
    [InlineData(1, 3)]
    [InlineData(-1, 4)]
    public void A_group_gets_no_more_than_its_share_and_only_what_fits_the_map(int group, int expected)
    {
        var hideouts = new Hideouts
        {
            Path = "Hideouts/",
            List =
            {
                new(1, "Bush", HideoutSize.Small, MapTheme.Common), new(2, "Bunker", HideoutSize.Small), new(3, "Rock", HideoutSize.Big),
            },
        };
        yard.Game.Add(new SceneObject("hideouts") { hideouts });
        var places = new SceneObject("places");
        // Probability 1 takes chance out of the count. Four places in group 1 get only 3 hideouts,
        // while groups 0 and -1 fill all four.
        for (var i = 0; i < 4; i++)
            places.Add(new SceneObject("place", new(i, 0, 0)) { new HideoutSpawner { Group = group, Probability = 1 } });
        yard.Game.Add(places);
        yard.Game.Frames(1);
        foreach (var spawner in places.GetAllBelow<HideoutSpawner>())
            spawner.Reaction(Message.Spawn);
        Assert.Equal(expected, places.GetAllBelow<HideoutBehaviour>().Count);
    }

    /// <summary>
    /// The template's name is the list's Path followed by the entry's name; both must change
    /// together.
    /// </summary>
    [Template("Hideouts/Bush")]
    internal static SceneObject Bush() => new() { new HideoutBehaviour() };

    [Fact]
    public void What_flies_to_pieces_is_whole_again_when_it_returns()
    {
        var collider = new BoxCollider { Enabled = false };
        var life = new HitPointsSystem();
        var cart = yard.Game.Add(new SceneObject("cart")
        {
            new SettingsContainer { Settings = new() { [SettingName.HP] = new(10) } },
            new SimpleNetPlayer(),
            life,
            new Detonator { Parts = { collider } },
            new SceneObject("wheel", new(1, 0.5f, 0)) { collider },
        });
        yard.Game.Frames(2);
        // 20 damage against 10 points is certain to kill, and the wheel must then fly more than
        // half a metre from its place.
        life.Damage(1, ColliderType.Body, 20);
        yard.Game.Seconds(0.5);
        Assert.True(Vector3.Distance(new(1, 0.5f, 0), collider.Transform.Position) > 0.5f);
        life.RespawnReceive(new(5, 0, 0), Quaternion.Identity);
        yard.Game.Seconds(0.5);
        Assert.Same(cart, collider.Object.Parent);
        // The cart comes back at x = 5 and the wheel sat 1 to its side, so it belongs at 6, again
        // as a child of the cart.
        Assert.Equal(new Vector3(6, 0.5f, 0), collider.Transform.Position);
        // Once more, and this time it leaves while its pieces fly.
        life.Damage(1, ColliderType.Body, 20);
        yard.Game.Frames(5);
        // Pieces in flight must go with their owner, or they would be left behind in the scene.
        cart.Destroy();
        yard.Game.Frames(2);
        Assert.False(collider.IsAlive());
    }
}
