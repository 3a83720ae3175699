namespace Fairground.Rovanta;

/// <summary>
/// After every few runs there is an ad, and once a day the offer to be rid of them. Newcomers see none, nor the button
/// that removes them.
/// </summary>
public sealed class RunAds : BehaviourBase, ISubscriber
{
    public const int LevelsWithoutAds = 4;

    [Template("SystemInstantiator/RunAds")]
    static SceneObject Service() => new() { new RunAds() };

    public string Description { get; set; } = "";

    public InterstialAdsHelper Ads { get; set; } = new()
    {
        PurchasesAds = { Records.RemoveAds },
        EndsCount = Records.RunsEnded,
        FreqAds = Records.RunsPerAd,
        LastADSShowDate = Records.LastOfferDay,
        OfferPage = Page.NoAds,
        PriceBattleCompleteAds = new ReferencePriceAds { Id = "prices.next", PlacementId = ReferencePriceAds.AfterBattle },
    };

    protected override void OnStart() => this.Hear(StaticType.UI);

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.RequestADS && Records.Levels.Data?.Current > LevelsWithoutAds)
            Ads.ShowADS();
    }
}
