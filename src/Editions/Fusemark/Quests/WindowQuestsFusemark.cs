/*
 * Shows the quests in two lists, one for the day and one for the rest, and a sign once the day's
 * are all collected. The rows are made at the first showing and kept; UpdateBonuses sets the sign
 * again at each showing and whenever the quest collection changes.
 */
using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>Tasks for today, and those for the whole way.</summary>
public sealed class WindowQuestsFusemark : Window
{
    readonly Rows<IUIItem> rows = new();

    public ScrollView? Daily { get; set; }

    public ScrollView? Achievements { get; set; }

    /// <summary>Stands where today's tasks were.</summary>
    public SceneObject? AllDone { get; set; }

    public void OnDailyQuestsActivate(bool isOn)
    {
        if (isOn)
            StaticType.UI.Reaction(Message.OthersClick);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (Quests is { } quests)
            Listen(quests.OnChangedCollection, UpdateBonuses);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        PanelPlayer.Instance?.Set(GetRefs<ReferenceResources>(ReferenceType.Resources)?.FilterShops);
        // Goes before the rows and the sign, so that both start from the renewed quests.
        Quests?.Renew();
        if (rows.Count == 0)
            CreateRows();
        UpdateBonuses();
        foreach (var list in (ScrollView?[])[Daily, Achievements])
            list?.Position = Vector2.One;
    }

    static DataQuests? Quests => GetDatas<DataQuests>(ReferenceType.Quests);

    void CreateRows()
    {
        foreach (var design in GetRefs<ReferenceQuests>(ReferenceType.Quests)?.Records ?? [])
        {
            // Any section but DailyQuests lands among the achievements, a new one too.
            var list = design.Section == QuestSection.DailyQuests ? Daily : Achievements;
            if (design.Data is { } quest)
                rows.Add(UIItemType.ItemQuestView, list?.Content?.Object, quest);
            else
                Log.Error($"{design.Id} data is null! ");
        }
    }

    /// <summary>
    /// A quest without a reference doesn't hold the sign back, nor does a day without quests;
    /// without quest data it stays hidden.
    /// </summary>
    void UpdateBonuses() => AllDone?.Active = Quests?.Items.OfType<DataQuest>()
        .All(static quest => quest.Reference?.Section != QuestSection.DailyQuests || quest.State == QuestState.Collected) ?? false;
}
