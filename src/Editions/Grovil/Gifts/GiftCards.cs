/*
 * Builds the windows of the chain and the calendar and the gifts that stand in them, each from a
 * method with a Template path. The methods lay the parts out and hand them to a component,
 * WindowChain, WindowDaily or an ItemGift, which fills in pictures, texts and visibility through
 * those references later. ChosenMark adds the one bit of behaviour, keeping a mark in step with
 * its toggle.
 */
namespace Fairground.Grovil;

static class GiftCards
{
    /// <summary>The ground of plants and of what lasts for good.</summary>
    public static BoxLook Golden =>
        new(Color.Hex(0xFFF0B0), Color.Hex(0xFFD25E)) { Radius = 28, Border = 4, BorderColor = Color.Hex(0xE08A14) };

    [Template("UI/Parts/Base/Chain")]
    static SceneObject Chain()
    {
        var group = new ToggleGroup { AllowsNone = true };
        // Options count from 0, and WindowChain finds the gift by that number: option 2 shows the
        // gift at place ChainPlant + 1 + 2, which is 8.
        var options = Enumerable.Range(0, GiftTable.ChainPlants).Select(option => Option(option, group)).ToArray();
        var gifts = Grid(3, 250, 200).Named("Gifts").As(out GridLayout _);
        var choice = Row(options).Named("Choice").With(group);
        var clock = Row(Picture(GardenIcons.Clock, 80), Caption("", 60).As(out Label time)).Named("Clock");
        // One button has two uses. While the gifts aren't ready it shows the price of an ad; once
        // ChainAdsRewardReady is set the lambda yields null, so no price is left to show.
        // WindowChain.Act draws the same line when it is pressed.
        var card = Card(960, 0,
            Plates.Board("chain_title").As(out Label title),
            Text("chain_text", 36).As(out Label text),
            choice,
            gifts,
            clock,
            MainButton("chain_button_next", Icons.Film).With(new EnterKey()).Runs<WindowChain>(static window => window.Act())
                .Shows(static () => Records.Grovil is { ChainAdsRewardReady: false } root ? root.Chain.Reference!.ADSPrice : null)
                .As(out Button action).As(out Image film).As(out Label word),
            CloseButton());
        var window = new WindowChain
        {
            Pages = { Page.Chain },
            ItemsParent = gifts,
            ItemsParentChoose = choice,
            ToggleGroup = group,
            Clock = clock,
            TimeValue = time,
            Title = title,
            Text = text,
            ButtonAction = action,
            ButtonIcon = film,
            TextButton = word,
        };
        // Both lists come from the same array, so an index means the same option in each. They
        // have to be full before OnStart, which subscribes only to the toggles it finds then.
        window.ItemsChoose.AddRange(options.Select(static option => option.Get<ItemChain>()!));
        window.Toggles.AddRange(options.Select(static option => option.Get<Toggle>()!));
        return new() { window, card };
    }

    /// <summary>
    /// The toggle and ChosenMark have to sit together, as the mark asks for the toggle beside it.
    /// ItemChain gets just an icon here; Initialize skips the frame, text and owned mark that are
    /// null.
    /// </summary>
    static SceneObject Option(int number, ToggleGroup group)
    {
        var green = new SceneObject("Chosen") { new Box { Look = QuestCards.Done with { Border = 8 } } }.Filling();
        return new SceneObject($"Plant {number}")
        {
            new Toggle { Group = group },
            new Box { Look = UiLook.Current.Slot.Box! },
            new ClickSound { Sound = UiLook.Current.Switch },
            new ChosenMark { Mark = green },
            green,
            Picture(null, 150).As(out Image icon).Filling(16),
            new ItemChain { Icon = icon },
        }.Size(196, 196).AtLeast(120, 120);
    }

    [Template("UI/Items/ItemType/ItemChain")]
    static SceneObject Gift() => Face(new ItemChain(), Picture(Icons.Check, 64).At(Spot.TopRight, 2, 2));

    [Template("UI/Items/ItemType/ItemDailyBonus")]
    static SceneObject Day()
    {
        var tomorrow = new SceneObject("Tomorrow")
        {
            new Box { Look = Plates.Open with { Radius = 24, Lip = 6, Shadow = 8 }, IsSolid = false },
            Caption("daily_tomorrow", 38).Filling(6),
        }.Size(156, 58).At(Spot.Top, 0, -32);
        // ItemDaily.Initialize shows this label on the next day while that day isn't due, and
        // hides it otherwise.
        var item = new ItemDaily { Tomorrow = tomorrow };
        var taken = new SceneObject("Taken")
        {
            new Box { Look = new(Color.White.WithAlpha(0.6f)) { Radius = 28 }, IsSolid = false },
            Picture(Icons.Check, 84).At(Spot.Middle),
        }.Filling();
        var day = Face(item, taken);
        day.Add(tomorrow);
        return day;
    }

    static SceneObject Face(ItemGift item, SceneObject owned)
    {
        // It has no look yet: Initialize picks the golden or the plain one when it gets a reward.
        var frame = new Box();
        var parts = Column(Picture(null, 100).As(out Image icon), Caption("", 36).As(out Label text)).OnPanel().Filling(10).Spaced(2);
        (item.Frame, item.Icon, item.Text, item.Owned) = (frame, icon, text, owned);
        return new() { item, frame, parts, owned };
    }

    [Template("UI/Parts/Base/Daily")]
    static SceneObject Daily()
    {
        SceneObject[] halves = [Grid(5, 168, 160).Named("First half"), Grid(5, 168, 160).Named("Second half")];
        var window = new WindowDaily { Pages = { Page.DailyBonus }, SoundGet = Tones.Sparkle };
        var card = Card(-1, 0,
            Plates.Board("").As(out Label month),
            Turning(halves).Spaced(56),
            MainButton("daily_button_claim").With(new EnterKey()).Runs<WindowDaily>(static daily => daily.Claim())
                .As(out Button claim).As(out Label word),
            CloseButton());
        window.ItemsParent.AddRange(halves);
        (window.Month, window.BtnClaim, window.TextButton) = (month, claim, word);
        return new() { window, card };
    }
}

/// <summary>Shows something only while the toggle beside it is on.</summary>
public sealed class ChosenMark : Component
{
    public SceneObject? Mark { get; set; }

    protected override void OnStart() => Show();

    protected override void OnUpdate() => Show();

    /// <summary>
    /// Without a mark the right side isn't evaluated; with one, the toggle must be there.
    /// </summary>
    void Show() => Mark?.Active = Get<Toggle>()!.IsOn;
}
