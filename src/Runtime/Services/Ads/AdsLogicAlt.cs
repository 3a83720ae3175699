namespace Fairground.Runtime;

/// <summary>
/// The alternative network has no SDK in this build: nothing is ever ready, and a request hears so at once.
/// No game uses it yet.
/// </summary>
public abstract class AdsLogicAlt(string placementId, string platformId, Action<bool> callback)
    : AdsLogicId(placementId, platformId, callback)
{
    protected override void Begin() => Answer(false);
}

public sealed class AdsLogicAltInterstial(string placementId, string platformId, Action<bool> callback)
    : AdsLogicAlt(placementId, platformId, callback);

public sealed class AdsLogicAltRewarded(string placementId, string platformId, Action<bool> callback)
    : AdsLogicAlt(placementId, platformId, callback)
{
    protected override void Begin()
    {
        Log.Told($"{PlacementId} Show");
        base.Begin();
    }
}
