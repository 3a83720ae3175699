/*
 * Builds the cards of the camp as templates, some for whole windows and some for single rows. A
 * method makes its labels, gauges and buttons first, because the window or item component that
 * fills them takes them as properties, and then puts that component together with the visible
 * parts. Most texts are therefore empty here. The pages given to a window say where it belongs:
 * account and menu to all of CampParts.Pages, rifles and card to Page.Base. Stands gives a part
 * one place for an upright window and another for a wide one.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// The player's own marksman stands in the middle of the camp. Around him: who he is, which rifle he takes, and the ways to
/// everything else. In an upright window he stands above all of that.
/// </summary>
static class MenuCards
{
    const string Folder = "UI/Parts/Base/";

    const float DoorHeight = 152, RifleWidth = 644, RifleHeight = 108;

    [Template(Folder + "Account")]
    static SceneObject Account()
    {
        var purse = Counter(Icons.Coin, 0).Size(330, 88).AtLeast(330, 88).As(out Label credits);
        SceneObject badge = Picture(Icons.Star, 112).As(out Image rank), bar = Bar(0).Size(474, 36).As(out Gauge way);
        badge.Add(CampParts.Say("", 44, 112, out var number, align: TextAlign.Center).At(Spot.Middle, 0, -2));
        // Name and level share one line of the plate, which is 644 wide. The name takes 146 to
        // 386, the level 396 to 622, so only 10 lie between them; who widens one must narrow the
        // other.
        var name = CampParts.Say("", 40, 240, out var login);
        var title = CampParts.Say("", 30, 226, out var level, Theme.Gold, TextAlign.Right);
        login.IsPlain = true;
        var window = new WindowAccountInfo
        {
            HideOnStart = false,
            EnableEsc = false,
            Login = login,
            Level = level,
            Expa = way,
            Rank = rank,
            Number = number,
            Credits = credits,
        };
        window.Pages.AddRange(CampParts.Pages);
        return new()
        {
            window,
            Hud(
                CampParts.Plate(644, 128,
                    badge.At(Spot.Left, 12),
                    name.At(Spot.TopLeft, 146, 12),
                    title.At(Spot.TopRight, 22, 20),
                    bar.At(Spot.BottomLeft, 146, 18)).At(Spot.TopLeft),
                Row(purse, Button(Icons.Settings, Message.ToSettings), Button(Icons.Close, Message.MainMenuToExit))
                    .Named("Purse").Stands(upright: (Spot.TopRight, 0, 150), wide: (Spot.TopRight, 0, 0))),
        };
    }

    static SceneObject Button(Picture icon, Message message) => IconButton(icon).Size(96, 96).AtLeast(96, 96).Tells(message);

    /// <summary>The same ways on all pages: where one is, is marked.</summary>
    [Template(Folder + "Menu")]
    static SceneObject Menu()
    {
        var window = new WindowMainMenu { HideOnStart = false, EnableEsc = false };
        window.Pages.AddRange(CampParts.Pages);
        var doors = Row(
            Door(Signs.Rifle, "camp_rifles", Page.Base), Door(Signs.Hat, "camp_outfit", Page.Equipment, Page.CloakRoom),
            Door(Icons.Cart, "camp_shop", Page.Shop), Door(Icons.Globe, "camp_maps", Page.GlobalMap)).Named("Doors");
        return new() { window, Hud(doors.Stands(upright: Spot.Bottom, wide: Spot.BottomLeft)) };
    }

    /// <summary>
    /// The first page is where the door leads, and there must be one. The others only keep the mark
    /// on: the outfit door opens Page.Equipment and stays marked in Page.CloakRoom too.
    /// </summary>
    static SceneObject Door(Picture icon, string key, params Page[] pages)
    {
        var frame = new BoxLook(Color.Clear) { Radius = 40, Border = 8, BorderColor = Theme.Olive };
        // Only the door to Page.Base has its mark from the start, since that is the page on which
        // the camp begins.
        var mark = new SceneObject("Here")
        {
            new Box { Look = frame, IsSolid = false },
            new PageEnabler { HideOnStart = pages[0] != Page.Base },
        }.Filling(-4);
        mark.Get<PageEnabler>()!.Pages.AddRange(pages);
        var door = IconButton(icon, key).Size(216, DoorHeight).LeadsTo(pages[0]);
        door.Add(mark);
        return door;
    }

    [Template(Folder + "Rifles")]
    static SceneObject Rifles()
    {
        // This column is both the window's root and the holder of the ToggleGroup, so the rows and
        // the group that lets one of them be chosen belong to the same object.
        var rows = Column().Named("Rows").With(new ToggleGroup()).Spaced(8);
        var panel = Panel(Title("camp_rifles"), rows).Named("Rifles").Padded(new(28, 20, 28, 40)).Spaced(12);
        return new()
        {
            new WindowWeaponsTarnvey
            {
                Pages = { Page.Base },
                EnableEsc = false,
                Root = rows.Transform,
                ToggleGroup = rows.Get<ToggleGroup>(),
            },
            Hud(
                panel.Stands(upright: (Spot.Bottom, 0, 350), wide: (Spot.Right, 0, 34)),
                ToBattle().Stands(upright: (Spot.Bottom, 0, DoorHeight + 30), wide: (Spot.BottomRight, 70, 0))),
        };
    }

    /// <summary>
    /// In an upright window three things are stacked from below: the doors, 152 high, this button
    /// from 182 to 318, and the panel of rifles from 350. A change to DoorHeight moves the button
    /// but not the panel.
    /// </summary>
    static SceneObject ToBattle()
    {
        var button = MainButton("camp_to_battle", Icons.Play).Named("To battle").With(new EnterKey()).Size(560, 136);
        button.Add(new ButtonToBattle { GameMode = GameMode.Squad, HideOnStart = false, Button = button.Get<Button>() });
        // The component is handed to the lambda, which holds nothing itself, so each button made
        // from the template starts its own ButtonToBattle.
        return button.Runs<ButtonToBattle>(static battle => battle.ToBattle());
    }

    [Template("UI/Items/ItemType/ItemWeaponShop")]
    static SceneObject Rifle()
    {
        // Across the row of 644 the picture takes 16 to 266 and the name 330 to 530. The check
        // that Choice puts on the right begins at 548, so a longer name has just 18 to spare.
        var icon = Picture(null, 250).As(out Image picture).Size(250, 96).At(Spot.Left, 16);
        var name = Caption("", 40).Left().Size(200, 60).As(out Label title).At(Spot.Left, 330);
        var row = CampParts.Choice(RifleWidth, RifleHeight, out var toggle, icon, name);
        return row.With(new ItemWeaponTarnvey { Title = title, Icon = picture, Toggle = toggle });
    }

    /// <summary>What the chosen rifle can do.</summary>
    [Template(Folder + "Card")]
    static SceneObject Card()
    {
        // Below the name 302 are left for the rows. At 50 each with gaps of 8, five need 282 and
        // fit; a sixth would need 340. Another setting shown here wants a higher plate, or one
        // more in SkipSettings.
        var rows = Column().Named("Rows").Spaced(8);
        var name = CampParts.Say("", 40, 282, out var title, Theme.Gold, TextAlign.Center);
        var card = CampParts.Plate(330, 374, name.At(Spot.Top, 0, 12), rows.At(Spot.Top, 0, 72)).AtLeast(330, 374);
        var byItself = CampParts.Say("camp_by_itself", 28, 300, out _, Theme.Gold, TextAlign.Center).At(Spot.Middle);
        // The warning has a plate of its own beneath the card, so ChosenRifle can switch it on and
        // off without touching the numbers.
        var warning = CampParts.Plate(330, 60, byItself).AtLeast(330, 60);
        // WindowUnitInfo and ChosenRifle must stay on the same object: ChosenRifle finds the
        // window by Get, and would refill nothing, without a word, if it were elsewhere.
        return new()
        {
            new WindowUnitInfo
            {
                Pages = { Page.Base },
                EnableEsc = false,
                Title = title,
                Root = rows,
                Key = SaveKey.PrimaryWeapon,
                SkipSettings = { SettingName.Ammunition },
            },
            new ChosenRifle { Warning = warning },
            Hud(Column(card, warning).Spaced(10).With(CampParts.BelowAccount)),
        };
    }

    [Template("UI/Items/ItemType/ItemSetting")]
    static SceneObject Number()
    {
        var name = CampParts.Say("", 26, 160, out var key);
        var number = CampParts.Say("", 26, 130, out var value, align: TextAlign.Right);
        var bar = new SceneObject("Bar") { new BarGauge { Track = new(Color.Hex(0x2B1C14)) { Radius = 7 }, Fill = UiLook.Current.Fill } }
            .Size(282, 16).As(out Gauge part);
        // The text line is 26 times 1.3, or 33.8 high, and the bar 16: together 49.8 of the 50
        // given here. Larger letters would run into the bar.
        return new SceneObject
        {
            new ItemSettingTarnvey { Key = key, Value = value, Part = part },
            name.At(Spot.TopLeft),
            number.At(Spot.TopRight),
            bar.At(Spot.Bottom),
        }.Size(282, 50).AtLeast(282, 50);
    }

    [Template("UI/Parts/Common/Settings")]
    static SceneObject Settings() =>
        OptionsCards.Of(OptionsGroupType.Sound, OptionsGroupType.Video, OptionsGroupType.Controls, OptionsGroupType.About);

    /// <summary>
    /// Its group, Controls, is one of those Settings asks for; a group not listed there has no
    /// place on that card.
    /// </summary>
    [Resource("Entities/Options/9 Mouse")]
    static OptionEntity Mouse() => new()
    {
        ID = 9,
        Type = OptionType.MouseSensitivity,
        GroupType = OptionsGroupType.Controls,
        Title = "option_mouse",
        DefaultValue = new(20, 100, 250),
    };
}
