namespace Fairground.Fusemark;

/// <summary>What the player can reach, improve and join, side by side. It opens with what VIPs have.</summary>
public sealed class WindowAchievmentFusemark : Window
{
    bool hasRows;

    public Toggle? Member { get; set; }

    public ScrollView? Quests { get; set; }

    public ScrollView? Boosts { get; set; }

    public SceneObject? Gifts { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (!hasRows)
            CreateRows();
        Member?.IsOn = true;
    }

    void CreateRows()
    {
        hasRows = true;
        foreach (var quest in GetRefs<ReferenceQuests>(ReferenceType.Quests)?.Records ?? [])
        {
            if (quest.Section == QuestSection.Achievements)
                UIItemType.ItemQuestView.Create(Quests?.Content?.Object, quest.Data);
        }
        foreach (var bonus in GetRefs<ReferencePermanentBonuses>(ReferenceType.PermatentBonuses)?.Records ?? [])
        {
            if (bonus.Place == BonusPlace.Boosts)
                UIItemType.ItemShopTycoon.Create(Boosts?.Content?.Object, bonus.Data);
        }
        foreach (var gift in Records.Vip.Data?.Reference?.PermanentBonuses.Records ?? [])
            UIItemType.ItemSpecialGift.Create(Gifts, gift);
    }
}
