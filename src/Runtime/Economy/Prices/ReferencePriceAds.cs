namespace Fairground.Runtime;

/// <summary>A price that is paid by watching an advertisement.</summary>
public sealed class ReferencePriceAds : ReferencePrice
{
    /// <summary>The one placement whose advertisements earn nothing and can be skipped.</summary>
    public const string AfterBattle = "onbattlecomplete";

    [Saved("placementId")]
    public string PlacementId { get; set; } = "";

    /// <summary>How long the player has to wait for the next one.</summary>
    [Saved("requirement")]
    public RequirementTimeResource Requirement { get; set; } = new();

    /// <summary>The key of what stands in place of an amount.</summary>
    [Saved("amountText")]
    public string AmountText { get; set; } = "label_free";

    public override string PriceType => "price.ads";

    public override string GetAmountString(IPayer payer) => AmountText.Translate();

    public override bool Check(IPayer payer, long count = 1) =>
        Requirement.Check(payer) && (IsAfterBattle ? GameComponent.isInterstitialAvailable : GameComponent.isVideoAvailable);

    /// <summary>The callback hears whether the advertisement was watched; with a false result it hears so at once.</summary>
    public override bool Pay(IPayer payer, Action<bool>? callback = null, long count = 1)
    {
        if (base.Pay(payer, callback, count))
            return true;
        if (!IsAfterBattle && !GameComponent.isVideoAvailable)
            GameComponent.OpenNoVidPopup.Raise();
        callback?.Invoke(false);
        return false;
    }

    public override void Do(IPayer payer, Action<bool>? callback = null, long count = 1)
    {
        var request = IsAfterBattle ? GameComponent.OnVideoInterstitial : GameComponent.OnVideoRewarded;
        request.Raise(PlacementId, isWatched =>
        {
            if (isWatched)
                Count(payer);
            callback?.Invoke(isWatched);
        });
    }

    // One that was closed early, or cut off with the game, was none.
    void Count(IPayer payer)
    {
        Requirement.Update(payer);
        // Many only count how often it happened; others name nothing.
        if (ResourceId.Length > 0)
            base.Do(payer);
    }

    public override void Analitycs(IPayer payer) { }

    public override IPrice Clone() => new ReferencePriceAds().From(Serialize());

    bool IsAfterBattle => PlacementId == AfterBattle;
}
