/*
 * Drives the shop, the player's profile and the weapon stack by messages to the UI, then checks
 * prices, ranks, places and what outlives a restart. The constructor calls Start, which adds the
 * services, lets one frame pass and signs in. Shop and weapon entities come from the two Resource
 * methods, which look a name up in the table of wares. A test that changes the rank has to send
 * RefreshShopItemStats before the wares follow it.
 */
namespace Fairground.Shooter.Tests;

public sealed class ShopTests : IDisposable
{
    const int Pistol = 101, Mortar = 201, Rocket = 202, Cap = 301, Crown = 302;

    /// <summary>
    /// A new profile has 1,000,000 credits, and the prices are set around that: the mortar leaves
    /// 400,000, while the rocket costs one credit too many.
    /// </summary>
    static readonly ShopEntity[] wares =
    [
        new() { ID = -1, Name = "0 nothing" },
        Offer(Pistol, "1 pistol", ItemShopType.ItemSecondary, WeaponSlot.Secondary, state: ItemShopState.Selected),
        Offer(Mortar, "2 mortar", ItemShopType.ItemPrimary, WeaponSlot.Primary, cost: 600_000),
        Offer(Rocket, "3 rocket", ItemShopType.ItemPrimary, WeaponSlot.Primary, cost: 1_000_001, level: 2),
        Offer(Cap, "4 cap", ItemShopType.ItemHelmet, WeaponSlot.Helmet, state: ItemShopState.Selected),
        Offer(Crown, "5 crown", ItemShopType.ItemHelmet, WeaponSlot.Helmet, cost: 99, level: 3),
    ];

    readonly TestGame game = new(1280, 720);
    /// <summary>
    /// Filled by Start, which the constructor runs, and replaced when a test calls Start again
    /// after a restart.
    /// </summary>
    Ranks ranks = null!;

    public ShopTests() => Start();

    public void Dispose() => game.Dispose();

    static IEnumerable<string> Names => wares.Select(ware => ware.Name);

    static ShopEntity Offer(
        int id, string name, ItemShopType type, WeaponSlot slot, int cost = 0, int level = -1, ItemShopState state = default) =>
        new() { ID = id, Name = name, ItemShopType = type, Slot = slot, Cost = cost, Level = level, DefaultState = state };

    // Each run has its own, as the game's are made anew.
    [Resource("test/shop/*", Names = nameof(Names))]
    static ShopEntity? Offer(string name) => Array.Find(wares, ware => ware.Name == name) is { } ware
        ? new()
        {
            ID = ware.ID,
            Name = name,
            ItemShopType = ware.ItemShopType,
            Slot = ware.Slot,
            Cost = ware.Cost,
            Level = ware.Level,
            DefaultState = ware.DefaultState,
        }
        : null;

    /// <summary>
    /// Takes the same names and IDs as the shop entities, so a ware and its weapon are matched by
    /// ID. An unknown name gives null.
    /// </summary>
    [Resource("test/weapons/*", Names = nameof(Names))]
    static WeaponEntity? Weapon(string name) =>
        Array.Find(wares, ware => ware.Name == name) is { } ware ? new() { ID = ware.ID, Name = name, Slot = ware.Slot } : null;

    /// <summary>
    /// Lets a test set the rank directly. Setting Level tells nobody, so the shop has to be
    /// refreshed afterwards.
    /// </summary>
    internal sealed class Ranks : StaticBehaviour, IRankSystem
    {
        public long Level { get; set; } = 1;

        public override StaticType StaticType => StaticType.RankSystem;

        /// <summary>
        /// Built anew at each read, so it carries the Level of that moment.
        /// </summary>
        public IRank? Current => new ReferenceRank { Level = Level };

        public IRank? GetRank(int index) => null;

        public IRank? GetRank(double expa) => null;

        public void ShowNewRank() { }
    }

    /// <summary>
    /// This and the two lookups below ask for the instance at each call, so after a restart they
    /// reach the new services and not the dead ones.
    /// </summary>
    static Profile Profile => StaticType.Profile.Instance<Profile>()!;

    static StackController Stack => StaticType.StackController.Instance<StackController>()!;

    static IShopEntity Ware(int id) => EntitiesContainer.Present!.GetShopEntityByID(id)!;

    /// <summary>
    /// Makes a new Ranks too, so the rank is 1 again after a restart.
    /// </summary>
    void Start()
    {
        ranks = new();
        game.Add(new SceneObject("shop")
        {
            new Canvas(), new UIMain { PathToLoading = "" }, new DevelopmentInfo(), new Coroutines(), new ResourcesLoader(),
            ranks, new Profile(), new StackController(), new ItemShopController(),
            new EntitiesContainer { ShopEntitiesPath = "test/shop", WeaponsEntitiesPath = "test/weapons" },
        });
        game.Frames(1);
        StaticType.UI.Reaction(Message.SignIn);
    }

    /// <summary>
    /// The leading true carries the operation out at once; with false, as in the question test, a
    /// window asks first.
    /// </summary>
    static void Do(ItemOperationType operation, int id) =>
        StaticType.UI.Reaction(Message.ItemShopOperation, true, Ware(id), operation, true);

    /// <summary>A place of the player's equipment on the screen.</summary>
    ItemSelector Place(int id, ItemShopType type, WeaponSlot slot, bool isStacked = false)
    {
        var place = new ItemSelector();
        game.Add(new SceneObject("places") { new Canvas(), new SceneObject($"{slot} {id}") { new Button(), place } });
        // The values are told apart by position alone, so their order must stay.
        place.Initialize([id, type, slot, true, isStacked, true]);
        game.Frames(1);
        return place;
    }

    /// <summary>
    /// The mortar goes from 1,000,000 to 400,000. The rocket is open at rank 2 but costs 1,000,001,
    /// so it stays Priced. The crown costs only 99 but needs rank 3, so it stays Locked.
    /// </summary>
    [Theory]
    [InlineData(Mortar, 1, ItemShopState.Available, 400_000)]
    [InlineData(Rocket, 2, ItemShopState.Priced, 1_000_000)]
    [InlineData(Crown, 2, ItemShopState.Locked, 1_000_000)]
    public void One_buys_what_one_can_pay_for_and_is_old_enough_for(int id, int rank, ItemShopState state, int credits)
    {
        ranks.Level = rank;
        StaticType.UI.Reaction(Message.RefreshShopItemStats);
        // Bought twice to show that the second attempt takes no more credits and leaves the state
        // alone.
        Do(ItemOperationType.Buy, id);
        Do(ItemOperationType.Buy, id);
        Assert.Equal((state, credits), (Ware(id).State, Profile.Credits));
    }

    [Fact]
    public void What_was_bought_is_carried_and_worn_the_next_day()
    {
        // The places must exist before the purchase: without one, as in the test above, a bought
        // mortar ends as Available and not as Selected.
        Place(0, ItemShopType.ItemPrimary, WeaponSlot.Primary, isStacked: true);
        Place(0, ItemShopType.ItemHelmet, WeaponSlot.Helmet);
        ranks.Level = 3;
        StaticType.UI.Reaction(Message.RefreshShopItemStats);
        Do(ItemOperationType.Buy, Mortar);
        Do(ItemOperationType.Buy, Crown);
        // No place is made after this, so what is read below comes from what was saved. The rank
        // is back at 1, yet the crown stays Selected.
        game.Restart(kill: true);
        Start();
        Assert.Equal((Mortar, Crown), (Stack.GetWeaponID(0), Profile.GetWeaponIdInSlot(WeaponSlot.Helmet)));
        // The crown took the helmet slot, so the cap that was Selected by default drops to
        // Available. The pistol has another slot and keeps its state.
        Assert.Equal(
            (ItemShopState.Selected, ItemShopState.Selected, ItemShopState.Available, ItemShopState.Selected),
            (Ware(Mortar).State, Ware(Crown).State, Ware(Cap).State, Ware(Pistol).State));
        Do(ItemOperationType.Sell, Mortar);
        // 1,000,000 - 600,000 - 99 = 399,901 were left, and the sale returns 480,000, which is 80%
        // of the mortar's price.
        Assert.Equal((-1, 399_901 + 480_000), (Stack.GetWeaponID(0), Profile.Credits));
    }

    [Fact]
    public void A_rank_opens_something_new_and_says_so_once()
    {
        var ear = new Ear(Message.Warning);
        StaticType.UI.AddSubscriber(ear);
        StaticType.UI.Reaction(Message.RefreshShopItemStats);
        Assert.Empty(ear.Heard);
        // Rank 3 opens both the rocket (2) and the crown (3), but two refreshes together give a
        // single warning.
        ranks.Level = 3;
        StaticType.UI.Reaction(Message.RefreshShopItemStats);
        StaticType.UI.Reaction(Message.RefreshShopItemStats);
        Assert.Single(ear.Heard);
        Assert.True(Ware(Crown).IsNew);
    }

    [Fact]
    public void Places_for_weapons_open_one_after_the_other()
    {
        Profile.Slots = 3;
        var places = Enumerable.Range(0, 3)
            .Select(number => Place(number, ItemShopType.ItemPrimary, WeaponSlot.Primary, isStacked: true))
            .ToList();
        Do(ItemOperationType.Buy, Mortar);
        // With one weapon in the first place, the second is open for the next one and the third
        // stays shut.
        places[2].CheckSlots();
        Assert.Equal([true, true, false], places.ConvertAll(place => place.Get<Button>()!.Interactable));
        Assert.Equal([Mortar, -1, -1], Stack.GetWeaponIDList());
        // Putting a weapon that is already carried into another place moves it: the first place
        // becomes -1.
        Stack.AddToStack(Mortar, 2);
        Assert.Equal([-1, -1, Mortar], Stack.GetWeaponIDList());
        Assert.Empty(Stack.NormaliseStack());
    }

    [Fact]
    public void In_a_match_weapons_are_used_up_from_the_front()
    {
        var ear = new Ear(Message.StackWeaponTaken);
        Profile.Slots = 2;
        Stack.AddToStack(Mortar, 0);
        Stack.AddToStack(Rocket, 1);
        StaticType.UI.AddSubscriber(ear);
        StaticType.UI.Reaction(Message.LevelLoaded, null, MapType.Battle);
        StaticType.UI.Reaction(Message.WeaponDropped);
        StaticType.UI.Reaction(Message.WeaponDropped);
        // Word 0 is the message and word 2 its second parameter, the weapon's ID. Loading the
        // level hands out the first weapon, each drop the next, and -1 tells that none is left.
        Assert.Equal([Mortar, Rocket, -1], ear.Heard.Select(heard => int.Parse(heard.Split(' ')[2])));
        // The match leaves the stack itself as it was.
        Assert.Equal([Mortar, Rocket], Stack.GetWeaponIDList());
    }

    [Theory]
    [InlineData(Message.ItemShopOperationAply, 400_000)]
    [InlineData(Message.ItemShopOperationCancel, 1_000_000)]
    public void A_question_has_one_answer_however_often_one_clicks(Message answer, int credits)
    {
        var ear = new Ear(Message.ItemShopOperation);
        game.Add(
            new SceneObject("question") { new Canvas(), new SceneObject("window") { new WindowApplyOperation { OverAnyPage = true } } });
        game.Frames(1);
        StaticType.UI.Reaction(Message.ItemShopOperation, false, "Buy it?", "", ItemOperationType.Buy, Ware(Mortar));
        // Subscribed after the question is put, since the question is an ItemShopOperation as well
        // and would be counted.
        StaticType.UI.AddSubscriber(ear);
        StaticType.UI.Reaction(answer);
        // The second click finds no open question. Cancelling also sends one ItemShopOperation, so
        // both rows hear exactly one, and only the credits differ.
        StaticType.UI.Reaction(answer);
        Assert.Equal((1, credits), (ear.Heard.Count, Profile.Credits));
    }
}
