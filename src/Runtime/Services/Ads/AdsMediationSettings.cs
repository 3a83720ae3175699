namespace Fairground.Runtime;

/// <summary>A network's part in the rotation. Records of the player's can change it at any time. No game uses it yet.</summary>
public sealed class AdsMediationSettings
{
    IADS? instance;
    DataLong? dataLongOrder;

    public string Name { get; set; } = "";

    public StaticType StaticType { get; set; } = StaticType.AdsEngine;

    /// <summary>How many advertisements it shows in a row.</summary>
    public long Count { get; set; } = 1;

    public string DataLongId { get; set; } = "longs.adsengine";

    public string DataLongOrderId { get; set; } = "longs.adsengine.order";

    public Signal OnChangeOrder { get; } = new();

    /// <summary>How many are left of its turn.</summary>
    [NotAuthored]
    public long Current { get; set; }

    public long Max => Count;

    /// <summary>The least comes first.</summary>
    public long Order => dataLongOrder?.Value ?? 0;

    IADS? Instance => instance.Alive() ?? (instance = StaticType.Instance<IADS>());

    public void Init()
    {
        if (ReferenceType.Longs.GetData<DataLong>(DataLongId) is { } quota)
        {
            quota.OnChangedItem.Add(() => Current = Count = quota.Value);
            Count = quota.Value;
        }
        dataLongOrder = ReferenceType.Longs.GetData<DataLong>(DataLongOrderId);
        dataLongOrder?.OnChangedItem.Add(OnChangeOrder.Raise);
        Current = Count;
        Instance?.Init();
    }

    public bool AdAvailable(string placementId) => Instance?.AdAvailable(placementId) ?? false;

    public void ShowAds(string placementId, Action<bool>? action)
    {
        if (Instance is { } network)
            network.ShowAds(placementId, action);
        else
            action?.Invoke(false);
    }

    public void StopAds(string placementId) => Instance?.StopAds(placementId);
}
