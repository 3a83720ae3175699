namespace Fairground.Fusemark;

static class BoostCards
{
    [Template("UI/Parts/Base/WindowSpeedBoost")]
    static SceneObject SpeedBoost()
    {
        var card = Card(860, 0,
            Title("fusemark_speed_boost"),
            Pieces.Glory(out var picture, 320),
            Text("fusemark_speed_boost_text"),
            Row(Bar(0).As(out BarGauge progress).Size(420, 56), Caption("", 52).As(out Label left).Size(220, 60)),
            Row(
                Pieces.PayButton("ads", Pieces.Orange, out var ads).Runs<WindowSpeedBoostFusemark>(window => window.OnAdsButtonClick()),
                Pieces.PayButton("gems", Pieces.Teal, out var gems).Runs<WindowSpeedBoostFusemark>(window => window.OnPriceButtonClick())),
            CloseButton());
        picture.Picture = Things.Bolt;
        return new()
        {
            new WindowSpeedBoostFusemark
            {
                Pages = { Page.SpeedBoost }, Type = WindowType.Menu, TimeProgress = progress, TextTimer = left, PriceAdsPlacement = ads,
                PricePlacement = gems,
            },
            card,
        };
    }

    [Template("UI/Parts/Base/WindowBonusInfo")]
    static SceneObject BonusInfo()
    {
        var dim = Dim();
        var header = Title("fusemark_you_have");
        var parts = Column(header, Pieces.Glory(out var icon, 420), Caption("", 72).As(out Label name)).At(Spot.Middle);
        return new()
        {
            new WindowBonusInfoFusemark
            {
                Pages = { Page.BonusInfo },
                TxtBonusName = name,
                ImgBonusIcon = icon,
                Header = header,
                Back = dim,
            },
            dim,
            Hud(parts),
        };
    }
}
