namespace Fairground.Runtime;

/// <summary>An ad network with placements. No game uses it yet. Films go through <see cref="AdSystem"/>.</summary>
public abstract class AdsBase : StaticBehaviour, IADS
{
    readonly Dictionary<string, Action<bool>> pending = [];

    /// <summary>Of several with one name the last counts.</summary>
    public List<AdsPlacementBase> PlacementsList { get; } = [];

    /// <summary>The placement, and whether it was watched.</summary>
    public Signal<string, bool> OnAdsComplete { get; } = new();

    public virtual void Init()
    {
        foreach (var placement in PlacementsList)
            placement.Load();
    }

    public virtual bool AdAvailable(string placementId) => GetPlacement(placementId)?.Ready ?? false;

    public virtual AdsPlacementBase? GetPlacement(string placementId) =>
        PlacementsList.FindLast(placement => placement.PlacementId == placementId);

    /// <summary>What the network doesn't know, or shows at this moment, is answered false at once.</summary>
    public virtual void ShowAds(string placementId, Action<bool>? action)
    {
        if (GetPlacement(placementId) is not { } placement || !pending.TryAdd(placementId, action ?? (static _ => { })))
        {
            action?.Invoke(false);
            return;
        }
        placement.Show();
        Analytics?.SendEvent("video_ads_watch", new()
        {
            ["placement"] = placementId,
            ["ad_type"] = placement.Type,
            ["type"] = placement.LogicType,
        });
    }

    public virtual void StopAds(string placementId) => GetPlacement(placementId)?.Stop();

    protected override void OnWake()
    {
        base.OnWake();
        foreach (var placement in PlacementsList)
            Listen(placement.OnAdsComplete, OnComplete);
    }

    void OnComplete(string placementId, bool result)
    {
        OnAdsComplete.Raise(placementId, result);
        if (pending.Remove(placementId, out var action))
            action(result);
    }
}

/// <summary>The main network, for games that name their placements. No game uses it yet.</summary>
public sealed class AdsMediationMain : AdsBase
{
    const float PatienceSeconds = 3;

    float tapTimeout;

    /// <summary>A setting of the build.</summary>
    public string SdkKey { get; set; } = "";

    public override StaticType StaticType => StaticType.AdsMediationMain;

    public override void Init()
    {
        Listen(AdSdk.Initialized, base.Init);
        AdSdk.Initialize(SdkKey);
    }

    // A way out, should an advertisement ever go without a word.
    protected override void OnUpdate()
    {
        if (!AdPause.IsHolding || AdSdk.IsShowing)
            return;
        tapTimeout += Time.UnscaledDelta;
        if (tapTimeout <= PatienceSeconds || !Input.WentDown(Key.MouseLeft))
            return;
        tapTimeout = 0;
        AdPause.End();
    }
}

/// <summary>No game uses it yet.</summary>
public sealed class AdsMediationAlt : AdsBase
{
    public override StaticType StaticType => StaticType.AdsMediationAlt;
}
