/*
 * Supplies the gallery with the pages that show the player's money and with the windows and lines
 * that tell of gains and warnings. Quay is the main page and Market the shop; both carry a Purse,
 * which creates the counters for gold and gems when it starts. A Till likewise creates the view of
 * a price when it starts, in a row or on a button's face. Entries that show something without a
 * window of their own call Leave first, so that it appears over the main page.
 */
using Fairground.Runtime;
using static Fairground.Engine.Widgets;

namespace Fairground.Gallery;

public sealed partial class GalleryGame
{
    /// <summary>
    /// "Treasure" is given four rewards and names gems twice, 300 and 3, so its window has to cope
    /// with a resource that repeats.
    /// </summary>
    static IEnumerable<Exhibit> Riches =>
    [
        new(Page.Main),
        new(Page.Shop),
        new(Page.CongratulationUniversal, Gives(500, "gems")),
        new(
            Page.CongratulationUniversal, "Treasure found", "It lay below the old harbour wall.", Gives(12_500), Gives(300, "gems"),
            Gives(3, "gems"), Gives(40)) { Name = "Treasure" },
        new(Page.CongratulationFeature, "UI/Icons/trophy", "Tournaments"),
        new("Flying rewards", () =>
        {
            // The rewards fly to counters that the main page's Purse creates in OnStart, so the
            // page is requested first and the rewards follow 0.1 seconds later.
            Leave();
            UIBase.DelayedAction(0.1f, static () => StaticType.UI.Reaction(
                Message.AnimateResources, new ReferenceRank { Rewards = { Gives(40, "gems"), Gives(50_000) } }));
        }),
        new("Notice", () =>
        {
            Leave();
            // Without a GameInformer these calls do nothing, and the entry merely leads to the
            // main page.
            BehaviourBase.GameInformer?.Create(GameNotification.Base, 1, "UI/Icons/gem", "You have found 50 gems");
            BehaviourBase.GameInformer?.Create(GameNotification.Base, 1, "UI/Icons/star", "A new star shines over the harbour", 1f);
        }),
        new("Warning line", () =>
        {
            Leave();
            StaticType.UI.Reaction(Message.ShowWarning, "c_ads_no_video");
        }),
        new("Warning", () => StaticType.UI.Reaction(
            Message.Warning,
            new WarningMsg("No wind", "The boats have to stay in the harbour until the weather changes.", "UI/Icons/globe"))),
    ];

    /// <summary>
    /// Gold and gems are what Purse shows, with their icons and first balances. "resources.sale" is
    /// named by the VIP purchase as its sale requirement, so it needs a row although no counter
    /// shows it.
    /// </summary>
    static ReferenceResources Balances => new()
    {
        ["resources.registrationDate"] = new(),
        ["resources.sale"] = new(),
        ["resources.gold"] = new() { Icon = "UI/Icons/coin", DefaultValue = 1_234_567, PageOnClick = Page.Shop },
        ["resources.gems"] = new() { Icon = "UI/Icons/gem", DefaultValue = 120 },
    };

    internal sealed class Purse : UIBase
    {
        protected override void OnStart()
        {
            // Index puts the position first: gold gets place 0 and gems place 1.
            foreach (var (place, name) in new[] { "resources.gold", "resources.gems" }.Index())
                Show(GetData<DataResource>(ReferenceType.Resources, name), place);
        }

        // Gems tell by themselves where they are counted.
        void Show(DataResource? resource, int place)
        {
            // Create may give null; the registration is then sent with neither label nor picture.
            var counter = UIItemType.ItemResource.Create<ItemResource>(Object, resource, place, 6);
            StaticType.UI.Reaction(Message.RegisterResourceElements, resource, counter?.Value, counter?.Image);
        }
    }

    /// <summary>
    /// Price and Type are read once, in OnStart, so they have to be set when the Till is made; a
    /// later change would not show.
    /// </summary>
    internal sealed class Till : UIBase
    {
        public IPrice? Price { get; set; }

        /// <summary>
        /// Buy relies on this default for prices on buttons, while Offer passes a type of its own.
        /// </summary>
        public UIItemType Type { get; set; } = UIItemType.ItemPriceView;

        protected override void OnStart() => Type.Create(Object, Price, GetAbove<Button>());
    }

    [Template("UI/Parts/Base/Harbour")]
    static SceneObject Quay()
    {
        // The parts are built before the window because the window needs the close button that As
        // hands out here.
        var parts = Edges(Row().With(new Purse()).At(Spot.TopLeft), CloseButton().At(Spot.TopRight).As(out Button close));
        return new() { new WindowBase { Pages = { Page.Main }, AlignToScreenSize = true, CloseWindowButton = close }, parts };
    }

    /// <summary>
    /// The buttons have no text of their own, as a Till fills their faces. Together they cover a
    /// main, a usual and a resting button, and a price of 0 that turns into an ad.
    /// </summary>
    [Template("UI/Parts/Base/Market")]
    static SceneObject Market() => new()
    {
        new WindowBase { Pages = { Page.Shop } },
        Card(900, 0,
            Header(),
            Row().With(new Purse()),
            Row(
                Offer(UIItemType.ItemPrice, 250, "gems"),
                Offer(UIItemType.ItemPrice, 12_500, "gold"),
                Offer(UIItemType.ItemPrice, 3, "gems")),
            Row(Buy(MainButton(""), 250, "gold"), Buy(Button(""), 1_500, "gems")),
            Row(Buy(Button("").Resting(), 48_000, "gold"), Buy(Button(""), 0, ""))),
    };

    static SceneObject Header()
    {
        // The row is made first, since the header inside it takes the row's own Rect as its root.
        var row = Row().Grows(1, 0);
        return row.With(new PanelHeader { Root = row.Rect, Page = Page.Base });
    }

    static SceneObject Offer(UIItemType type, double amount, string resource) =>
        Row().With(new Till { Type = type, Price = Costs(amount, resource) });

    /// <summary>
    /// An amount of 0 or less gives a price paid by watching an ad, and the resource is then
    /// ignored, as in Buy(Button(""), 0, ""). The button must have a child called "Face".
    /// </summary>
    static SceneObject Buy(SceneObject button, double amount, string resource)
    {
        button.Child("Face")!.Add(new Till { Price = amount > 0 ? Costs(amount, resource) : new ReferencePriceAds { Id = "film" } });
        return button;
    }

    static void Leave() => StaticType.UI.Reaction(Message.RequestPage, Page.Main);
}
