/*
 * Passes load, show and stop requests for one advertising placement to a logic object chosen by
 * its network and ad type. That object is made on the first use of Ready, Load, Show or Stop and
 * then kept. Its results come back through HandleShowResult, which raises OnAdsComplete with the
 * placement's name.
 */
namespace Fairground.Runtime;

/// <summary>Which network's rules serve a placement.</summary>
public enum AdsLogicType
{
    None = 0,
    Engine = 1,
    NetworkDirect = 2,
    NetworkSocial = 3,
    MediationAlt = 4,
    MediationMain = 5,
}

/// <summary>A place in the game where advertising is shown, by the name that the game uses. No game uses it yet.</summary>
public sealed class AdsPlacementBase
{
    AdsLogicBase? logic;

    public string PlacementId { get; set; } = "";

    public string AndroidId { get; set; } = "ad-unit";

    public string IosId { get; set; } = "ad-unit";

    public AdType Type { get; set; }

    public bool Available { get; set; } = true;

    public AdsLogicType LogicType { get; set; } = AdsLogicType.Engine;

    /// <summary>The placement, and whether it was watched.</summary>
    public Signal<string, bool> OnAdsComplete { get; } = new();

    public bool Ready => Logic.Ready;

    /// <summary>
    /// Ids, Type and LogicType have to be set before the first use: the logic is built from them
    /// once, and later changes don't reach it.
    /// </summary>
    AdsLogicBase Logic => logic ??= CreateLogic();

    public void Load() => Logic.Load();

    public void Show() => Logic.Show();

    public void Stop() => Logic.Stop();

    public void HandleShowResult(bool result) => OnAdsComplete.Raise(PlacementId, result);

    AdsLogicBase CreateLogic()
    {
        // Any platform other than Android takes IosId.
        var unit = Platform.Kind == PlatformKind.Android ? AndroidId : IosId;
        // MediationAlt gets PlacementId in place of the unit, so AndroidId and IosId have no
        // effect there. Unlisted pairs, such as MediationAlt with Banner or the default Engine
        // with any type, end in AdsLogicNone.
        return (LogicType, Type) switch
        {
            (AdsLogicType.MediationMain, AdType.Rewarded) => new AdsLogicMainRewarded(PlacementId, unit, HandleShowResult),
            (AdsLogicType.MediationMain, AdType.Interstitial) => new AdsLogicMainInterstial(PlacementId, unit, HandleShowResult),
            (AdsLogicType.MediationMain, AdType.Banner) => new AdsLogicMainBanner(PlacementId, unit, HandleShowResult),
            (AdsLogicType.MediationAlt, AdType.Rewarded) => new AdsLogicAltRewarded(PlacementId, PlacementId, HandleShowResult),
            (AdsLogicType.MediationAlt, AdType.Interstitial) => new AdsLogicAltInterstial(PlacementId, PlacementId, HandleShowResult),
            _ => new AdsLogicNone(HandleShowResult),
        };
    }
}

/// <summary>For placements that no network serves.</summary>
sealed class AdsLogicNone(Action<bool> callback) : AdsLogicBase
{
    /// <summary>
    /// OnAdsComplete hears false before Show returns, so listeners must subscribe beforehand.
    /// </summary>
    public override void Show() => callback(false);
}
