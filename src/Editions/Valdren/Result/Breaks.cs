/*
 * Supplies the template with the RunAds service and ties it to the player's stage and the
 * RemoveAds purchase.
 */
namespace Fairground.Valdren;

/// <summary>What comes between two attempts.</summary>
static class Breaks
{
    const int StagesWithoutAds = 4;

    [Template("SystemInstantiator/RunAds")]
    static SceneObject Service() =>
    [
        new RunAds
        {
            // Without stage data the comparison is false; stage 4 still gives false, stage 5 true.
            KnowsGame = static () => Records.Stages.Data?.CurrentStage > StagesWithoutAds,
            Ads = new() { PurchasesAds = { Records.RemoveAds }, OfferPage = Page.NoAds },
        },
    ];
}
