using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>The end of a level. Every few levels an ad follows, and once a day the offer to be rid of them.</summary>
public sealed class WindowResultQuiblo : Window
{
    /// <summary>Whoever has done no more than that sees no ads.</summary>
    const long LevelsWithoutAds = 5;

    public Label? Title1 { get; set; }

    /// <summary>What is said of the level.</summary>
    public Label? Word { get; set; }

    public Label? ValueTime { get; set; }

    public Label? ValueMoves { get; set; }

    public Button? ButtonNext { get; set; }

    /// <summary>It would double the level's pay. Levels pay nothing, so the card has none.</summary>
    public Button? ButtonDouble { get; set; }

    public InterstialAdsHelper Ads { get; set; } = new()
    {
        PurchasesAds = { Records.RemoveAds },
        EndsCount = Records.Results,
        FreqAds = Records.ResultsPerAd,
        LastADSShowDate = Records.LastOfferDay,
        OfferPage = Page.NoAds,
    };

    static DataLevels? Progress => Records.Levels.Data;

    protected override void OnStart()
    {
        base.OnStart();
        ButtonNext?.OnPress(OnNextClick);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Title1?.Text = $"{"main_level".Translate()} {Progress?.Current}";
        var isLast = Progress?.Current == Progress?.Items.Count;
        Word?.Key = isLast ? "result_all_done" : "result_done";
        if (isLast)
            Effects?.Play(Sparks.Finale, Vector3.Zero, Quaternion.Identity);
        ValueMoves?.Text = $"{Records.Moves.Data?.Value}";
        ValueTime?.Text = (Scenes.First<GameControllerQuiblo>()?.PlayedSeconds ?? 0).ToTime();
    }

    // The menu first: an ad that isn't there answers at once, and its offer would be gone before anybody saw it.
    void OnNextClick()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        if (Progress?.Current > LevelsWithoutAds && Records.Cheat.Data?.Value != true)
            Ads.ShowADS();
    }
}
