/*
 * Builds the cards of the outfit page and the cloakroom in code. Each template method lays out
 * buttons and labels, and hands the same ones to a window or item component, which works them.
 * Equipment holds the looks and leads to the cloakroom, Fighter the choice of person, and
 * Cloakroom what is worn. Part and Somebody are single entries, for one body part and one fighter.
 */
namespace Fairground.Tarnvey;

/// <summary>The player's marksman, large, and beside him all that can be different about him.</summary>
static class OutfitCards
{
    const string Folder = "UI/Parts/Base/";

    /// <summary>
    /// Shared by the rows and the wide buttons, so that their edges line up.
    /// </summary>
    const float Width = 560;

    [Template(Folder + "Equipment")]
    static SceneObject Equipment()
    {
        // Stays empty here and goes to WindowEquipment as its Content.
        var parts = Column().Named("Parts").Spaced(12);
        SceneObject previous = Arrow(true), next = Arrow(false), name = Caption("", 36).As(out Label skin);
        // The selector gets the very buttons and label that are laid out in the row; with others
        // in their place the visible arrows would do nothing for it.
        var selector = Turn(previous, Names(Text("outfit_colours", 26), name), next)
            .With(new SkinSelector { Title = skin, PreviousButton = previous.Get<Button>(), NextButton = next.Get<Button>() });
        var random = Button("outfit_random", Icons.Restart).Size(Width, 112).As(out Button chance);
        var panel = Panel(Title("outfit_title"), parts, selector, random, Button("outfit_clothes").Size(Width, 112).Opens(Page.CloakRoom))
            .Named("Looks").Tight();
        return new()
        {
            new WindowEquipment { Pages = { Page.Equipment }, Content = parts, RandomButton = chance },
            Hud(panel.Stands(upright: (Spot.Bottom, 0, 190), wide: (Spot.Right, 0, -40))),
        };
    }

    [Template("UI/Items/ItemType/ItemCustomizationSlot")]
    static SceneObject Part()
    {
        // The captions are empty because the slot component receives both labels, one for the part
        // and one for its present look.
        SceneObject previous = Arrow(true), next = Arrow(false), name = Caption("", 36).As(out Label item);
        return Turn(previous, Names(Text("", 26).As(out Label part), name), next).With(new ItemCustomizationSlot
        {
            Title = part,
            CurrentItem = item,
            PreviousButton = previous.Get<Button>(),
            NextButton = next.Get<Button>(),
        });
    }

    /// <summary>What it is, and below that how it looks now.</summary>
    static SceneObject Names(SceneObject part, SceneObject look) => Column(part, look).Spaced(0).Grows(1, 0);

    /// <summary>
    /// Size and AtLeast are given the same measures, so that a column can't squeeze the row.
    /// </summary>
    static SceneObject Turn(params SceneObject[] parts) =>
        Slot(parts).Size(Width, 116).AtLeast(Width, 116).Padded(new(10, 8)).OnPanel();

    static SceneObject Arrow(bool pointsLeft)
    {
        var button = IconButton(Icons.Arrow).Named(pointsLeft ? "Previous" : "Next").Size(96, 96);
        // The icon points right, so half a turn makes it point left. Only the picture turns, not
        // the button around it.
        if (pointsLeft)
            button.Descendant("Picture")!.Transform.LocalEulerAngles = new(0, 0, 180);
        return button;
    }

    [Template(Folder + "Fighter")]
    static SceneObject Fighter()
    {
        var row = Row().Named("Fighters");
        // The message is the one that FighterStand hears, which is how a press here changes who
        // stands there. The container sits on the row that also is the window's Root.
        var choice = new ToggleContainer { Message = Message.FighterChase, SaveKey = SaveKey.Unit };
        row.Add(choice);
        var panel = Panel(Caption("outfit_who", 44), row).Named("Who").Tight();
        return new()
        {
            new WindowFighter { Pages = { Page.Equipment }, EnableEsc = false, Dynamic = true, Root = row, ToggleContainer = choice },
            Hud(panel.With(CampParts.BelowAccount)),
        };
    }

    [Template("UI/Items/ItemType/ItemUnit")]
    static SceneObject Somebody()
    {
        var portrait = Picture(null, 120).As(out Image picture).At(Spot.Top, 0, 8);
        var name = Caption("", 28).Size(140, 40).As(out Label title).At(Spot.Bottom, 0, 6);
        // Used for Off and On alike, so the surface itself looks the same in both states.
        var surface = new UiSurface(CampParts.Chosen, UiLook.Current.Ink);
        var front = new SceneObject("Front")
        {
            new Toggle(), new Box { Look = CampParts.Chosen }, new ClickSound { Sound = UiLook.Current.Switch },
            new TabMotion { Off = surface, On = surface },
            portrait, name,
        }.Filling();
        // Here lies the box that is always seen, and Front, with the toggle and the chosen look,
        // fills it.
        return new SceneObject
        {
            new ItemUnit { Title = title, Icon = picture },
            new Box { Look = UiLook.Current.Slot.Box!, IsSolid = false },
            front,
        }.OnPanel().Size(150, 176).AtLeast(150, 176);
    }

    /// <summary>What one wears stands here, and all that one could wear on the shelves of the shop.</summary>
    [Template(Folder + "Cloakroom")]
    static SceneObject Cloakroom()
    {
        var panel = Panel(
            Caption("outfit_worn", 44),
            Place(ItemShopType.ItemHelmet, WeaponSlot.Helmet), Place(ItemShopType.ItemNeck, WeaponSlot.Neck),
            Place(ItemShopType.ItemBags, WeaponSlot.Bags)).Named("Worn").Tight();
        // Closing leads back to the equipment page, from which the button for clothes opens this
        // one.
        return new()
        {
            new WindowCloakroom { Pages = { Page.CloakRoom }, PageOnClose = Page.Equipment },
            new SceneObject("Buttons") { new WornButtons() }.Filling(),
            Hud(panel.With(CampParts.BelowAccount)),
        };
    }

    static SceneObject Place(ItemShopType type, WeaponSlot slot)
    {
        // The place is named after its slot, such as Helmet. It must carry an ItemSelector, as the
        // next step relies on one.
        var place = ShopCards.Place().Named($"{slot}");
        place.Get<ItemSelector>()!.Init(0, type, slot, false, false, false);
        return place;
    }
}
