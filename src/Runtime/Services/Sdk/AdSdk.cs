using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>How the stand-in for advertising behaves.</summary>
public enum AdSupply
{
    Plenty,

    /// <summary>Nothing is there to be loaded.</summary>
    None,

    /// <summary>What was loaded can't be shown.</summary>
    Broken,
}

/// <summary>
/// Stands in for the SDK of the main ad network, which would replace this class: its advertisement is a card that
/// counts seconds. Answers come later and to everybody, as such SDKs have it.
/// </summary>
public static class AdSdk
{
    static readonly PerRun<AdSupply> supply = new(() => AdSupply.Plenty);
    static readonly PerRun<bool> isShowing = new(() => false);
    static readonly PerRun<SceneObject?> banner = new(() => null);

    public static readonly AdFormat Rewarded = new(AdType.Rewarded);
    public static readonly AdFormat Interstitial = new(AdType.Interstitial);
    public static readonly Signal Initialized = new();

    public static AdSupply Supply { get => supply.Value; set => supply.Value = value; }

    /// <summary>An advertisement covers the game.</summary>
    public static bool IsShowing { get => isShowing.Value; internal set => isShowing.Value = value; }

    /// <summary>Several may ask for it: each time all are told.</summary>
    public static void Initialize(string sdkKey) => SdkHost.Later(Initialized.Raise);

    /// <summary>Stays at the lower left edge.</summary>
    public static void ShowBanner(string unit)
    {
        DestroyBanner(unit);
        var strip = Slot(Text("Advertisement", 28)).At(Spot.BottomLeft);
        var shown = new SceneObject("Banner") { new Canvas { Order = CanvasOrder.Store }, strip };
        SdkHost.Add(shown);
        banner.Value = shown;
    }

    public static void DestroyBanner(string unit) => banner.Value?.Destroy();
}

/// <summary>What watching an advertisement earns, as its network says. The game knows better.</summary>
public readonly record struct AdReward(string Label, int Amount);

/// <summary>One kind of advertisement that covers the game. Whatever is told names the ad unit.</summary>
public sealed class AdFormat(AdType type)
{
    readonly PerRun<HashSet<string>> loaded = new(() => []);

    public AdType Type => type;

    public Signal<string> Loaded { get; } = new();

    public Signal<string> LoadFailed { get; } = new();

    public Signal<string> Displayed { get; } = new();

    public Signal<string> FailedToDisplay { get; } = new();

    public Signal<string> Clicked { get; } = new();

    public Signal<string> Hidden { get; } = new();

    /// <summary>Comes before it is hidden, if it comes.</summary>
    public Signal<string, AdReward> RewardReceived { get; } = new();

    public bool IsReady(string unit) => loaded.Value.Contains(unit);

    public void Load(string unit) => SdkHost.Later(() =>
    {
        if (AdSdk.Supply == AdSupply.None)
        {
            LoadFailed.Raise(unit);
            return;
        }
        loaded.Value.Add(unit);
        Loaded.Raise(unit);
    });

    /// <summary>One at a time: what comes while another is shown can't be displayed.</summary>
    public void Show(string unit)
    {
        if (!loaded.Value.Remove(unit) || AdSdk.IsShowing || AdSdk.Supply == AdSupply.Broken)
        {
            SdkHost.Later(() => FailedToDisplay.Raise(unit));
            return;
        }
        AdSdk.IsShowing = true;
        AdCard.Open(this, unit);
        Displayed.Raise(unit);
    }
}
