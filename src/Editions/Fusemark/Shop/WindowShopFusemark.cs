using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>The shop: ships for gold, gems or an ad, and bonuses for stardust.</summary>
public sealed class WindowShopFusemark : Window
{
    const int OthersTab = 1;

    /// <summary>The tutorial's way to the bonuses: he hears of them, then he opens their tab. Nothing may slip away meanwhile.</summary>
    const long WordsStep = 33, TabStep = 34;

    readonly Rows<ItemShopOthersFusemark> bonusItems = new();

    /// <summary>The player has only gone for gems or stardust, and comes back to where he was.</summary>
    bool isAway;

    public Toggle? TabUnits { get; set; }

    public Toggle? TabOthers { get; set; }

    public ScrollView? UnitsScroller { get; set; }

    public ScrollView? BonusesScroller { get; set; }

    public void OnOthersActivate(bool isOn)
    {
        if (!isOn)
            return;
        StaticType.UI.Reaction(Message.OthersClick);
        ResortBonuses();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        PanelPlayer.Instance?.Set(GetRefs<ReferenceResources>(ReferenceType.Resources)?.FilterShops);
        if (bonusItems.Count == 0)
            CreateBonuses();
        ResortBonuses();
        FollowTutorial();
        if (!isAway)
            (parameters.Int() == OthersTab ? TabOthers : TabUnits)?.IsOn = true;
        Run(ShowFastBuyUnit());
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        isAway = parameters.Get<Page>(1) == Page.Shop;
        StaticType.UI.Reaction(Message.ShowSimplePanel, true);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (DataTutorial is { } tutorial)
            Listen(tutorial.OnChangedItem, FollowTutorial);
        if (GetDatas<DataPermanentBonuses>(ReferenceType.PermatentBonuses) is { } bonuses)
            Listen(bonuses.OnChangedCollection, ResortBonuses);
    }

    void FollowTutorial()
    {
        var step = DataTutorial?.Step ?? 0;
        TabOthers?.Object.Active = step >= TabStep;
        if (step < TabStep)
            BonusesScroller?.Object.Active = false;
        var isLocked = step is WordsStep or TabStep;
        foreach (var scroller in (ScrollView?[])[UnitsScroller, BonusesScroller])
        {
            scroller?.Vertical = !isLocked;
            if (isLocked)
                scroller?.Position = Vector2.One;
        }
    }

    // Most who come here look for a ship that they can afford.
    IEnumerator<Wait> ShowFastBuyUnit()
    {
        if (UnitsScroller is not { Content: { } content } || ReferenceSettingsLevelHelper.CurrentSettings is not { } settings)
            yield break;
        yield return Wait.Until(() => content.Object.Children.Length >= ShipTable.Ships);
        yield return Wait.Frame;
        // The tutorial has come to the shop with him.
        if (!UnitsScroller.Vertical)
            yield break;
        var (height, view) = (content.Local.Height, UnitsScroller.Rect.Local.Height);
        var above = height * (settings.FastBuyLevel - 1) / ShipTable.Ships;
        UnitsScroller.Position = new Vector2(0, 1 - Math.Clamp(above / Math.Max(1, height - view), 0, 1));
    }

    void CreateBonuses()
    {
        foreach (var bonus in GetDatas<DataPermanentBonuses>(ReferenceType.PermatentBonuses)?.Items.OfType<DataPermanentBonus>() ?? [])
        {
            if (bonus.Reference is not { Place: BonusPlace.Shop } design)
                continue;
            foreach (var grade in design.Grades.Records.Where(static grade => grade.Level > 0))
                bonusItems.Add(UIItemType.ItemShopOthers, BonusesScroller?.Content?.Object, grade, bonus);
        }
    }

    /// <summary>What can be bought comes first, then what is locked, then what the player has.</summary>
    void ResortBonuses()
    {
        foreach (var (place, item) in bonusItems.OrderBy(GroupOf).ThenBy(static item => item.Grade!.Level).Index())
        {
            item.Object.SiblingIndex = place;
            // Of a bonus that can't become better only the best grade is left to show.
            item.Object.Active = item.Bonus!.Grade < item.Bonus.LastGrade || item.Grade!.Level == item.Bonus.LastGrade;
        }
    }

    static int GroupOf(ItemShopOthersFusemark item) => item.Grade!.Level.CompareTo(item.Bonus!.Grade + 1) switch
    {
        0 => 0,
        > 0 => 1,
        _ => 2,
    };
}
