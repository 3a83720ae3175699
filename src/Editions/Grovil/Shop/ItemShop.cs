using System.Numerics;

namespace Fairground.Grovil;

/// <summary>One offer of the shop. Beside the collection the same card opens boxes.</summary>
public sealed class ItemShop : UIBase, IUIItem
{
    /// <summary>The card's colours, by what it is paid with.</summary>
    static readonly Dictionary<string, (Color Frame, Color Plain, Color Header)> colors = new()
    {
        [CommonRecords.Gold] = (Color.Hex(0xFFD07C), Color.Hex(0xFFB22A), Color.Hex(0xB47E1E)),
        [Records.Seeds] = (Color.Hex(0x84D9A1), Color.Hex(0x33B05D), Color.Hex(0x237C42)),
        [CommonRecords.Gems] = (Color.Hex(0x75C6FF), Color.Hex(0x0070BF), Color.Hex(0x004F87)),
        [CommonRecords.Money] = (Color.Hex(0x8DE4FF), Color.Hex(0x00ABE3), Color.Hex(0x0079A0)),
    };

    /// <summary>Whoever presses sooner meant what the card offered before: what is bought makes room for the next.</summary>
    const double SecondsToLook = 0.3;

    ShopItemData data = null!;
    double seenFrom;
    Page page;
    DataResource? followed;

    public Box? Background { get; set; }

    /// <summary>The strip below the titles of the smaller pictures.</summary>
    public Box? Header { get; set; }

    public Label? Title { get; set; }

    public Image? Icon { get; set; }

    /// <summary>Lies below a plant that gets a gardener.</summary>
    public Image? ShadowIcon { get; set; }

    /// <summary>What the bonus does for the plant in the picture.</summary>
    public Image? AutomationIcon { get; set; }

    /// <summary>Sits in the picture of the box for gold.</summary>
    public SceneObject? Cat { get; set; }

    /// <summary>A number on the best offers.</summary>
    public Label? TextCenter { get; set; }

    public SceneObject? IconBoxesCount { get; set; }

    public Label? TextBoxesCount { get; set; }

    public Label? Text { get; set; }

    /// <summary>Whether the next season will still have it.</summary>
    public Label? Lasting { get; set; }

    /// <summary>How many gems a product has.</summary>
    public Label? Value { get; set; }

    public Button? Button { get; set; }

    public Label? Price { get; set; }

    public Image? IconPrice { get; set; }

    /// <summary>In place of the button while an earlier grade has to be bought first.</summary>
    public Label? TextBloxker { get; set; }

    public UIItemType ItemType => UIItemType.ItemShop;

    /// <summary>It can be paid with what the player has, and is no loss.</summary>
    public bool IsAdvised => Button is { Interactable: true, Object.Active: true } && data.Resource is not null && !data.IsLoss;

    string ActionId => data.Action?.ReferenceId ?? "";

    string BonusId => data.Bonus?.ReferenceId ?? "";

    /// <summary>Takes an offer and the page that the card is on; again and again, for cards are kept.</summary>
    public void Initialize(params object?[] parameters)
    {
        var offer = parameters.Get<ShopItemData>()!;
        if (data is not null && data.ID != offer.ID)
            seenFrom = Engine.Time.Now + SecondsToLook;
        (data, page) = (offer, parameters.Get<Page>());
        Icon.Show(data.Icon);
        Title?.Key = data.Name;
        Paint();
        PlaceIcon();
        ShowBadge();
        Lasting?.Key = data.Lasting;
        ShowPrice();
        Follow(data.Resource);
    }

    public void DestroySelf()
    {
        Follow(null);
        Object.Destroy();
    }

    /// <summary>Orange for the one that comes first, green for the others, and a loss invites nobody.</summary>
    public void MarkAsFirst(bool isFirst) => Button?.Wear(isFirst ? UiLook.Current.Main : data.IsLoss ? Theme.Doubtful : Theme.Yes);

    protected override void OnStart() => Button?.OnPress(() => Engine.Time.Now < seenFrom ? null : data, Buy);

    protected override void OnDestroy() => Follow(null);

    void Buy(ShopItemData offer)
    {
        // Gold goes as fast as one taps, and so do boxes that are his.
        var isQuick = offer.ResourceID == CommonRecords.Gold || offer.Action?.ReferenceId == BoxTable.Free;
        if (!isQuick && DoubleClick.IsSecond())
            return;
        if (page == Page.Shop && offer.IsLoss)
            StaticType.UI.Reaction(Message.RequestPage, Page.PurchaseConfirm, Page.Shop, offer);
        else if (page == Page.Shop)
            offer.Buy(Payer!, confirmed: false);
        else if (page == Page.Crops)
            OpenBox(offer, Payer!);
    }

    // Beside the collection nobody is asked again, and a box that is paid for is opened at once.
    void OpenBox(ShopItemData offer, IPayer payer)
    {
        var id = offer.Action!.ReferenceId;
        var isPaid = id != BoxTable.Free && offer.Buy(payer, confirmed: true);
        if (isPaid && id == BoxTable.Single || id == BoxTable.Free)
            Records.CommonBox.Data!.Buy(payer, ads: false, null);
        if (isPaid && id != BoxTable.Ten)
            Records.Grovil.LootBoxes.OneBought(golden: id == BoxTable.Golden);
    }

    void Paint()
    {
        var (frame, plain, header) = colors.GetValueOrDefault(data.Price.ResourceId, (Color.White, Color.White, Color.White));
        Background?.Look = new(frame.Lighter(0.75f), frame.Lighter(0.3f)) { Radius = 42, Border = 5, BorderColor = plain, Shadow = 12 };
        Header?.Look = new(header) { Radius = new(38, 38, 0, 0) };
    }

    /// <summary>Small pictures leave room for a strip with the title.</summary>
    void PlaceIcon()
    {
        var isSmall = data.Price.ResourceId == CommonRecords.Gems || page == Page.Crops && ActionId != BoxTable.Single;
        var isBox = ActionId.Contains("lootBox.single");
        var isGardener = BonusId.Contains("pBonus.automation.");
        Header?.Object.Active = isSmall;
        Title?.Tint = isSmall ? Color.White : UiLook.Current.Ink;
        Cat?.Active = isBox && !isSmall;
        ShadowIcon?.Object.Active = isGardener;
        AutomationIcon?.Object.Active = SignOf(BonusId) is not null;
        AutomationIcon.Show(SignOf(BonusId));
        var place = new Vector2(0, isSmall ? 25 : isGardener ? 70 : 55);
        var size = isSmall || isGardener ? new Vector2(280) : isBox ? new Vector2(320, 260) : new Vector2(320);
        (Icon!.Rect.AnchoredPosition, Icon.Rect.SizeDelta) = (place, size);
        (ShadowIcon!.Rect.AnchoredPosition, ShadowIcon.Rect.SizeDelta) = (place, new(isSmall || isGardener ? 280 : 320));
    }

    static Picture? SignOf(string bonus) => bonus.Split('.') switch
    {
        [_, "automation", _] => GardenIcons.Gardener,
        [_, "slot", "profits", _] => Icons.Star,
        [_, "slot", "discount", _] => GardenIcons.Tag,
        [_, "slot", "delivery", _] => GardenIcons.Sack,
        _ => null,
    };

    void ShowBadge()
    {
        var isWeek = data.TimeWarp?.ReferenceId == ShopTable.Week;
        TextCenter?.Object.Parent!.Active = isWeek || BonusId == Records.PermanentProfits;
        TextCenter?.Text = isWeek ? "7" : $"{Records.PermanentProfits.Data!.NextTimes}X";
        TextCenter?.Tint = isWeek ? Color.Hex(0xFF3B30) : Color.White;
        TextCenter?.Object.Parent!.Get<Box>()!.Look = isWeek ? ShopCards.LightBadge : ShopCards.RedBadge;
        var boxes = ActionId == BoxTable.Free ? Records.Grovil.LootBoxes.Owned
            : ActionId == BoxTable.Ten ? data.Action!.Reference!.Reward.Amount : 0;
        IconBoxesCount?.Active = boxes > 0;
        TextBoxesCount?.Text = $"{boxes}";
    }

    void ShowPrice()
    {
        Button?.Object.Active = data.IsNext;
        TextBloxker?.Object.Active = !data.IsNext;
        var (isProduct, isFree) = (data.Purchase is not null, ActionId == BoxTable.Free);
        Value?.Object.Active = isProduct;
        IconPrice?.Object.Active = !isProduct && !isFree;
        IconPrice.Show(data.Price.Icon);
        Price?.Text = isFree ? "stuff_free".Translate()
            : data.Purchase?.FullPrice ?? data.Price.GetAmount(Payer!).ToFormatNumberGrovil(3);
        if (data.Purchase is { Reference: { } product })
            Value?.Text = string.Format("stuff_gems".Translate(), product.Rewards.Records[0].Amount);
        Update();
    }

    void Follow(DataResource? resource)
    {
        followed?.OnChangedItem.Remove(Update);
        followed = resource;
        followed?.OnChangedItem.Add(Update);
    }

    /// <summary>The player has more to pay with, or less. Cards that he doesn't see are filled anew before he does.</summary>
    void Update()
    {
        if (!Object.IsActive)
            return;
        Button?.Interactable = data.EnoughMoney || data.Purchase is not null || ActionId == BoxTable.Free;
        Text?.Text = data.Describe();
        Text?.Tint = data.IsLoss && data.IsNext ? Theme.Warning : UiLook.Current.Ink;
    }
}
