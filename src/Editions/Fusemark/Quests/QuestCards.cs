/*
 * Builds the quests page, the achievements page and the row for a single quest. On both pages the
 * lists are made first, because they are needed three times: by the tabs that switch them, by the
 * card that holds them and by the window. The row hands its changing parts to an
 * ItemQuestFusemark, so its layout is decided here and its content there.
 */
namespace Fairground.Fusemark;

static class QuestCards
{
    [Template("UI/Parts/Base/WindowQuests")]
    static SceneObject Quests()
    {
        // Lying inside the daily list, it comes and goes with that tab; the window gets it as
        // well, as AllDone.
        var done = Text("quests_all_done").Named("AllDone");
        // The window is told when the tab of this list is switched, on or off; the other tab
        // reports nothing.
        var daily = List(done).Named("Daily").As(out ScrollView today);
        var others = List().Named("Achievements").As(out ScrollView always);
        return new()
        {
            new WindowQuestsFusemark
            {
                Pages = { Page.Quests },
                Type = WindowType.Menu,
                Daily = today,
                Achievements = always,
                AllDone = done,
            },
            Card(1000, 1150,
                Title("quests_title"),
                Tabs(
                    Tab("quests_daily", daily).Switches<WindowQuestsFusemark>(static (window, isOn) => window.OnDailyQuestsActivate(isOn)),
                    Tab("quests_achievements", others)),
                daily,
                others,
                Button("quests_more", Icons.Star).Opens(Page.Achievements),
                CloseButton()),
        };
    }

    [Template("UI/Parts/Base/WindowAchievment")]
    static SceneObject Achievements()
    {
        var quests = List().Named("Quests").As(out ScrollView goals);
        var boosts = List().Named("Boosts").As(out ScrollView upgrades);
        var gifts = Row().Named("Gifts");
        var join = MainButton("fusemark_vip").Opens(Page.VIP).With(new VIPChecker());
        var member = Column(Picture(Things.Crown, 200), Text("fusemark_vip_hint"), gifts, join).Named("Member").Grows();
        // The window needs the toggle of the last tab, not just its content. The tabs are
        // therefore built before the return, where the window is created ahead of the card.
        var tabs = Tabs(Tab("quests_title", quests), Tab("shop_bonuses", boosts), Tab("quests_member", member).As(out Toggle last));
        return new()
        {
            new WindowAchievmentFusemark
            {
                // This page is opened by a button on the quests page, so closing it leads back
                // there.
                Pages = { Page.Achievements },
                Type = WindowType.Menu,
                PageOnClose = Page.Quests,
                Member = last,
                Quests = goals,
                Boosts = upgrades,
                Gifts = gifts,
            },
            Card(1000, 1150,
                Title("quests_more"),
                tabs,
                quests,
                boosts,
                member,
                CloseButton()),
        };
    }

    [Template("UI/Items/ItemType/ItemQuestView")]
    static SceneObject Quest()
    {
        // The button and the reward keep their fixed sizes, while the column with the text and the
        // bar takes the width that is left.
        var claim = MainButton("c_claim").Named("claim").Size(280, 110).Grows(0, 0)
            .Runs<ItemQuestFusemark>(static item => item.OnClaimClick());
        var reward = Row().Named("Reward").Size(170, 130).Grows(0, 0);
        var bar = Bar(0).As(out BarGauge progress).Size(420, 52).Grows(1, 0);
        // The count lies on the bar as its child. When a quest is complete, ItemQuestFusemark
        // switches the bar off and the count vanishes with it.
        bar.Add(Caption("", 34).As(out Label count).Filling());
        var row = Slot(Column(Text("", 40).Left().As(out Label description), bar).Grows(1, 0), claim, reward);
        return row.With(new ItemQuestFusemark
        {
            TxtDescription = description,
            TxtProgress = count,
            SliderProgress = progress,
            RewardPricePlacer = reward,
            BtnClaim = claim,
        });
    }
}
