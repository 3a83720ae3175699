namespace Fairground.Runtime;

/// <summary>The player's quests, one row for each.</summary>
public sealed class WindowQuestsCommon : Window
{
    List<IUIItem?>? items;
    DataQuests? dataQuests;

    /// <summary>Where the rows go.</summary>
    public SceneObject? Root { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        dataQuests = GetDatas<DataQuests>(ReferenceType.Quests);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        dataQuests ??= GetDatas<DataQuests>(ReferenceType.Quests);
        if (items is null && dataQuests is not null)
            items = DrawItems<IUIItem>(Root, dataQuests, UIItemType.ItemQuest);
        else
            items?.ForEach(static item => item?.Initialize([]));
    }
}

/// <summary>Marks the way to the quests while a reward waits there.</summary>
public sealed class QuestsChecker : FeatureChecker
{
    DataQuests? dataQuests;

    public SceneObject? IconHasCompleted { get; set; }

    public override void OnChanged()
    {
        base.OnChanged();
        Check();
    }

    protected override void OnWake()
    {
        base.OnWake();
        dataQuests = GetDatas<DataQuests>(ReferenceType.Quests);
        if (dataQuests is not null)
            Listen(dataQuests.OnChangedCollection, Check);
        Check();
    }

    void Check() => IconHasCompleted?.Active = dataQuests is { HasCompleted: true };
}
