namespace Fairground.Runtime;

/// <summary>The player's quests, one row for each.</summary>
public sealed class WindowQuestsCommon : Window
{
    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        ReferenceType.Quests.GetDatas<DataQuests>()?.Renew();
    }
}

/// <summary>Marks the way to the quests while a reward waits there. No game uses it yet.</summary>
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
        dataQuests = ReferenceType.Quests.GetDatas<DataQuests>();
        if (dataQuests is not null)
            Listen(dataQuests.OnChangedCollection, Check);
        Check();
    }

    void Check() => IconHasCompleted?.Active = dataQuests is { HasCompleted: true };
}
