namespace Fairground.Runtime;

/// <summary>Shows something once a feature of the game has opened, and congratulates the player on it.</summary>
public class FeatureChecker : UIBase
{
    DataFeature? dataFeature;

    public string DataId { get; set; } = "features.randomBonuses";

    /// <summary>Left as it is when the player has seen the feature before.</summary>
    public SceneObject? GameObjectActivate { get; set; }

    public bool ShowWindow { get; set; } = true;

    public bool ShowNotification { get; set; }

    protected override void OnWake()
    {
        base.OnWake();
        dataFeature = ReferenceType.Features.GetData<DataFeature>(DataId);
        if (dataFeature is null or { Show: true })
            return;
        dataFeature.Subscribe();
        dataFeature.OnChangedItem.Add(OnChanged);
        OnChanged();
    }

    protected override void OnDestroy() => dataFeature?.OnChangedItem.Remove(OnChanged);

    public virtual void OnChanged()
    {
        if (dataFeature is not { } feature || Payer is not { } payer)
            return;
        var isOpen = feature.Opened(payer);
        GameObjectActivate?.Active = isOpen;
        if (isOpen && !feature.Show && (ShowWindow || ShowNotification))
            Congratulate(feature);
    }

    void Congratulate(DataFeature feature)
    {
        // First of all: telling of it changes the record.
        feature.OnChangedItem.Remove(OnChanged);
        var (icon, name) = (feature.Reference?.Icon ?? "", feature.Reference?.Name ?? "");
        if (ShowWindow)
        {
            EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: false, priority: 0,
                Page.CongratulationFeature, feature, icon, name);
        }
        if (!ShowNotification)
            return;
        GameInformer?.Create(GameNotification.Base, 1, icon, name);
        feature.SetShow();
    }
}
