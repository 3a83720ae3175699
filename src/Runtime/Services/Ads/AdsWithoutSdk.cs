namespace Fairground.Runtime;

/// <summary>
/// A network that this build has no SDK of: nothing is ever ready, and every request hears so at once. Its placements
/// keep the network's own names for the day when there is one. No game uses it yet.
/// </summary>
public abstract class AdsWithoutSdk<TPlacement> : StaticBehaviour, IADS where TPlacement : AdsPlacement, new()
{
    public List<TPlacement> PlacementsList { get; } = [];

    /// <summary>The placement, and whether it was watched.</summary>
    public Signal<string, bool> OnAdsComplete { get; } = new();

    public void Init() { }

    public bool AdAvailable(string placementId) => GetPlacement(placementId).Ready;

    public void ShowAds(string placementId, Action<bool>? action)
    {
        Log.Warning($"{GetType().Name} has nothing to show for '{placementId}'.", this);
        GetPlacement(placementId).Show(result =>
        {
            OnAdsComplete.Raise(placementId, result);
            action?.Invoke(result);
        });
    }

    public void StopAds(string placementId) { }

    /// <summary>One that isn't authored is made when it is first asked for.</summary>
    TPlacement GetPlacement(string placementId)
    {
        var placement = PlacementsList.FindLast(placement => placement.PlacementId == placementId);
        if (placement is null)
            PlacementsList.Add(placement = new TPlacement { PlacementId = placementId });
        return placement;
    }
}

/// <summary>A place for advertising that nobody serves. No game uses it yet.</summary>
public class AdsPlacement
{
    public string PlacementId { get; set; } = "";

    public AdType Type { get; set; }

    public bool Available { get; set; } = true;

    public bool Ready => false;

    public void Show(Action<bool> callback) => callback(false);
}

public sealed class AdsDirectPlacement : AdsPlacement
{
    public string DirectAndroidId { get; set; } = "";

    public string DirectIosId { get; set; } = "";
}

public sealed class AdsSocialPlacement : AdsPlacement
{
    public string SocialPlacementId { get; set; } = "";

    public string SocialPlacementIOsId { get; set; } = "";
}

/// <summary>The advertising of the engine itself. No game uses it yet.</summary>
public sealed class AdsManager : AdsWithoutSdk<AdsPlacement>
{
    public override StaticType StaticType => StaticType.AdsEngine;
}

/// <summary>No game uses it yet.</summary>
public sealed class AdsNetworkDirect : AdsWithoutSdk<AdsDirectPlacement>
{
    public override StaticType StaticType => StaticType.AdsNetworkDirect;
}

/// <summary>No game uses it yet.</summary>
public sealed class AdsNetworkSocial : AdsWithoutSdk<AdsSocialPlacement>
{
    public override StaticType StaticType => StaticType.AdsNetworkSocial;
}
