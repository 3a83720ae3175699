namespace Fairground.Rovanta;

/// <summary>The garage beside the real vehicle, which waits at its stop.</summary>
static class GarageCards
{
    const float PageSize = 700;

    /// <summary>The steps of <see cref="GarageTable"/> fill so many bars.</summary>
    static readonly float[] bars = [1, 1.5f, 2, 2.5f, 3];

    [Template("UI/Parts/Base/Garage")]
    static SceneObject Garage()
    {
        var view = Pages(out var pages, out var grid, out var content);
        var bullets = Row().Named("Bullets").As(out RectTransform bulletsPlace).With(new ToggleGroup());
        var buy = Button("", Icons.Coin, isMain: true).Named("Buy").As(out Button buyButton).As(out Label price);
        var face = buy.Child("Face")!;
        face.Add(Caption("garage_surprise", 44));
        face.ChildAt(face.ChildCount - 1).SiblingIndex = 0;
        var next = Button("garage_next", Icons.Arrow, isMain: false).As(out Button nextButton);
        var buttons = new SceneObject("Buttons") { buy.At(Spot.Middle), next.At(Spot.Middle) }.Filling();
        // Its room stays, also on the page where nothing is for sale.
        var counter = new SceneObject("Counter") { buttons }.Size(PageSize, 124).AtLeast(PageSize, 124);
        var panel = Panel(view, counter, bullets.At(Spot.TopRight, 56, 62)).Named("Vehicles")
            .Stands(upright: Spot.Bottom, wide: Spot.Right);
        var name = Caption("", 110).As(out Label title);
        var characters = Row().Named("Characters").Spaced(40).Padded(new(36, 18)).With(new Box { Look = UiLook.Current.Sunken.Box! })
            .As(out RectTransform charactersPlace);
        var (left, right) = (Column().Spaced(16).As(out RectTransform leftPlace), Column().Spaced(16).As(out RectTransform rightPlace));
        var caption = Row().Named("New paints").As(out RectTransform captionPlace);
        var colors = Column(Row(left, right).Spaced(16), caption).Named("Paints").Spaced(12);
        var film = Button("garage_money", Icons.Film, isMain: false).Size(270, 96).As(out Button money)
            .With(new UIButtonADS { ActionId = Records.FilmMoney, ShowWindow = false });
        return new()
        {
            new WindowGarageRovanta
            {
                Pages = { Page.Shop },
                ReferenceType = Records.Garage,
                ItemType = UIItemType.ItemUnit,
                ItemsParent = content,
                PageView = pages,
                Grid = grid,
                ButtonADSGetMoney = money,
                ButtonBuy = buyButton,
                ButtonNext = nextButton,
                Title = title,
                Price = price,
                ButtonsParent = buttons,
                PageTogglesPlacer = bulletsPlace,
                PagesToggleGroup = bullets.Get<ToggleGroup>()!,
                ColorsObject = colors,
                ColorsLeftParent = leftPlace,
                ColorsRightParent = rightPlace,
                ColorsNewCaption = captionPlace,
                CharactersPlacer = charactersPlace,
                BuySound = SoundId.Buy,
                RouletteSound = SoundId.Count,
            },
            Hud(
                Row(IconButton(Icons.Close).Named("Close"), Purse.Of(CommonRecords.Money), film).At(Spot.TopLeft),
                Column(name, characters).Spaced(0)
                    .Stands(upright: (Spot.Top, 0, 150), wide: (Spot.BottomLeft, 0, 0)),
                colors.Stands(upright: (Spot.TopLeft, 0, 600), wide: (Spot.Left, 0, 0)),
                panel),
        };
    }

    static SceneObject Pages(out PageView pages, out GridLayout grid, out RectTransform content)
    {
        grid = new GridLayout { CellSize = new(PageSize) };
        var all = new SceneObject("Pages") { grid, new ContentFitter { FitsWidth = true, FitsHeight = true } };
        content = all.Rect!;
        (content.AnchorMin, content.AnchorMax, content.Pivot) = (new(0, 1), new(0, 1), new(0, 1));
        var view = new ScrollView { Content = content, Horizontal = true, Vertical = false };
        pages = new PageView { View = view };
        return new SceneObject("View")
        {
            view, pages, new Mask(),
            new Plain { Top = Color.Clear, Bottom = Color.Clear, IsSolid = true },
            all,
        }.Size(PageSize, PageSize).AtLeast(PageSize, PageSize);
    }

    static SceneObject Button(string key, Picture icon, bool isMain) =>
        (isMain ? MainButton(key, icon) : Widgets.Button(key, icon)).Size(480, 124).AtMost(480, -1);

    [Template("UI/Items/ItemToggle")]
    static SceneObject Bullet()
    {
        var face = new SceneObject("Face") { new Box { Look = new(Color.Hex(0xDCCFB4)) { Radius = 99 }, IsSolid = false } }
            .Size(34, 34).At(Spot.Middle);
        var chosen = new SceneObject("Chosen") { new Box { Look = new(UiLook.Current.Accent) { Radius = 99 }, IsSolid = false } }
            .Size(34, 34).At(Spot.Middle);
        chosen.Active = false;
        return new SceneObject("ItemToggle")
        {
            new Toggle(),
            new Plain { Top = Color.Clear, Bottom = Color.Clear, IsSolid = true },
            new BulletFace { Chosen = chosen },
            face, chosen,
        }.Size(60, 60).AtLeast(60, 60);
    }

    [Template("UI/Items/ItemType/ItemGrid")]
    static SceneObject GaragePage()
    {
        var cells = Grid(3, 216, 186);
        var title = Row(Caption("", 50).Left().As(out Label label).Size(440, 64), new SceneObject("Room for the bullets").Size(232, 0));
        var column = Column(title, cells).OnPanel().At(Spot.Top, 0, 2);
        return new SceneObject("ItemGrid") { new ItemGridRovanta { Title = label, Cells = cells }, column };
    }

    [Template("UI/Items/ItemType/ItemUnit")]
    static SceneObject Vehicle()
    {
        var chosen = new SceneObject("Chosen") { new Box { Look = Cell(0xFFF0B8, 0xFFDF7A, 7, 0xFFB62E), IsSolid = false } }.Filling();
        var lit = new SceneObject("Lit") { new Box { Look = Cell(0xFFF6D8, 0xFFE9A6, 7, 0xFFFFFF), IsSolid = false } }.Filling();
        lit.Active = false;
        var icon = Picture(null, 170).At(Spot.Middle).As(out Image image);
        var locked = new SceneObject("Locked") { Picture(Icons.Lock, 56).At(Spot.BottomRight, 6, 6) }.Filling();
        var ads = new SceneObject("Films")
        {
            new Button(), new Box { Look = UiLook.Current.Raised(Color.Hex(0x8B7BF2)) with { Radius = 24, Lip = 6, Shadow = 6 } },
            Row(Picture(Icons.Film, 44), Caption("", 34).As(out Label count)).Spaced(6).Filling(),
        }.Size(116, 62).At(Spot.TopLeft, 6, 6);
        var button = new Button();
        return new SceneObject("ItemUnit")
        {
            new ItemUnitRovanta
            {
                Icon = image,
                Check = chosen,
                Locked = locked,
                Lit = lit,
                ButtonAds = ads.Get<Button>()!,
                ButtonMain = button,
                AdsCount = count,
            },
            button, new Box { Look = Cell(0xF6EAD2, 0xEEDFC2, 2, 0xDCCBA6) }, chosen, lit, icon, locked, ads,
        };
    }

    [Template("UI/Items/ItemType/ItemColor")]
    static SceneObject PaintPot()
    {
        var ring = new SceneObject("Current") { new Box { Look = new(Color.White) { Radius = 99, Shadow = 12 }, IsSolid = false } }
            .Size(100, 100).At(Spot.Middle);
        var pot = new SceneObject("Pot") { new Box { Look = new(Color.White, Color.Hex(0xE2E2EA)) { Radius = 99, Lip = 8, Shadow = 10 } } }
            .Size(82, 82).At(Spot.Middle);
        var film = Picture(Icons.Film, 46).At(Spot.BottomRight);
        var paint = new SceneObject("Paint") { ring, pot, film }.Size(104, 104);
        var words = Caption("garage_paints", 30).Size(230, 40);
        var button = new Button();
        return Column(paint, words).Named("ItemColor").With(button)
            .With(new ItemColorRovanta
            {
                Image = pot.Get<Box>()!,
                Images = paint,
                Texts = words,
                Button = button,
                Ads = film,
                Current = ring,
            });
    }

    [Template("UI/Items/ItemType/ItemCharacterView")]
    static SceneObject Character()
    {
        var icon = Picture(null, 76).As(out Image image);
        var row = Row([.. Enumerable.Range(0, 3).Select(_ => Bar(0).Size(46, 26).AtLeast(46, 26).Grows(0, 0))]).Spaced(6);
        var hint = new SceneObject("Hint")
        {
            new Box { Look = UiLook.Current.Sunken.Box!, IsSolid = false }, Caption("", 34).As(out Label name).Filling(8),
        }.Size(176, 60).At(Spot.Bottom, 0, -14);
        hint.Active = false;
        var button = new Button();
        var item = new ItemCharacterViewRovanta { Image = image, ItemButton = button, HintPlace = hint, HintCharacterName = name };
        item.ValueThings.AddRange(row.GetAllBelow<Gauge>());
        item.FillOptions.AddRange(
            [.. Steps(SettingName.Speed, 20, 2.5f), .. Steps(SettingName.Accelerate, 12, 3), .. Steps(SettingName.Reduction, 45, 7.5f)]);
        return Column(icon, row, hint).Named("ItemCharacterView").Spaced(4)
            .With(button).With(new Plain { Top = Color.Clear, Bottom = Color.Clear, IsSolid = true }).With(item);
    }

    static IEnumerable<FillOption> Steps(SettingName setting, float first, float step) =>
        bars.Select((fill, number) => new FillOption(setting, first + step * number, fill, Color.White));

    static BoxLook Cell(uint top, uint bottom, float border, uint borderColor) =>
        new(Color.Hex(top), Color.Hex(bottom)) { Radius = 34, Border = border, BorderColor = Color.Hex(borderColor) };
}

/// <summary>Fills a bullet while its page is shown.</summary>
public sealed class BulletFace : UIBase
{
    public SceneObject Chosen { get; set; } = null!;

    protected override void OnUpdate() => Chosen.Active = Get<Toggle>()!.IsOn;
}
