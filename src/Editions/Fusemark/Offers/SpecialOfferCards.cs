/*
 * Builds the scenes of the offer and congratulation windows. Each template lays out its card first
 * and catches the labels, pictures and rows in out variables; then it returns an object that holds
 * the window, wired to those parts and to its pages, and the card. The card can't come later,
 * because building it is what sets the variables. What changes from one showing to the next stays
 * blank here and is filled by the window.
 */
namespace Fairground.Fusemark;

static class SpecialOfferCards
{
    [Template("UI/Parts/Base/WindowOfflineEarning")]
    static SceneObject OfflineEarning()
    {
        // Made ahead of the card because it goes to two places: into the card, and to the window,
        // which shows it only while the VIP count is below one.
        var extra = Slot(Picture(Things.Crown, 90), Text("fusemark_vip_hint", 36).Left());
        var card = Card(860, 0,
            Title("fusemark_welcome_back"),
            Pieces.Glory(out var picture, 380),
            Text("fusemark_offline_text"),
            Caption("", 84).As(out Label amount).With(new CountingLabel()).Size(700, 100),
            Text("", 34).As(out Label shift),
            Row(
                Column(
                    Text("fusemark_offline_twice", 36),
                    Pieces.PayButton("ads", Pieces.Orange, out var ads)
                        .Runs<WindowOfflineEarningFusemark>(static window => window.OnAdsButtonClick())),
                Column(
                    Text("fusemark_offline_thrice", 36),
                    Pieces.PayButton("gems", Pieces.Teal, out var gems)
                        .Runs<WindowOfflineEarningFusemark>(static window => window.OnGemButtonClick()))),
            extra,
            MainButton("fusemark_take").Named("Close").With(new EnterKey()));
        // The coin is the same at each showing, so it is set here once and the window needn't know
        // the picture.
        picture.Picture = Icons.Coin;
        return new()
        {
            new WindowOfflineEarningFusemark
            {
                // The window shows zero and then sets the real sum on this component, so it gets
                // the CountingLabel attached to the caption and not the label itself.
                Pages = { Page.OfflineEarning },
                MoneyAmount = amount.Get<CountingLabel>(),
                Shift = shift,
                CntAdsButton = ads,
                CntGemButton = gems,
                Extra = extra,
            },
            card,
        };
    }

    [Template("UI/Parts/Base/WindowVIP")]
    static SceneObject Vip()
    {
        // Both rows, the button's caption and the terms are empty until WindowVIPFusemark is
        // shown. Its OnBuyClick is static, so the lambda has no use for the window that it is
        // given.
        var card = Card(920, 0,
            Title("fusemark_vip"),
            Picture(Things.Crown, 200),
            Text("fusemark_vip_always", 38), Row().Named("Gifts").As(out HorizontalLayout gifts),
            Text("fusemark_vip_monthly", 38), Row().Named("Rewards").As(out HorizontalLayout rewards),
            MainButton("").Named("Buy").As(out Label price).Runs<WindowVIPFusemark>(static _ => WindowVIPFusemark.OnBuyClick()),
            Text("", 28).As(out Label terms),
            CloseButton());
        return new()
        {
            new WindowVIPFusemark
            {
                Pages = { Page.VIP },
                Gifts = gifts.Object,
                Rewards = rewards.Object,
                BtnGetFreeText = price,
                TermsText = terms,
            },
            card,
        };
    }

    [Template("UI/Parts/Base/WindowRemoveAds")]
    static SceneObject RemoveAds()
    {
        // The price stays blank because only AfterShow knows which purchase is offered, the first
        // one or the usual one.
        var card = Card(800, 0,
            Title("no_ads_title"),
            Picture(Icons.Film, 240),
            Text("no_ads_text"),
            MainButton("").Named("Buy").As(out Label price).Runs<WindowGetADSFreeFusemark>(static window => window.OnBuyClick()),
            CloseButton());
        return new() { new WindowGetADSFreeFusemark { Pages = { Page.RemoveAds }, ButtonCaption = price }, card };
    }

    [Template("UI/Parts/Base/WindowCongratulatePrice")]
    static SceneObject Received()
    {
        var card = Congratulation("fusemark_you_have", out var icon, out var text);
        return new()
        {
            new WindowIPriceCongratulateFusemark
            {
                // One window serves five pages, since it goes by the price that it is handed and
                // not by the page that was asked for.
                Pages =
                {
                    Page.CongratulatePrice, Page.Congratulation, Page.CongratulationBoost, Page.CongratulationReward,
                    Page.CongratulationRoulette,
                },
                SoundShow = SoundId.Reward,
                ImgUpgradeIcon = icon,
                TxtUpgradeDescription = text,
            },
            card,
        };
    }

    [Template("UI/Parts/Base/WindowUpgrade")]
    static SceneObject Upgraded()
    {
        var card = Congratulation("fusemark_better", out var icon, out var text);
        return new()
        {
            new WindowUpgradeCongratulateFusemark
            {
                Pages = { Page.Upgrade }, SoundShow = SoundId.Reward, ImgUpgradeIcon = icon, TxtUpgradeDescription = text,
            },
            card,
        };
    }

    /// <summary>
    /// Received and Upgraded differ only in the title. The picture and the text go back to the
    /// caller, whose window fills them when it is shown.
    /// </summary>
    static SceneObject Congratulation(string title, out Image icon, out Label text) => Card(800, 0,
        Title(title),
        Pieces.Glory(out icon, 460),
        Caption("", 72).As(out text),
        MainButton("fusemark_great").Named("Close").With(new EnterKey()));
}
