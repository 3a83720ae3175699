/*
 * Builds the two framed groups of signs that tell what a new season takes and what it leaves, for
 * the cards of SeasonCards. The taken ones are fixed. The kept ones are made from the table in
 * KeptThings, one sign per entry, and a KeptThings component is put on their grid. Its Show then
 * goes through the same table and turns each sign on or off for the given player.
 */
namespace Fairground.Grovil;

/// <summary>What the end of a season takes, and what it leaves: signs with their names on a ground of their own.</summary>
static class SeasonThings
{
    /// <summary>Four of them stand beside each other.</summary>
    const float SignWidth = 194, SignHeight = 108, Gap = 8;

    static readonly BoxLook red = Ground(0xFFE9DC, 0xFFD6C2, 0xE99B7C);

    /// <summary>Of what is good to have.</summary>
    public static BoxLook Green { get; } = Ground(0xEAF7C8, 0xD2EFA0, 0x9ACB5C);

    /// <summary>
    /// Four signs of 194 and three gaps of 8 make 800, which stays within the 850 that SeasonCards
    /// allows; a fifth sign would not fit.
    /// </summary>
    public static SceneObject Taken() => On(red, "season_taken", Row(
        Sign(Icons.Coin, "season_taken_gold"),
        Sign(DockIcons.Sprout, "season_taken_beds"),
        Sign(GardenIcons.Gardener, "season_taken_gardeners"),
        Sign(DockIcons.Basket, "season_taken_bought")).Spaced(Gap).Gathered(Spot.Top));

    public static SceneObject Kept()
    {
        var signs = Grid(4, SignWidth, SignHeight, [.. KeptThings.All.Select(static thing => Sign(thing.Sign, thing.Key))]);
        signs.Get<GridLayout>()!.Spacing = new(Gap);
        // The component has to sit on the grid itself, because Show reaches the signs as direct
        // children of its own object.
        return On(Green, "season_kept", signs.With(new KeptThings()));
    }

    static SceneObject On(BoxLook ground, string title, SceneObject signs)
    {
        var things = Slot(Column(Caption(title, 38), signs).Spaced(Gap));
        things.Get<Box>()!.Look = ground;
        return things;
    }

    static SceneObject Sign(Picture sign, string key) =>
        Column(Picture(sign, 66), Text(key, 32)).Spaced(2).Gathered(Spot.Top).AtLeast(SignWidth, 0).AtMost(SignWidth, -1);

    static BoxLook Ground(uint top, uint bottom, uint border) =>
        new(Color.Hex(top), Color.Hex(bottom)) { Radius = 36, Border = 4, BorderColor = Color.Hex(border) };
}

/// <summary>What the player takes along into each new season. What he doesn't have isn't shown.</summary>
public sealed class KeptThings : UIBase
{
    /// <summary>
    /// The order is that of the signs in the grid, and Show pairs the two by position. An entry
    /// added here gets its sign without further code.
    /// </summary>
    internal static readonly (Picture Sign, string Key, Func<DataGrovil, bool> IsThere)[] All =
    [
        (Icons.Star, "stat_level", static _ => true),
        (DockIcons.Book, "garden_plants", static _ => true),
        (GardenIcons.Seed, "shop_seeds", static _ => true),
        (Icons.Gem, "shop_gems", static garden => garden.Gems.Value > 0),
        (GardenIcons.Box, "season_kept_boxes", static garden => garden.LootBoxes.Owned > 0),
        (Resources.Load<Picture>($"{YardPictures.SiloPath}_1")!, "season_kept_silo", static garden => garden.Silos.SiloReceived),
        (GardenIcons.Tag, "pBonus.slot.discount.title", static garden => garden.Bonuses.HasSale),
        (Icons.Trophy, "pBonus.profits.permanent.title", static _ => Records.PermanentProfits.Data!.Grade > 0),
    ];

    /// <summary>
    /// Until this is called all signs are visible. It sets each one either way, so it can be called
    /// again after something was gained or spent: with 0 gems the fourth sign goes, with 1 it is
    /// back.
    /// </summary>
    public void Show(DataGrovil garden)
    {
        foreach (var (place, thing) in All.Index())
            Object.ChildAt(place).Active = thing.IsThere(garden);
    }
}
