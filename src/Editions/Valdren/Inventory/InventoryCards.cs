/*
 * Builds the inventory window and the cell of a single hero as templates. Inventory makes two
 * complete layouts, upright and wide, and gives both to WindowInventoryValdren. Layout puts each
 * together from Hero, the large view, and List, the grid with its buttons. These build their
 * controls first and pass them by out variables to the behaviour that runs them, so a new control
 * has to be both placed and handed over. Cell is a template of its own, for the heroes in the
 * grid.
 */
using System.Numerics;

namespace Fairground.Valdren;

static class InventoryCards
{
    const string Folder = "UI/Parts/Base/", Items = "UI/Items/ItemType/";

    /// <summary>
    /// Shared by the grid in List and by Cell, so that a cell fills its place exactly.
    /// </summary>
    const float CellSize = 184;

    [Template(Folder + "Inventory")]
    static SceneObject Inventory()
    {
        var upright = Layout(new LayoutPortraitInventory(), isWide: false);
        var wide = Layout(new LayoutLandscapeInventory(), isWide: true);
        // Both layouts exist from the start, each with its own controls; only the upright one
        // begins switched on.
        wide.Active = false;
        return new()
        {
            new WindowInventoryValdren { Pages = { Page.Inventory }, VElements = upright, HElements = wide },
            Card(-1, 0, upright, wide, CloseButton()),
        };
    }

    static SceneObject Layout(LayoutInventory layout, bool isWide)
    {
        var hero = Hero(out var info);
        var list = List(out var heroes);
        (layout.UnitInfo, layout.UnitListInfo) = (info, heroes);
        // The same two parts in both cases, side by side or one below the other.
        return (isWide ? Row(hero, list) : Column(hero, list)).Named(isWide ? "Wide" : "Upright").With(layout);
    }

    /// <summary>Large, with his three weapons beside him.</summary>
    static SceneObject Hero(out ItemUnitInfo info)
    {
        // ItemUnitInfo puts the first weapon into the first place and so on, and takes no more
        // weapons than there are places. The number in the loop is therefore the most that can be
        // seen.
        var places = new List<RectTransform>();
        var weapons = Column();
        for (var i = 0; i < 3; i++)
        {
            var place = new SceneObject("Place").At(Spot.Middle).Rect!;
            // Shrinks the weapon that is put in here: at 0.62, an item of about 174 fits the box
            // of 108.
            place.LocalScale = new(0.62f);
            weapons.Add(new SceneObject("Weapon") { place.Object }.Size(108, 108));
            places.Add(place);
        }
        var figure = new SceneObject("Hero")
        {
            Picture(null, 330).As(out Image icon).At(Spot.Middle),
            Picture(Icons.Lock, 84).At(Spot.BottomRight).As(out RectTransform padlock),
        }.Size(340, 350);
        info = new()
        {
            SkinIcon = icon,
            LockImage = padlock.Object,
            WeaponsPlacers = places,
        };
        // Name and price start empty; ItemUnitInfo writes them when it gets a hero.
        var words = Column(
            Title("").As(out Label name).Size(420, 80),
            Button("").Named("Buy").As(out Label cost).As(out Button buy).Size(300, 112));
        (info.UnitName, info.BuyButton, info.BuyCostText) = (name, buy, cost);
        return Column(Row(figure, weapons), words).Named("Info").With(info);
    }

    static SceneObject List(out ItemUnitListInfo list)
    {
        // Left empty here: the grid itself is handed over as SkinsPlacer, to be filled in play.
        var grid = Grid(4, CellSize, CellSize).As(out RectTransform cells);
        var groups = Row(
            Backwards(IconButton(Icons.Arrow)).Named("Previous").As(out Button previous),
            Caption("", 48).As(out Label group).Size(420, 80),
            IconButton(Icons.Arrow).Named("Next").As(out Button next));
        var random = MainButton("").Named("Random").Size(360, 128).As(out Button draw).As(out Label cost);
        // The sign goes onto the button's child named "Face". The button has to have one, or
        // building the card fails here.
        random.Child("Face")!.Add(Picture(Icons.Coin, 72));
        var free = Button("").Named("Free").Size(260, 128).As(out Label gold).As(out Button film)
            .With(new UIButtonADS { ActionId = Records.FreeGold, ShowWindow = false });
        free.Child("Face")!.Add(Picture(Icons.Film, 64));
        var wheel = IconButton(wheelSign).Named("Wheel").Opens(Page.Roulette).As(out Button lucky);
        list = new()
        {
            AvailableGroups = [new(SkinGroupValdren.Simple, "heroes_simple"), new(SkinGroupValdren.Additional, "heroes_additional")],
            SkinGroupName = group,
            PreGroupButton = previous,
            NextGroupButton = next,
            SkinsPlacer = cells,
            GetRandomSkinButton = draw,
            RandomSkinCostAmount = cost,
            FreeGoldAmountText = gold,
            ForWhoeverIsLeft = [lucky, film],
            LockButtons = [previous, next, lucky],
        };
        return Column(groups, grid, Row(random, free, wheel), Purse.Of(CommonRecords.Gold)).Named("List").With(list);
    }

    internal static SceneObject Backwards(SceneObject button)
    {
        // Turns only the first picture found below the button, not the button itself. An arrow
        // then points the other way. A button without a picture fails here.
        button.GetBelow<Image>()!.Transform.LocalEulerAngles = new(0, 0, 180);
        return button;
    }

    /// <summary>
    /// Drawn around the middle at 50, 50. Each of the four red wedges covers an eighth of the
    /// circle: from 50, 12 straight above, 38 away, to 77, 23, since 38 times the cosine of 45
    /// degrees is about 27. The yellow disc shows between them. Both layouts share this one
    /// picture.
    /// </summary>
    static readonly Picture wheelSign = new Sketch()
        .Solid(Sketch.Circle(50, 50, 42), 0xFFC531)
        .Flat(
            "M50 50L50 12A38 38 0 0 1 77 23ZM50 50L88 50A38 38 0 0 1 77 77ZM50 50L50 88A38 38 0 0 1 23 77ZM50 50L12 50A38 38 0 0 1 23 23Z",
            0xF0384A)
        .Solid(Sketch.Circle(50, 50, 10), 0xFFFFFF, 2)
        .ToPicture("wheel");

    [Template(Items + nameof(UIItemType.ItemLevelSkin))]
    static SceneObject Cell()
    {
        // A copy with rounder corners; the look of the other slots stays as it is. Frame uses the
        // same radius, so its border follows the cell's edge.
        var look = UiLook.Current.Slot.Box! with { Radius = 40 };
        var selection = Frame(Theme.Roof);
        var light = Frame(Theme.Gold);
        var used = Picture(Icons.Check, 56).At(Spot.BottomRight, 6, 6);
        used.Get<Image>()!.Tint = Color.Hex(0x3DBB5C);
        var padlock = Picture(Icons.Lock, 52).At(Spot.TopRight, 6, 6);
        // The order counts: the dark picture has to lie over the icon, the signs over both, and
        // the frames over everything.
        var cell = new SceneObject
        {
            new Button(), new Box { Look = look }, new ClickSound { Sound = UiLook.Current.Press },
            Picture(null, 140).As(out Image icon).At(Spot.Middle),
            Picture(null, 140).As(out Image dark).At(Spot.Middle),
            padlock, used, selection, light,
        }.Size(CellSize, CellSize);
        // An alpha of 0.55 lets a little less than half of the icon shine through.
        dark.Tint = new(0.2f, 0.15f, 0.35f, 0.55f);
        return cell.With(new ItemLevelSkin
        {
            SkinIcon = icon,
            DarkIcon = dark,
            Selection = selection,
            LockedBG = padlock,
            UsedSkinCheckIcon = used,
            SpinSwitchImage = light,
            SkinButton = cell.Get<Button>(),
        });
    }

    static SceneObject Frame(Color color)
    {
        var frame = new SceneObject("Frame")
        {
            new Box { Look = new(Color.Clear) { Radius = 40, Border = 10, BorderColor = color }, IsSolid = false },
        }.Filling();
        // Hidden until ItemLevelSkin switches it on, as selection or as light.
        frame.Active = false;
        return frame;
    }
}
