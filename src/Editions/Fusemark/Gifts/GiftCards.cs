/*
 * Builds the gift helicopter's visitor for a slot, its waiting place in the sky and the window
 * with the offer. Only the visitor creates a helicopter. When it leaves the slot, ItemRandomBonus
 * sends that object in a message, and PanelRandomBonus moves it under its own root to wait or fly
 * off.
 */
using System.Numerics;

namespace Fairground.Fusemark;

static class GiftCards
{
    [Template("UI/Items/ItemType/ItemRandomBonus")]
    static SceneObject Visitor()
    {
        var helicopter = Helicopter();
        // Only Helic is filled here, not the icons, canvas or level that SlotCards.Ship gives to
        // other items.
        return new SceneObject { new ItemRandomBonus { Helic = helicopter.Get<ItemUnitHelicopter>() }, helicopter }.Filling();
    }

    [Template("UI/Parts/Base/RandomBonus")]
    static SceneObject Air()
    {
        var time = Bar(1).As(out BarGauge left).At(Spot.Bottom, 0, -36);
        time.Rect!.SizeDelta = new Vector2(180, 36);
        var button = new Button();
        // PanelRandomBonus switches this object on and off as its Root, so the panel itself sits
        // on the outer object.
        var place = new SceneObject("Air") { button, time }.At(Spot.Middle);
        place.Runs<PanelRandomBonus>(static panel => panel.OnHeliClick());
        // Over the track in every window: over the slots it would keep the player from his ships.
        var sky = new SceneObject("Sky") { place }.Stands(upright: (Spot.Top, 0, 280), wide: (Spot.TopLeft, 280, 310));
        sky.Rect!.SizeDelta = place.Rect!.SizeDelta = new Vector2(220, 220);
        return new SceneObject
        {
            new Canvas { Order = FieldOrder.Visitor },
            new PanelRandomBonus { Root = place, Slider = left, HeliButton = button },
            new SceneObject("Safe") { new SafeArea(), sky },
        }.Filling();
    }

    [Template("UI/Parts/Base/WindowRandomBonus")]
    static SceneObject Offer()
    {
        var card = Card(860, 0,
            Title("").Named("Title").As(out Label title),
            Pieces.Glory(out var icon, 380),
            Text("").Named("Text").As(out Label text),
            Caption("", 56).Named("Info").As(out Label info),
            Row(
                Pieces.PayButton("ads", Pieces.Orange, out var ads).Runs<WindowRandomBonusFusemark>(window => window.OnAdsButtonClick()),
                Pieces.PayButton("gems", Pieces.Teal, out var gems).Runs<WindowRandomBonusFusemark>(window => window.OnPriceButtonClick())),
            CloseButton());
        return new()
        {
            new WindowRandomBonusFusemark
            {
                // A click on the helicopter, in its slot or in the air, requests this page and
                // passes the gift along.
                Pages = { Page.RandomBonus }, Type = WindowType.Menu, Icon = icon, TextTitle = title, TextText = text, TextInfo = info,
                PriceAdsPlacement = ads, PricePlacement = gems,
            },
            card,
        };
    }

    static SceneObject Helicopter()
    {
        var rotor = new SceneObject("Rotor") { new Image { Picture = Things.Rotor }, new Animator { States = Turning } }
            .At(Spot.Top, 0, -4);
        rotor.Rect!.SizeDelta = new Vector2(170, 34);
        // The motions move only the child Body, which leaves the position of this object to the
        // flight tweens.
        var body = new SceneObject("Helicopter")
        {
            new ItemUnitHelicopter { HelicopterProp = rotor },
            new Animator { States = Hovering },
            Picture(Resources.Load<Picture>("UI/Icons/Units/unit_-1"), 170).Named("Body").At(Spot.Middle),
            rotor,
        };
        body.Rect!.SizeDelta = new Vector2(170, 170);
        return body;
    }

    /// <summary>
    /// Narrowing to a fifth and back takes 0.12 seconds, about eight times a second.
    /// </summary>
    static AnimatorStates Turning => new()
    {
        new AnimatorState("Turn").AtStart().Scale(new Vector3(0.2f, 1, 1), 0.06f).Scale(Vector3.One, 0.06f, delay: 0.06f).Repeats(),
    };

    /// <summary>
    /// ItemUnitHelicopter.SetState fires these states by name: Stand on landing, which brings the
    /// body back to 0, and Hover otherwise.
    /// </summary>
    static AnimatorStates Hovering => new()
    {
        new AnimatorState("Hover").AtStart()
            .Move(new(0, 12, 0), 0.7f, ease: Ease.InOutSine, part: "Body")
            .Move(new(0, -12, 0), 0.7f, ease: Ease.InOutSine, delay: 0.7f, part: "Body")
            .Repeats(),
        new AnimatorState("Stand").Move(new(0, 0, 0), 0.2f, part: "Body"),
    };
}
