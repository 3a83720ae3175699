/*
 * Builds the objects for three templates: the window that sells the speed boost, the icon of a
 * running boost, and the news of a gain. Each method lays out its parts, catches those that change
 * later through out variables, and hands them to the component that fills them. Texts and pictures
 * left empty here get their content from that component.
 */
using System.Numerics;

namespace Fairground.Fusemark;

static class BoostCards
{
    [Template("UI/Parts/Base/WindowSpeedBoost")]
    static SceneObject SpeedBoost()
    {
        // The card is made before the window component, because its out variables are what the
        // component is given below.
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

    [Template("UI/Items/ItemType/ItemBoostIcon")]
    static SceneObject Running()
    {
        // The button exists before the layout, since it goes on the wider touch area and not on
        // the row itself.
        var item = new ItemBoostIconFusemark { Button = new() };
        var icon = Picture(null, 40).As(out Image picture);
        // There is only a narrow strip for it, and fingers need more.
        var touched = new SceneObject("Touched") { item.Button, new Box { Look = new(Color.Clear) } }.Filling();
        // The area fills the row, and the negative offset carries it 36 units past the edge, so
        // touches just outside the strip still count.
        touched.Rect!.OffsetMin = new Vector2(0, -36);
        var row = Row(icon, Caption("", 30).As(out Label info), Caption("", 30).As(out Label left), touched)
            .Spaced(6).Padded(new(14, 2));
        // One timer object serves twice: the item sets its BonusId in Initialize, and the row
        // carries it as a component.
        item.Timer = new() { TextTimer = left };
        (item.Icon, item.BoostInfoText) = (picture, info);
        return row.With(new Box { Look = UiLook.Current.Sunken.Box! }).With(item.Timer).With(item);
    }

    [Template("UI/Parts/Base/WindowBonusInfo")]
    static SceneObject BonusInfo()
    {
        // Kept in variables because the window hides both the dimming and the header for gains
        // that begin at once.
        var dim = Dim();
        var header = Title("fusemark_you_have");
        var parts = Column(
            header,
            Caption("", 60).As(out Label mark),
            Pieces.Glory(out var icon, 420),
            Caption("", 72).As(out Label name)).At(Spot.Middle);
        return new()
        {
            new WindowBonusInfoFusemark
            {
                Pages = { Page.BonusInfo },
                TxtBonusName = name,
                BonusMark = mark,
                ImgBonusIcon = icon,
                Header = header,
                Back = dim,
            },
            dim,
            Hud(parts),
        };
    }
}
