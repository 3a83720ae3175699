/*
 * Sets up the edition that the gallery runs: its tables, its one scene and the hall that serves as
 * its menu. Enter begins the edition, opens the scene and waits a second; Hall then has a button
 * for each of the Exhibits, and a click on one runs that exhibit's Open. The Template attributes
 * tie the building methods to the paths by which scenes and windows are asked for.
 */
using Fairground.Runtime;
using static Fairground.Engine.Widgets;

namespace Fairground.Gallery;

/// <summary>
/// A game of nothing but the windows that all games share: its menu has a button for each. Families of windows stand
/// in files of their own.
/// </summary>
public sealed partial class GalleryGame : Edition
{
    /// <summary>
    /// Put together anew at each read, in the order of the menu. Names have to be unique, because
    /// GalleryTests picks an exhibit with Single and the buttons are found by name.
    /// </summary>
    public static IReadOnlyList<Exhibit> Exhibits => [.. Waiting, .. Questions, .. Offers, .. Views, .. Riches, .. Contests];

    public override string Name => "Gallery";

    public override string FirstScene => "Scenes/Gallery";

    /// <summary>
    /// Rows find each other by id: Days counts with "longs.daily" and "longs.daily.days", and the
    /// VIP sale requires "resources.sale" from Balances.
    /// </summary>
    public override IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceBools
        {
            ["bools.privacyPolicy"] = new() { DefaultValue = true },
            ["bools.rateUs"] = new(),
            ["bools.instagramOpen"] = new(),
        },
        new ReferenceLongs { ["longs.language"] = new() { MaxValue = 100 }, ["longs.daily"] = new(), ["longs.daily.days"] = new() },
        new ReferencePurchases
        {
            [RemoveAds] = new() { BaseCost = 2.99f, CostLabel = "offer_buy", RemovesAds = true },
            [Vip] = new() { BaseCost = 4.99f, CostLabel = "offer_buy", SaleRequirement = new("resources.sale", 3 * 3600) },
        },
        Balances,
        Ranks,
        Days,
        .. ContestTables,
    ];

    /// <summary>Begins a game that shows its menu.</summary>
    public static void Enter(TestGame game)
    {
        // Begin comes before Open, since the scene's path is answered by this edition's template.
        // The second that follows lets the menu come up before a caller clicks in it.
        new GalleryGame().Begin();
        game.Open("Scenes/Gallery");
        game.Seconds(1);
    }

    /// <summary>
    /// Owns the state that goes with the tables of daily gifts and tournaments.
    /// </summary>
    internal sealed class ProfileGallery : ProfileBase
    {
        public ProfileGallery()
        {
            Own("days", new DataRewardsCounter());
            Own("tops", new DataTops());
        }
    }

    [Template("Scenes/Gallery")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfileGallery(), new Options() },
        new SceneObject("UI") { new Canvas(), new UIMain(), Background() },
    };

    [Template("UI/Parts/Base/Hall")]
    static SceneObject Hall() => new SceneObject
    {
        new WindowBase { HideOnStart = false },
        Screen(Title("Gallery"), Panel(List([.. Exhibits.Select(Door)])).Grows()),
    }.Filling();

    /// <summary>
    /// Tests find the button by "to " and the exhibit's name, so this form is relied on outside the
    /// menu.
    /// </summary>
    static SceneObject Door(Exhibit exhibit) => Button($"to {exhibit.Name}").Runs<WindowBase>(_ => exhibit.Open());
}
