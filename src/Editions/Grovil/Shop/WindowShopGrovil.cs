using System.Numerics;

namespace Fairground.Grovil;

/// <summary>What gold, seeds, gems and money can buy, in tabs. A cat minds the till, and runs when it is touched.</summary>
public sealed class WindowShopGrovil : WindowGrovil
{
    /// <summary>Tabs are counted from the right: the last one has something of everything.</summary>
    public const int LastTab = 4;

    public const float TabWidth = 187;
    public const float ChosenTabWidth = 234;

    /// <summary>The shop opens with the gardener alone. Tabs come with what follows him.</summary>
    public const int StepWithTabs = 9;

    const string Home = "home";

    /// <summary>What each tab sells: by what it is paid with, but for the last.</summary>
    static readonly string[] resources = [CommonRecords.Money, CommonRecords.Gems, Records.Seeds, CommonRecords.Gold, Home];

    readonly Rows<ItemShop>[] items = [.. resources.Select(static _ => new Rows<ItemShop>())];
    int currentTab = LastTab;

    /// <summary>He is asked whether he means it, and comes back to where he was.</summary>
    bool isAsked;

    public SceneObject? TogglesRect { get; set; }

    public List<Toggle> Toggles { get; } = [];

    /// <summary>Where the cards of each tab go.</summary>
    public List<SceneObject> ItemsParent { get; } = [];

    public QeltView? Cat { get; set; }

    public int SoundCat { get; set; } = -1;

    protected override void Init()
    {
        base.Init();
        foreach (var (index, toggle) in Toggles.Index())
            toggle.Changed.Add(isOn => OnTabChanged(isOn, toggle.Get<QeltView>()!, index));
        Cat?.OnPointerDownHandler.Add(OnCat);
        Cat?.OnAnimationCompleted.Add(OnCatAnim);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Grovil.Bonuses.OnChangedCollection, UpdateUI);
        Listen(ReferenceType.Purchases.GetDatas<DataPurchases>()!.OnChangedCollection, UpdateUI);
        Listen(ReferenceType.Resources.GetDatas<DataResources>()!.OnChangedCollection, MarkFirst);
        TogglesRect?.Active = Grovil.Tutorial.Step > StepWithTabs;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.SetPage)
            isAsked = parameters.Get<Page>() == Page.PurchaseConfirm;
        // It speaks before it goes on.
        if (message == Message.TutorialStepComplete)
            TogglesRect?.Active = Grovil.Tutorial.Step >= StepWithTabs;
    }

    /// <summary>Takes the number of the tab, counted from the first one that is read.</summary>
    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // Whoever is sent to the gardener may come by way of the gems, and has no tabs yet to look for him.
        var isSent = Grovil.Tutorial.Step is StepWithTabs - 1 or StepWithTabs;
        var tab = isAsked ? currentTab : isSent ? LastTab : LastTab - parameters.Get<int>();
        Toggles[tab].IsOn = true;
        currentTab = tab;
        UpdateUI();
        Cat?.PlayAnimation(UIAnimationEvent.Open);
    }

    void OnTabChanged(bool isOn, QeltView view, int index)
    {
        view.PlayAnimation(isOn ? UIAnimationEvent.Select : UIAnimationEvent.Deselect);
        if (!isOn || index == currentTab)
            return;
        currentTab = index;
        SlideTabs();
        UpdateUI();
        ItemsParent[index].GetAbove<ScrollView>()?.Position = Vector2.UnitY;
    }

    /// <summary>The chosen one is wider: those beyond it make room.</summary>
    void SlideTabs()
    {
        var place = 0f;
        for (var tab = 1; tab < Toggles.Count; tab++)
        {
            var view = Toggles[tab].Get<QeltView>()!;
            view.GetSet(UIAnimationEvent.Custom1)?.SetValueForFirst(QeltAnimation.Type.Move, new(place, 0, 0, 0));
            view.PlayAnimation(UIAnimationEvent.Custom1);
            place -= tab == currentTab ? ChosenTabWidth : TabWidth;
        }
    }

    // The cards.

    void UpdateUI()
    {
        if (!Object.IsActive)
            return;
        foreach (var (tab, parent) in ItemsParent.Index())
            parent.Active = tab == currentTab;
        UpdateItems(OffersOf(resources[currentTab]));
        MarkFirst();
    }

    List<ShopItemData> OffersOf(string resource)
    {
        if (resource == Home)
            return Quick;
        if (resource == CommonRecords.Gems)
            return ForGems;
        return resource == CommonRecords.Money ? Products : [.. BonusesFor(resource)];
    }

    IEnumerable<ShopItemData> BonusesFor(string resource) => Grovil.Bonuses.ShopList.Where(offer => offer.ResourceID == resource);

    static List<ShopItemData> Products =>
    [
        .. ReferenceType.Purchases.GetDatas<DataPurchases>()!
            .Items.Cast<DataPurchase>()
            .Select(static product => new ShopItemData(product)),
    ];

    List<ShopItemData> ForGems
    {
        get
        {
            var offers = new List<ShopItemData>();
            foreach (var reward in ReferenceType.Rewards.GetRefs<ReferenceRewardsUniversal>()!.Records)
            {
                if (OfferOf(reward.Resource.GetData<Data>()) is { } offer)
                    offers.Add(offer);
            }
            if (Grovil.LootBoxes.AreSold)
                offers.Add(new(BoxTable.Ten.Data!));
            return offers;
        }
    }

    static ShopItemData? OfferOf(Data? thing) => thing switch
    {
        DataTimeWarp warp => new(warp),
        DataAction action => new(action),
        DataBonusGrovil { NextGrade: { } grade } bonus => new(bonus, grade),
        _ => null,
    };

    /// <summary>One of each kind.</summary>
    List<ShopItemData> Quick => [.. new[]
    {
        BonusesFor(CommonRecords.Gold).FirstOrDefault(),
        BonusesFor(Records.Seeds).FirstOrDefault(),
        ForGems.ElementAtOrDefault(Grovil.PurchaseGemsWithPriority),
        Products.ElementAtOrDefault(Grovil.PurchaseWithPriority),
    }.OfType<ShopItemData>()];

    void UpdateItems(List<ShopItemData> offers)
    {
        var most = ((ReferenceBonusesGrovil)Grovil.Bonuses.Reference!).ShopItemsCount;
        items[currentTab].Fill(UIItemType.ItemShop, ItemsParent[currentTab], offers.Take(most), static (offer, _) => [offer, Page.Shop]);
        foreach (var (place, card) in items[currentTab].Index())
            card.Object.Name = $"Item_{place}";
    }

    /// <summary>The first that the player can pay for, and that is no loss, is the one to buy next.</summary>
    void MarkFirst()
    {
        if (!Object.IsActive)
            return;
        var first = items[currentTab].FirstOrDefault(static card => card.IsAdvised);
        foreach (var card in items[currentTab])
            card.MarkAsFirst(card == first);
    }

    // The cat.

    void OnCat(QeltView cat)
    {
        cat.StopCyclicAnimations();
        cat.CompleteAnimations();
        cat.GetSet(UIAnimationEvent.Close)?.SetValueForFirst(QeltAnimation.Type.Move, new(1700, cat.Rect.AnchoredPosition.Y, 0, 0));
        cat.PlayAnimation(UIAnimationEvent.Close);
        Records.Cat.Data?.Increment(1);
        Sounds?.Play(SoundCat, Vector3.Zero);
    }

    static void OnCatAnim(QeltView cat, UIAnimationEvent animation)
    {
        if (animation == UIAnimationEvent.Close)
            cat.PlayAnimation(UIAnimationEvent.Open);
    }
}
