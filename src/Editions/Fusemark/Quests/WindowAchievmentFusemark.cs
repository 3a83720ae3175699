/*
 * Fills three lists when the window has been shown: quests of the achievements section, boosts,
 * and the permanent bonuses that the VIP purchase carries. AfterShow fills them first and then
 * switches the member toggle on.
 */
namespace Fairground.Fusemark;

/// <summary>What the player can reach, improve and join, side by side. It opens with what VIPs have.</summary>
public sealed class WindowAchievmentFusemark : Window
{
    readonly Rows<IUIItem> quests = new(), boosts = new(), gifts = new();

    public Toggle? Member { get; set; }

    public ScrollView? Quests { get; set; }

    public ScrollView? Boosts { get; set; }

    public SceneObject? Gifts { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        ShowRows();
        // Comes after the fill, so that whatever listens to the toggle finds the rows in place.
        Member?.IsOn = true;
    }

    void ShowRows()
    {
        var achievements = GetRefs<ReferenceQuests>(ReferenceType.Quests)?.Records
            .Where(static quest => quest.Section == QuestSection.Achievements).Select(static quest => quest.Data);
        quests.Fill(UIItemType.ItemQuestView, Quests?.Content?.Object, achievements ?? []);
        ItemBoostShopFusemark.Fill(boosts, Boosts?.Content?.Object);
        // If the purchase has no data or no reference, the list is filled with nothing.
        gifts.Fill(UIItemType.ItemSpecialGift, Gifts, Records.Vip.Data?.Reference?.PermanentBonuses.Records ?? []);
    }
}
