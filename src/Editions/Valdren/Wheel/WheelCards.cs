/*
 * Builds the object tree of the fortune wheel and hands its parts to the WindowFortuneValdren that
 * runs them. Wheel sets the cells in a ring around a middle that price and newcomer share, and the
 * window shows one of these two at a time. Cell makes one sector, where a Lamp turns the toggle's
 * state into a look, so the window only has to switch toggles.
 */
using System.Numerics;

namespace Fairground.Valdren;

static class WheelCards
{
    /// <summary>
    /// At 8 sectors neighbours' centres lie 226 apart along one axis, more than a cell's 190, so
    /// cells don't overlap.
    /// </summary>
    const float Radius = 320, CellSize = 190;

    [Template("UI/Parts/Base/Wheel")]
    static SceneObject Wheel()
    {
        var (toggles, icons) = (new List<Toggle>(), new List<Image>());
        var ring = new SceneObject("Ring");
        for (var sector = 0; sector < WheelTable.Sectors; sector++)
        {
            // Steps of 45 degrees at 8 sectors: sector 0 is at (0, 320), sector 2 at (320, 0).
            var (sin, cos) = MathF.SinCos(sector * MathF.Tau / WheelTable.Sectors);
            ring.Add(Cell(out var toggle, out var icon).At(Spot.Middle, Radius * sin, Radius * cos));
            // Both lists keep sector order, because the window finds a reward's toggle and icon by
            // the reward's index.
            toggles.Add(toggle);
            icons.Add(icon);
        }
        var price = Row(Picture(Icons.Coin, 84), Caption("").As(out Label cost));
        var missing = Column(Text("wheel_missing", 34), Row(Picture(Icons.Coin, 60), Caption("").As(out Label amount)));
        ring.Add(price.At(Spot.Middle));
        var welcome = new QeltView
        {
            Sets = { new QeltAnimation(UIAnimationEvent.Open).Scale(1, 0.5f, from: 0.3f, ease: Ease.OutBack) },
        };
        ring.Add(Picture(null, 350).As(out Image newcomer).With(welcome).At(Spot.Middle));
        var card = Card(960, 0,
            Title("wheel_title").As(out Label title),
            ring.Size(2 * Radius + CellSize, 2 * Radius + CellSize),
            new SceneObject("Below") { MainButton("wheel_roll").As(out Button roll).At(Spot.Middle), missing.At(Spot.Middle) }
                .Size(600, 140),
            CloseButton().As(out Button close));
        // Throws if the card has no descendant called Close.
        card.Descendant("Close")!.Name = "Leave";
        return new()
        {
            new WindowFortuneValdren
            {
                Pages = { Page.Roulette },
                StartFortune = roll,
                CloseButton = close,
                SectorToggles = toggles,
                SectorIcons = icons,
                Title = title,
                PricePlace = price,
                Welcome = welcome,
                Newcomer = newcomer,
                RollCostText = cost,
                RollInInfoPlace = missing,
                RollInAmountText = amount,
            },
            card,
        };
    }

    static SceneObject Cell(out Toggle toggle, out Image icon)
    {
        var off = UiLook.Current.Slot.Box! with { Radius = 44 };
        var lit = new BoxLook(Color.Hex(0xFFE9A0), Color.Hex(0xFFC531)) { Radius = 44, Border = 8, BorderColor = Color.White };
        toggle = new() { Interactable = false };
        // Toggle, lamp and box share one object, since Lamp looks for the other two beside itself.
        return new SceneObject("Sector")
        {
            toggle, new Lamp { Off = off, Lit = lit }, new Box { Look = off },
            Picture(null, 140).As(out icon).At(Spot.Middle),
        }.Size(CellSize, CellSize);
    }
}

/// <summary>Shows whether the toggle beside it is on.</summary>
public sealed class Lamp : Component
{
    public BoxLook? Off { get; set; }

    public BoxLook? Lit { get; set; }

    protected override bool NeedsRect => true;

    /// <summary>
    /// A missing toggle counts as off; without a box nothing is set.
    /// </summary>
    protected override void OnUpdate() => Get<Box>()?.Look = (Get<Toggle>() is { IsOn: true } ? Lit : Off)!;
}
