namespace Fairground.Rovanta;

/// <summary>What comes between two runs.</summary>
static class Breaks
{
    /// <summary>Newcomers see no ads, nor the button that removes them.</summary>
    public const int LevelsWithoutAds = 4;

    [Template("SystemInstantiator/RunAds")]
    static SceneObject Service() =>
    [
        new RunAds
        {
            KnowsGame = static () => Records.Levels.Data?.Current > LevelsWithoutAds,
            Ads = new()
            {
                PurchasesAds = { Records.RemoveAds },
                EndsCount = Records.RunsEnded,
                FreqAds = Records.RunsPerAd,
                LastADSShowDate = Records.LastOfferDay,
                OfferPage = Page.NoAds,
            },
        },
    ];
}
