/*
 * Checks how units come by things and lose them: using the nearest one, bearing a limited weight,
 * using up consumables, and walking to weapons that a level has laid out. Yard supplies the game,
 * the weapons and the units, and Things is the container whose Current is the thing at hand.
 * Distances count from the unit, so the tests move objects and then run frames before they look
 * again. Bundles gives the WeaponsLoader a rifle to lay out.
 */
using System.Runtime.CompilerServices;

namespace Fairground.Shooter.Tests;

public sealed class PickupTests : IDisposable
{
    readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    /// <summary>
    /// Looked up on each use and not stored, since each test has its own yard.
    /// </summary>
    static InteractiveContainer Things => StaticType.InteractiveContainer.Instance<InteractiveContainer>()!;

    [Fact]
    public void The_nearest_thing_is_at_hand_and_a_weapon_that_is_used_is_taken()
    {
        var (near, far) = (yard.Weapon("near"), yard.Weapon("far"));
        near.Add(new InteractiveReactorWeapon());
        yard.Game.Frames(1);
        // There is nobody who could take it.
        near.Get<InteractiveBehavior>()!.Use(1);
        var player = yard.Stand("player", default, team: 0, isMine: true);
        (near.Transform.Position, far.Transform.Position) = (new(3, 0, 0), new(-3.5f, 0, 0));
        // At 3 the near weapon beats the far one at 3.5.
        yard.Game.Frames(3);
        Assert.Same(near.Get<InteractiveBehavior>(), Things.Current);
        Things.Current!.Use(1);
        Assert.Equal([near], player.Get<WeaponSwitcher>()!.Weapons);
        // The near weapon is now carried, so the far one must take its turn although it hasn't
        // moved.
        yard.Game.Frames(2);
        Assert.Same(far.Get<InteractiveBehavior>(), Things.Current);
        // At 3.5 the weapon was within reach, at 4.1 it is not.
        far.Transform.Position = new(-4.1f, 0, 0);
        yard.Game.Frames(1);
        Assert.Null(Things.Current);
    }

    [Fact]
    public void What_goes_with_its_level_is_not_kept_in_mind()
    {
        // The thing is made in a separate method that is not inlined, so no local here keeps it
        // alive. The weak reference then tells whether anything else does.
        var known = PlaceAndDestroy();
        yard.Game.Frames(2);
        GC.Collect();
        Assert.False(known.IsAlive);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference PlaceAndDestroy()
        {
            var thing = yard.Game.Add(new SceneObject("lever") { new InteractiveBehavior(), new InteractiveReactor() });
            // Lets the thing make itself known first; otherwise there would be nothing to forget.
            yard.Game.Frames(1);
            thing.DestroyNow();
            return new(thing);
        }
    }

    [Fact]
    public void Nobody_carries_more_than_he_can_bear()
    {
        var inventory = new Inventory();
        yard.Game.Add(new SceneObject("unit") { inventory });
        inventory.AddItem(Item("pack", ItemShopType.ItemBags, weight: 45));
        inventory.Init();
        // 45 + 6 = 51 is refused even when forced, while 45 + 5 = 50 is let in, so the limit
        // itself may be reached.
        Assert.False(inventory.TrySetItem(Item("heavy", ItemShopType.ItemPrimary, weight: 6), force: true));
        Assert.True(inventory.TrySetItem(Item("light", ItemShopType.ItemPrimary, weight: 5), force: false));
        yard.Game.Frames(1);
        Assert.Equal((50, 2), (inventory.CurrentWeight, inventory.AllItems.Count));
        Assert.NotNull(inventory.GetItem(ItemShopType.ItemPrimary, -1));
    }

    static InventoryItem Item(string name, ItemShopType type, int weight)
    {
        var item = new InventoryItem { ItemType = type, Weight = weight };
        // Gives the item an object with a name, without adding it to the game.
        _ = new SceneObject(name) { item };
        return item;
    }

    [Theory]
    [InlineData(3, 2, true)]
    [InlineData(7, 0, false)]
    public void What_is_used_up_is_gone(int need, int left, bool isCarried)
    {
        var inventory = new Inventory();
        yard.Game.Add(new SceneObject("unit") { inventory });
        // Of 5, a need of 3 leaves 2. A need of 7 leaves 0 and not -2, and the empty consumable is
        // dropped from the inventory.
        inventory.AddItem(new Consumable(id: 4, count: 5));
        Assert.Equal(left, inventory.GetConsumable(4, need));
        Assert.Equal(isCarried, inventory.AllItems.Count > 0);
    }

    internal sealed class Bundles : StaticBehaviour, IAssetBundlesLoader
    {
        public override StaticType StaticType => StaticType.AssetBundlesLoader;

        public SceneLoad? LoadScene(AssetBundleType type, string scene) => null;

        public SceneLoad? LoadSceneFullPath(AssetBundleType type, string scene) => null;

        public string[]? GetAllScenesPath(AssetBundleType type) => null;

        /// <summary>
        /// Answers with a new rifle whatever bundle is asked for. The cast by way of object lets
        /// this compile for any T; it throws if T is a type that a SceneObject can't be cast to.
        /// </summary>
        public T[]? GetAll<T>(AssetBundleType type) where T : class => [(T)(object)Rifle()];

        public T? Get<T>(AssetBundleType type, string path) where T : class => null;

        static SceneObject Rifle() => new("rifle")
        {
            new WeaponInitializer { Config = new() { WeaponType = WeaponType.Ray } },
            MeshShapes.Box(new(0.1f, 0.1f, 1), 0),
        };
    }

    [Fact]
    public void Weapons_lie_where_a_level_has_room_for_them_and_are_taken_by_walking_there()
    {
        // A probability of 1 leaves nothing to chance: the active place gets a rifle, and the
        // inactive one must stay empty.
        var loader = new WeaponsLoader { SpawnsParentName = "places", Probability = 1 };
        yard.Game.Add(new SceneObject("loader") { new Bundles(), loader });
        yard.Game.Add(new SceneObject("ground", new(0, -1, 0)) { new BoxCollider { Size = new(100, 1, 100) } });
        yard.Game.Add(new SceneObject("places") { new SceneObject("one", new(10, 0, 0)), new SceneObject("two") { Active = false } });
        yard.Game.Frames(1);
        StaticType.UI.Reaction(Message.SetPage, Page.Base);
        StaticType.UI.Reaction(Message.LevelLoaded, null, MapType.Battle);
        yard.Game.Seconds(1);
        var rifle = Assert.Single(Scenes.All<PickUpWeapon>());
        Assert.Equal("rifle", rifle.Name);
        // The top of the ground is at -1 + 0.5 = -0.5. The rifle is 0.1 thick, so its middle
        // should rest near -0.45.
        Assert.InRange(rifle.Transform.Position.Y, -0.5f, -0.4f);

        var unit = yard.Stand("unit", default);
        // A kinematic body doesn't fall, so the unit stays where the test puts it.
        unit.Object.Add(new Body { IsKinematic = true });
        yard.Game.Seconds(0.2);
        Assert.Empty(unit.Get<WeaponSwitcher>()!.Weapons);
        // From 10 metres away nothing was taken; 1 metre is close enough.
        unit.Transform.Position = new(9, 0, 0);
        yard.Game.Seconds(0.2);
        Assert.Equal([rifle.Object], unit.Get<WeaponSwitcher>()!.Weapons);
    }
}
