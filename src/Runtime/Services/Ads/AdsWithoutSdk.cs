namespace Fairground.Runtime;

/// <summary>A network that this build has no SDK of: nothing is ever ready, and every request hears so at once.</summary>
public abstract class AdsWithoutSdk : StaticBehaviour, IADS
{
    /// <summary>The placement, and whether it was watched.</summary>
    public Signal<string, bool> OnAdsComplete { get; } = new();

    public void Init() { }

    public bool AdAvailable(string placementId) => false;

    public void ShowAds(string placementId, Action<bool>? action)
    {
        Log.Warning($"{GetType().Name} has no advertisement for '{placementId}'.", this);
        OnAdsComplete.Raise(placementId, false);
        action?.Invoke(false);
    }

    public void StopAds(string placementId) { }
}

/// <summary>The advertising of the engine itself.</summary>
public sealed class AdsManager : AdsWithoutSdk
{
    public override StaticType StaticType => StaticType.AdsEngine;
}

public sealed class AdsNetworkDirect : AdsWithoutSdk
{
    public override StaticType StaticType => StaticType.AdsNetworkDirect;
}

public sealed class AdsNetworkSocial : AdsWithoutSdk
{
    public override StaticType StaticType => StaticType.AdsNetworkSocial;
}
