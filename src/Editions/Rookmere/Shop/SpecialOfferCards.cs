/*
 * Builds the cards for offers, gifts and the timed chest out of shared parts, each as a template
 * found by its path. The visible card is made first and hands out its labels and buttons, which
 * then go to the window that fills and runs them. The chest is drawn here as six pictures, shared
 * by the chest window and the menu button. That button looks at its timer on each update and shows
 * itself once the time has run out.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>What the game gives and sells besides.</summary>
static class SpecialOfferCards
{
    /// <summary>The pages of both are one in other games.</summary>
    public const Page Social = (Page)10_001;

    /// <summary>
    /// The hours are turned into seconds for the timer: 4 × 3600 = 14400.
    /// </summary>
    const int ChestHours = 4, SocialMoney = 300;

    /// <summary>
    /// Six steps from shut to open: 0, 0.2, 0.4, 0.6, 0.8 and 1. The first must stay the shut one,
    /// because the button and the window's opening picture take frames[0].
    /// </summary>
    static readonly Picture[] frames = [.. Enumerable.Range(0, 6).Select(number => Chest(number / 5f, $"chest {number}"))];

    /// <summary>When the next one can be opened.</summary>
    static RequirementTimeResource ChestTimer => new(Records.ChestTimer, ChestHours * 3600);

    [Template("SystemInstantiator/MoneyReceiver")]
    static SceneObject Receiver() => [new MoneyReceiver { ResourceId = CommonRecords.Money }];

    [Template("UI/Parts/Common/NoAds")]
    static SceneObject NoAds() => OfferCards.NoAds(Records.RemoveAds, "shop_no_ads_text");

    [Template("UI/Parts/Common/VIP")]
    static SceneObject Vip() => OfferCards.Vip(
        Records.Vip, "shop_vip", "shop_vip_text", Picture(Icons.Coin, 150), Picture(Signs.Person, 150), Picture(OfferPictures.NoAds, 150));

    [Template("UI/Parts/Common/Social")]
    static SceneObject OurPage()
    {
        var card = OfferCards.Social(new(CommonRecords.Money, SocialMoney) { Icon = "UI/Icons/coin" });
        // Replaces the first page of the finished card, so the shared card must come with at least
        // one.
        card.Get<WindowInstagram>()!.Pages[0] = Social;
        return card;
    }

    [Template("UI/Parts/Common/SpecialOffer")]
    static SceneObject Offer()
    {
        // The button is taken twice, as what is pressed and as the label that bears the price.
        // Name, text, time and price start empty, for the window to fill.
        var card = Card(760, 0,
            Title("offer_title"),
            Picture(Icons.Gem, 280).As(out Image icon),
            Title("").Named("Name").As(out Label name),
            Text("").As(out Label about),
            Caption("", 44).As(out Label time),
            MainButton("").Named("Buy").As(out Button buy).As(out Label cost),
            CloseButton());
        return new()
        {
            new WindowSpecialOffer
            {
                Pages = { Page.SpecialOfferSeason },
                BuyOfferButton = buy,
                NameText = name,
                AboutText = about,
                RewardCostAmountText = cost,
                TimeText = time,
                RewardIcon = icon,
            },
            card,
        };
    }

    [Template("UI/Items/ItemType/ItemOfferView")]
    static SceneObject Row()
    {
        // The pictures and the text start empty and are handed to the view below. The text takes
        // the spare width, which keeps the second picture at the right edge.
        var row = Slot(
            Picture(null, 72).As(out Image left),
            Text("", 38).As(out Label text).Grows(1, 0),
            Picture(null, 72).Named("Right").As(out Image right));
        return row.With(new ItemOfferView { LeftIcon = left, MiddleText = text, RightIcon = right });
    }

    /// <summary>Over the results of a match.</summary>
    [Template("UI/Parts/Common/Chest")]
    static SceneObject ChestWindow()
    {
        // Waits to be started by the window that gets it. Sizes and speeds are on the scale of the
        // card, where the chest measures 460, so they are far larger than those of effects in the
        // city.
        var coins = new Particles
        {
            Picture = Icons.Coin,
            PlaysAtOnce = false,
            Burst = 40,
            Life = (0.7f, 1.3f),
            Size = (40, 76),
            Speed = (700, 1400),
            Spread = 45,
            Gravity = 2800,
            Spin = (-300, 300),
        };
        // Behind the first one, so that they are drawn when the lid opens.
        var waiting = new SceneObject("Waiting");
        foreach (var frame in frames)
            waiting.Add(Picture(frame, 60).At(Spot.Middle));
        // Later children lie over earlier ones: the chest hides the waiting frames, and the coins
        // fly before the chest.
        var show = new SceneObject("Show")
        {
            waiting.Filling(),
            Picture(frames[0], 460).As(out Image chest).Filling(),
            new SceneObject("Coins") { coins }.At(Spot.Middle),
        }.Size(460, 460);
        var card = Card(760, 0,
            Title("chest_title").As(out Label title),
            show,
            MainButton("chest_open").Named("Open").With(new EnterKey()).As(out Button open),
            CloseButton().Named("Leave").As(out Button leave));
        // Escape is switched off, so the way out is through the card's own buttons.
        var window = new WindowOpenChest
        {
            Pages = { Page.ChestOpen },
            EnableEsc = false,
            OpenChestButton = open,
            CloseButton = leave,
            Coins = coins,
            ChestImage = chest,
            Title = title,
        };
        window.ChestOpenSprites.AddRange(frames);
        return new() { window, new Canvas { Order = CanvasOrder.Questions }, card };
    }

    /// <summary>There while a chest waits.</summary>
    public static SceneObject ChestButton() =>
        IconButton(frames[0], "chest_open").Named("Chest").With(new ChestButton { Timer = ChestTimer })
            .Runs<ChestButton>(static button => button.Open());

    /// <param name="open">From 0 to 1.</param>
    static Picture Chest(float open, string name)
    {
        // Heights count downwards, so smaller numbers are higher up. From shut to open the lid
        // goes from 34 to 21 and the gold from 52 to 40; at 0.4 they are 28.8 and 47.2.
        var (lid, gold) = (34 - 13 * open, 52 - 12 * open);
        var sketch = new Sketch(line: 5);
        // Drawn before the lid and the box, which cover its edges, and left out when shut. The
        // numbers are written invariantly, because a decimal comma would break the path.
        if (open > 0)
            sketch.Solid(FormattableString.Invariant($"M16 54Q50 {gold - 16} 84 54Z"), 0xFFC531, 3)
                .Light(FormattableString.Invariant($"M36 {gold}Q50 {gold - 8} 62 {gold}"));
        // The lid's lower edge is at lid + 14: 48 when shut, just above the box at 50, and 35 when
        // open, which leaves a gap for the gold.
        return sketch
            .Solid(
                FormattableString.Invariant($"M10 {lid + 14}V{lid}Q10 {lid - 18} 30 {lid - 18}H70Q90 {lid - 18} 90 {lid}V{lid + 14}Z"),
                0xD9547E)
            .Solid("M10 50H90V82Q90 88 84 88H16Q10 88 10 82Z", 0xB83A66)
            .Flat("M22 52H32V86H22ZM68 52H78V86H68Z", 0xFFC531)
            .Solid(Sketch.Box(42, 46, 16, 18, 4), 0xFFC531, 3)
            .ToPicture(name);
    }
}

/// <summary>Leads to a chest that can be opened, and isn't there while none can.</summary>
public sealed class ChestButton : UIBase
{
    public RequirementTimeResource Timer { get; set; } = new();

    /// <summary>
    /// Looks at once as well as on each update, so that the button doesn't flash up before the
    /// first one.
    /// </summary>
    protected override void OnEnable() => Look();

    protected override void OnUpdate() => Look();

    public void Open() => StaticType.UI.Reaction(Message.RequestPage, Page.ChestOpen, UI?.CurrentPage, Timer);

    void Look()
    {
        var isReady = Timer.Left <= 0;
        Get<Button>()!.Interactable = isReady;
        // Hidden by a scale of 0 and not by switching the object off, so that it goes on being
        // updated and can notice when the time is up.
        Transform.LocalScale = new Vector3(isReady ? 1 : 0);
    }
}
