/*
 * Lays out the pages for outfits and effects, and the parts that their lists are made of. Skins
 * and Effects both call Shop, which builds the list and the row beneath it and hands those objects
 * to the window; Front then sets the result on the screen with the purse and the close button.
 * Outfits have one window, effects one for each occasion behind tabs. Cell and Informer are
 * templates filed under the names of their UIItemType, and connect the views that show the data.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The wares beside the leader, who wears what is chosen.</summary>
static class ShopCards
{
    const string Folder = "UI/Parts/Base/", Items = "UI/Items/ItemType/";

    /// <summary>
    /// Width is six cells and the five gaps between them: 6 * 136 + 5 * 12 = 876. Both kinds of
    /// grid are reckoned from it.
    /// </summary>
    const float CellWidth = 136, CellHeight = 176, Gap = 12, Rim = 8, Width = 6 * CellWidth + 5 * Gap;

    [Template(Folder + "Skins")]
    static SceneObject Skins()
    {
        var window = new WindowObjectsPellixShop { Pages = { Page.CloakRoom } };
        var bag = IconButton(Signs.Gun).Named("Bag").Opens(Page.Inventory);
        window.Bag = bag;
        // Four rows with their gaps, 4 * (176 + 12) = 752, are in sight; the rest has to be
        // scrolled to.
        return new() { window, Front(Shop(window, height: 4 * (CellHeight + Gap)), bag) };
    }

    [Template(Folder + "Effects")]
    static SceneObject Effects()
    {
        (ObjectGroup Group, string Key)[] occasions =
        [
            (ObjectGroup.Recruit, "shop_hits"), (ObjectGroup.Permanent, "shop_always"), (ObjectGroup.Kill, "shop_kills"),
            (ObjectGroup.Victory, "shop_victory"),
        ];
        var tabs = new SceneObject[occasions.Length];
        // One row of cells, and 210 for what goes with it: 16 for the rims, 124 for the row
        // beneath the list, and 70 to spare.
        var pages = new SceneObject("Pages").Size(Width + 2 * Rim, CellHeight + 210).AtLeast(Width + 2 * Rim, CellHeight + 210);
        for (var i = 0; i < tabs.Length; i++)
        {
            // RefType has to be set before Shop gets the window, since Shop picks the grid by it.
            var window = new WindowObjectsPellixShop
            {
                Pages = { Page.Equipment },
                RefType = ReferenceType.Effects,
                Group = occasions[i].Group,
                EnableEsc = false,
                AlignToScreenSize = true,
            };
            var page = new SceneObject($"{occasions[i].Group}")
            {
                new SceneObject("Shop") { window, Shop(window, CellHeight).Filling() }.Filling(),
            }.Filling();
            // The first occasion is open at the start. The pages fill the same place, so two
            // active ones would cover each other.
            page.Active = i == 0;
            pages.Add(page);
            // Four tabs share the width: 876 / 4 - 6 = 213 for each.
            tabs[i] = Tab(occasions[i].Key, page).Size(Width / tabs.Length - 6, 96);
        }
        return new() { new WindowBase { Pages = { Page.Equipment } }, Front(Column(Tabs(tabs), pages)) };
    }

    /// <summary>
    /// An upright screen has the wares at the bottom, a wide one at the right. There the purse
    /// moves to the top left, 260 along, as the close button starts from the same corner.
    /// </summary>
    static SceneObject Front(SceneObject wares, SceneObject? more = null) => Hud(
        Row(IconButton(Icons.Close).Named("Close"), more).At(Spot.TopLeft),
        Purse.Of(CommonRecords.Money, digits: 8).Stands(upright: (Spot.TopRight, 0, 0), wide: (Spot.TopLeft, 260, 12)),
        Panel(wares).Named("Wares").Stands(upright: Spot.Bottom, wide: Spot.Right));

    static SceneObject Shop(WindowObjectsPellixShop window, float height)
    {
        // There are few effects for each occasion. Of outfits there are so many that the list's mark needs room beside them.
        var isWide = window.RefType == ReferenceType.Effects;
        // Three wide cells fill the width exactly: 3 * 284 + 2 * 12 = 876. Six narrow ones take 6
        // * 132 + 5 * 12 = 852, which leaves 24 free for the mark.
        var cells = isWide ? Grid(3, 2 * CellWidth + Gap, CellHeight) : Grid(6, CellWidth - 4, CellHeight);
        cells.Get<GridLayout>()!.Spacing = new(Gap);
        var list = List();
        // The cells go into the content of the scroll view, not into the list itself, or they
        // wouldn't move with it.
        var rows = list.Get<ScrollView>()!.Content!.Object;
        rows.Padded(Rim);
        rows.Add(cells);
        // The ToggleGroup must be on the list before the window asks for it below.
        list.Size(Width + 2 * Rim, height + 2 * Rim).AtLeast(Width + 2 * Rim, height + 2 * Rim).Grows(0, 0).Add(new ToggleGroup());
        var buy = MainButton("").Named("Buy").Size(400, 120).As(out Button money);
        var store = MainButton("").Named("Store").Size(400, 120).As(out Button product).As(out Label cost);
        var locked = Row(Picture(Icons.Lock, 72), Caption("", 48).As(out Label level)).Named("Locked");
        var informer = new SceneObject("Informer").Size(400, 120).AtLeast(400, 120);
        var name = Title("").Left().Size(400, 90).As(out Label title);
        window.Root = cells;
        window.SkinsToggleGroup = list.Get<ToggleGroup>()!;
        window.SkinNameText = title;
        window.SkinInformerPlacer = informer;
        (window.PurchaseButtonMoney, window.PriceParent) = (money, buy.Child("Face")!);
        (window.PurchaseButton, window.PurchaseCost, window.LockImage, window.LockText) = (product, cost, locked, level);
        // The name and one part of 400 take 800 of the 876, so informer, buy and store can't all
        // be seen at once beside it.
        return Column(list, Row(name, informer, buy, store, locked).Size(Width, 124).AtLeast(Width, 124)).OnPanel();
    }

    [Template(Items + nameof(UIItemType.ItemObject))]
    static SceneObject Cell()
    {
        var chosen = new SceneObject("Chosen")
        {
            new Box { Look = new(Color.Clear) { Radius = 28, Border = 8, BorderColor = Theme.Pink }, IsSolid = false },
        }.Filling(-4);
        var used = Picture(Icons.Check, 52).At(Spot.TopRight, -6, -6);
        used.Get<Image>()!.Tint = Color.Hex(0x2FB85A);
        var price = new SceneObject("Price").Size(200, 60).At(Spot.Bottom, 0, 8);
        // Scaled down, the 200 by 60 of the price come to 112 by about 34, which fits even the
        // outfits' cells of 132.
        price.Transform.LocalScale = new Vector3(0.56f);
        var locked = Row(Picture(Icons.Lock, 38), Caption("", 36).As(out Label level)).Named("Locked").At(Spot.Bottom, 0, 6).Spaced(4);
        var marker = Picture(Icons.Star, 48).Named("New").At(Spot.TopLeft, -8, -8);
        // Toggle, Box and ChosenFace sit on the cell itself: ChosenFace looks for the Toggle on
        // its own object, and the item below takes both Toggle and Box from here. The first look
        // is plain, until UpdateData colours it by TypeUnit.
        var cell = new SceneObject
        {
            new Toggle(), new Box { Look = ColorSet.All[0].Look }, new ClickSound { Sound = UiLook.Current.Press },
            new ChosenFace { Mark = chosen },
            Picture(null, 118).As(out Image icon).At(Spot.Top, 0, 8),
            chosen, used, price, locked, marker,
        }.OnPanel();
        // Made after the cell, because it needs parts that the cell must already have. Its
        // properties have no defaults, so one left out here stays null until UpdateData or a click
        // stumbles on it.
        var item = new ItemObjectPellix
        {
            SkinIcon = icon,
            Back = cell.Get<Box>()!,
            Locked = locked,
            LockedLevel = level,
            UsedSkinCheckIcon = used,
            SkinToggle = cell.Get<Toggle>()!,
            PricePlacement = price,
            WarningMarker = marker,
        };
        return cell.With(item);
    }

    [Template(Items + nameof(UIItemType.ItemSkinInformer))]
    static SceneObject Informer()
    {
        // Both captions fill the same button; ItemSkinInformer shows one or the other as the
        // toggle turns.
        var (choose, chosen) = (Caption("shop_wear").Filling(20), Caption("shop_worn").Filling(20));
        var toggle = new SceneObject("Use")
        {
            new Toggle(), new Box { Look = UiLook.Current.Button.Box! }, new ClickSound { Sound = UiLook.Current.Press }, choose, chosen,
        }.OnPanel().Size(400, 112).At(Spot.Middle);
        // Quest and toggle share one place and size. The informer shows the toggle for what is
        // owned and the quest while its requirement isn't met, so they never appear together; with
        // neither case, both are hidden.
        var quest = Column(Caption("", 30).As(out Label task), Bar(0).As(out Gauge bar), Caption("", 30).As(out Label progress))
            .OnPanel().Size(400, 112).At(Spot.Middle);
        var informer = new ItemSkinInformer
        {
            SelectedContainer = toggle,
            UnawailableContainer = quest,
            ProgressSlider = bar,
            ProgressText = progress,
            TaskCaptionText = task,
            SelectionToggle = toggle.Get<Toggle>()!,
            SelectCaption = choose,
            SelectedCaption = chosen,
            SoundOnClick = SoundId.Click,
        };
        // The same 400 by 120 as the "Informer" placer in Shop.
        return new SceneObject { informer, toggle, quest }.Size(400, 120);
    }
}

/// <summary>Frames a cell while it is chosen.</summary>
public sealed class ChosenFace : UIBase
{
    public SceneObject Mark { get; set; } = null!;

    /// <summary>
    /// Asked anew at each update, so the frame also follows when code or the group switches the
    /// toggle, with no listener to bind.
    /// </summary>
    protected override void OnUpdate() => Mark.Active = Get<Toggle>()!.IsOn;
}
