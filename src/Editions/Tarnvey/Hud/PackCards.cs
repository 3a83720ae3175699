using System.Numerics;
using static Fairground.Tarnvey.HudParts;

namespace Fairground.Tarnvey;

/// <summary>What the player has with him in a match.</summary>
static class PackCards
{
    const string Folder = "UI/Parts/Battle/", Items = "UI/Items/ItemType/";

    /// <summary>What waits on his back, above the weapon in his hands.</summary>
    [Template(Folder + "Stack")]
    static SceneObject Stack()
    {
        var row = Row().Named("Stack");
        return new()
        {
            new WindowBattleStack { Pages = { Page.Battle }, EnableEsc = false, Parent = row },
            new ShownCarried { Row = row },
            Hud(row.At(Spot.BottomRight, 0, 330)),
        };
    }

    [Template(Items + "ItemStackElement")]
    static SceneObject Waiting()
    {
        var icon = Picture(null, 80).As(out Image picture).Size(120, 76).At(Spot.Top, 0, 4);
        var charge = Bar(1).Size(116, 20).As(out Gauge left).At(Spot.Bottom, 0, 8);
        return new SceneObject
        {
            new ItemStackElement { Icon = picture, ItemCharge = left },
            new ChargeCarried { Gauge = left },
            new Box { Look = Theme.Plate, IsSolid = false },
            icon, charge,
            // The rifle's key takes it too, once the rifle is in his hand.
            KeyCap(Key.Digit1).At(Spot.TopLeft, -27, -27),
        }.Size(140, 108).AtLeast(140, 108);
    }

    /// <summary>Beside the table of the match, for as long as he looks at it.</summary>
    [Template(Folder + "Slots")]
    static SceneObject Slots()
    {
        var row = Row().Named("Slots");
        return new()
        {
            new WindowSlots { EnableEsc = false, ContentConteiner = row },
            Hud(row.Stands(upright: (Spot.Bottom, 0, 240), wide: (Spot.Bottom, 0, 0))),
        };
    }

    [Template(Items + "ItemShopBattle")]
    static SceneObject Slot()
    {
        var row = Strip(Picture(null, 80).As(out Image picture).Size(120, 80), Say("", 34, out var title));
        return row.With(new ItemShopBattle { Icon = picture, Title = title });
    }

    /// <summary>All weapons that he has had in his hands. Somebody has to count them while the window is closed.</summary>
    [Template(Folder + "Weapons")]
    static SceneObject Weapons()
    {
        var rows = Column().Named("Rows").Spaced(8);
        var back = MainButton("pause_return", Icons.Play).With(new EnterKey { Keys = { Key.I } }).LeadsTo(Page.Battle);
        var panel = Panel(Title("shop_with_you_now"), rows, back);
        return new SceneObject
        {
            new PanelWeapons { Root = rows.Rect },
            new SceneObject("Window")
            {
                new WindowWeapon { Pages = { Page.Inventory }, PageOnClose = Page.Battle },
                Hud(panel.At(Spot.Middle)),
            },
        }.Filling();
    }

    [Template(Items + "ItemWeaponBattle")]
    static SceneObject Weapon()
    {
        // On the range one has seven of them.
        const float height = 84;
        var icon = Picture(null, 100).As(out Image picture).Size(220, height - 10).At(Spot.Left, 16);
        var name = Caption("", 40).Left().Size(230, 60).As(out Label title).At(Spot.Left, 256);
        var rounds = Row(
            Picture(HudSigns.Bullet, 48).Size(34, 52),
            Caption("", 40).As(out Label cage),
            Caption("", 40).As(out Label bar),
            Caption("", 40).As(out Label reserve)).At(Spot.Right, 20);
        bar.Text = "/";
        return new SceneObject
        {
            new ItemWeaponBattle { Icon = picture, Title = title, Cage = cage, Ammunition = reserve },
            new Box { Look = UiLook.Current.Slot.Box!, IsSolid = false },
            icon, name, rounds,
        }.OnPanel().Size(720, height).AtLeast(720, height);
    }
}
