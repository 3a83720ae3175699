/*
 * Puts the main menu together. Menu builds the doors, the offers, the side column and the
 * carousel, then gives WindowMainMenu the buttons, labels and markers that it works with. Parts
 * that open after some matches get a MenuDoor from OpensAfter, and this has to happen before Menu
 * collects the doors into window.Doors. The small builders hand their inner parts back through out
 * parameters, so that nobody has to search for them later.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The square fills the menu: everything else keeps to the edges.</summary>
static class MenuCards
{
    const string Folder = "UI/Parts/Base/";

    /// <summary>
    /// Has to cover the grid of doors, whose two rows of 146 make 292; the carousel stands above it
    /// on an upright screen. Change it together with the grid.
    /// </summary>
    const float DoorsHeight = 316;

    [Template(Folder + "Main")]
    static SceneObject Menu()
    {
        var skins = Door(Signs.Shirt, "skin", Page.CloakRoom, out var canBuySkin, out var newSkin);
        var effects = Door(Signs.Spark, "effect", Page.Equipment, out var canBuyEffect, out var newEffect);
        // Together with the side column the numbers run from 1 to 8, so that each match opens one
        // button: skins 1, garage 2, quests 3, towns 4, effects 5, tournament 6, nickname 7,
        // seasons 8. A number used twice would open two at once.
        skins.OpensAfter(1);
        effects.OpensAfter(5);
        var garage = IconButton(Signs.Car, "menu_garage").Tells(Message.ToGarage).OpensAfter(2);
        var towns = IconButton(Signs.Map, "menu_towns").Tells(Message.ToGlobalMap).OpensAfter(4);
        var doors = Grid(2, 206, 146, skins, effects, garage, towns).Named("Doors").At(Spot.BottomLeft);
        // They open one by one, from the corner on.
        doors.Get<GridLayout>()!.Align = Vector2.Zero;
        var events = new SceneObject("Event")
            .With(new VerticalLayout { SizesWidth = true, SizesHeight = true })
            .With(new ContentFitter { FitsWidth = true, FitsHeight = true });
        var vip = Timed(Icons.Gem, "menu_vip", out _, out var vipLeft).Named("VIP").Opens(Page.VIP);
        // The upper label is for the amount of money, which the window gets as FreeMoneyText, so
        // it has no key; the lower one gets its fixed word in the next line.
        var film = Timed(Icons.Film, "", out var money, out var free).Named("Film").As(out Button freeMoney);
        free.Key = "label_free";
        var offers = Column(events, vip, film).Named("Offers")
            .Stands(upright: (Spot.Left, 0, 230), wide: (Spot.Left, 0, 62));
        // Made apart from its mark, because the window needs the same marker as QuestDone.
        var questDone = new MenuMarker { Icon = $"UI/Icons/City/{Signs.Quests}", Message = "menu_quest_done" };
        var quests = IconButton(Signs.Quests).Opens(Page.Quests).OpensAfter(3);
        quests.Add(Mark(Icons.Coin, questDone).Named("Done"));
        var social = IconButton(Icons.Heart).Opens(SpecialOfferCards.Social);
        var more = Column(
            quests,
            IconButton(Icons.Trophy).Opens(Page.Tournament).OpensAfter(6),
            IconButton(Signs.Calendar).Opens(Page.Seasons).OpensAfter(8),
            IconButton(Signs.Person).Named("Nickname").As(out Button nickname).OpensAfter(7),
            social).Named("More").Stands(upright: (Spot.Right, 0, 230), wide: (Spot.TopRight, 0, 136), wideSize: 0.86f);
        var carousel = Carousel();
        var window = new WindowMainMenu
        {
            EnableEsc = false,
            SkinsButtonPlace = skins,
            EffectsButtonPlace = effects,
            FreeMoneyButton = freeMoney,
            FreeMoneyText = money,
            OfferButtonPlacer = vip,
            OfferTimeLeft = vipLeft,
            EventButtonPlacer = events,
            EditUserNicknameButton = nickname,
            SocialButton = social,
            QuestDone = questDone,
            AvailableSkins = canBuySkin,
            NewSkins = newSkin,
            AvailableEffects = canBuyEffect,
            NewEffects = newEffect,
        };
        // The array is built first, so offers and carousel have their own doors before the search
        // begins. Parts that are switched off count too: a door left out of the list would not be
        // looked at and could not open.
        foreach (var part in new[] { doors, offers.OpensAfter(1), more, carousel.OpensAfter(1) })
            window.Doors.AddRange(part.GetAllBelow<MenuDoor>(alsoInactive: true));
        var hud = Hud(
            Logo(88).Stands(upright: Spot.TopLeft, wide: Spot.TopLeft, wideSize: 1.25f),
            Row(Purse.Of(CommonRecords.Money, digits: 8), IconButton(Icons.Settings).Opens(Page.Settings)).At(Spot.TopRight),
            offers,
            more,
            doors,
            carousel,
            MainButton("menu_play").Named("Play").With(new EnterKey()).Size(464, 168).At(Spot.BottomRight)
                .As(out Button play).As(out Label word));
        // Only now, as the button comes into being together with the hud, after the window.
        window.PlayButton = play;
        word.FontSize = 76;
        return new() { window, hud, ExpCards.Of() };
    }

    /// <summary>Until then nothing of it is there.</summary>
    static SceneObject OpensAfter(this SceneObject part, int matches)
    {
        // MenuDoor.Look shows the part from this number on, and the star only while the count is
        // exactly the same. With 5 the star is there after the fifth match and gone after the
        // sixth; with 1 it never shows.
        var door = new MenuDoor { Matches = matches };
        // Columns such as the offers aren't buttons and get no star; Look accepts a door without
        // one.
        if (part.Get<Button>() is not null)
            part.Add(door.Star = Picture(Icons.Star, 48).Named("Fresh").At(Spot.TopLeft, -10, -10));
        return part.With(door);
    }

    public static SceneObject Logo(float size)
    {
        var label = new Label
        {
            Text = Theme.Title,
            FontSize = size,
            Weight = FontWeight.Bold,
            Align = TextAlign.Left,
            Tint = Color.White,
        };
        // The box grows with the letters: size 88 gives about 510 by 114. The factors suit this
        // title, so a longer one needs a wider box.
        return new SceneObject("Logo") { Theme.AsLogo(label) }.Size(size * 5.8f, size * 1.3f);
    }

    /// <summary>A dark ground for words that stand right over the city.</summary>
    public static SceneObject Plate(string key, out Label label)
    {
        // The least size equals the size, so that a short word doesn't let the plate shrink
        // between the arrows.
        return Row(Caption(key, 52).As(out label)).With(new Box { Look = Theme.Plate, IsSolid = false }).Padded(new(40, 8))
            .Size(330, 96).AtLeast(330, 96);
    }

    /// <summary>Points to the left.</summary>
    public static SceneObject LeftArrow()
    {
        var button = IconButton(Icons.Arrow).Named("Left");
        // Only the picture turns, by half a circle, and whatever else hangs on the button stays
        // upright.
        button.Descendant("Picture")!.Transform.LocalEulerAngles = new(0, 0, 180);
        return button;
    }

    /// <summary>A thing to press with a clock on it.</summary>
    public static SceneObject Timed(Picture? icon, string key, out Label name, out Label left)
    {
        // The coin is there only so that the button gets a picture to work on; the real icon
        // replaces it below.
        var button = Button("", Icons.Coin).Size(350, 124).AtMost(350, -1);
        var face = button.Child("Face")!.Spaced(14);
        face.Child("Picture")!.Size(56, 56).AtLeast(56, 56);
        // Takes out the button's own word, as the column of two labels fills its place. It goes by
        // position, so it relies on the word being the second child of the face.
        face.ChildAt(1).SetParent(null);
        face.Child("Picture")!.Get<Image>()!.Picture = icon;
        var words = Column(Caption(key, 34).Left().As(out name), Caption("", 30).Left().As(out left)).OnPanel().Spaced(0);
        face.Add(words.Grows(1, 0));
        return button;
    }

    static SceneObject Door(Picture icon, string thing, Page page, out MenuMarker canBuy, out MenuMarker isNew)
    {
        // Every key comes from the one word: "skin" gives menu_skins, menu_can_buy_skin and
        // menu_new_skin. A new kind of door needs all three texts.
        canBuy = new() { Icon = $"UI/Icons/City/{icon}", Message = $"menu_can_buy_{thing}" };
        isNew = new() { Icon = canBuy.Icon, Message = $"menu_new_{thing}" };
        var door = IconButton(icon, $"menu_{thing}s").Opens(page);
        door.Add(Mark(Icons.Coin, canBuy).Named("Can buy"));
        door.Add(Mark(Icons.Star, isNew).Named("New"));
        return door;
    }

    static SceneObject Mark(Picture sign, MenuMarker marker)
    {
        var mark = Picture(sign, 60).At(Spot.TopRight, -12, -12).With(marker);
        // Starts hidden, so that no coin or star shows before there is a reason for it.
        mark.Active = false;
        return mark;
    }

    static SceneObject Carousel()
    {
        // Both buttons have empty texts here, and SkinSystem gets them with their price places:
        // one for money, one for the store.
        var buy = Button("").Named("Buy").Size(300, 112).As(out Button money);
        var store = Button("").Named("Store").Size(300, 112).As(out Button product).As(out Label cost);
        var locked = Row(Picture(Icons.Lock, 64), Caption("", 44).As(out Label level)).Named("Locked");
        var system = new SkinSystem { PurchaseButtonMoney = money, PriceParent = buy.Child("Face")!, LockImage = locked, LockText = level };
        // The arrows and the name are made after the system, so they are handed to it afterwards.
        var row = Row(
            LeftArrow().As(out Button left),
            Plate("", out var name),
            IconButton(Icons.Arrow).Named("Right").As(out Button right));
        (system.LeftSkinBtn, system.RightSkinBtn, system.SkinNameText) = (left, right, name);
        (system.PurchaseButton, system.PurchaseCost) = (product, cost);
        // Upright it stands 316 + 40 = 356 above the lower edge, clear of the doors; on a wide
        // screen there is room beside them, so it goes down to the edge.
        return Column(buy, store, locked, row).Named("Carousel").With(system)
            .Stands(upright: (Spot.Bottom, 0, DoorsHeight + 40), wide: (Spot.Bottom, -28, 0));
    }
}
