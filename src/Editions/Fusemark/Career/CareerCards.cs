namespace Fairground.Fusemark;

static class CareerCards
{
    const int Shelves = 4;

    [Template("UI/Parts/Base/WindowCareer")]
    static SceneObject Career()
    {
        var window = new WindowCareerFusemark { Pages = { Runtime.Page.Career }, Type = WindowType.Menu };
        var (stats, glory, settings) = (Stats(window), Glory(window), Settings(window));
        var tabs = Tabs(
            Tab("career_stats", stats).As(out Toggle first),
            Tab("career_glory", glory),
            Tab("career_settings", settings).As(out Toggle last));
        (window.StatsToggle, window.SettingsToggle) = (first, last);
        return new() { window, Card(960, 1100, Title("career_title"), tabs, stats, glory, settings, CloseButton()) };
    }

    [Template("UI/Items/ItemType/ItemEquipmentIcon")]
    static SceneObject Bonus()
    {
        var button = new Button();
        var parts = Column(
            Picture(null, 130).As(out Image icon),
            Caption("", 38).As(out Label name),
            Text("", 32).As(out Label description));
        return Slot(parts).With(button).With(new ItemEquipmentFusemark
        {
            Icon = icon,
            Button = button,
            CaptionText = name,
            DescriptionText = description,
        }).Runs<ItemEquipmentFusemark>(static _ => ItemEquipmentFusemark.OnButtonClick());
    }

    [Template("UI/Items/ItemType/ItemAwardIcon")]
    static SceneObject Award()
    {
        var group = new CanvasGroup();
        return Column(Picture(Icons.Trophy, 110), Caption("", 38).As(out Label place)).Spaced(0)
            .With(group).With(new ItemAwardFusemark { Place = place, Cup = group });
    }

    static SceneObject Stats(WindowCareerFusemark window)
    {
        var star = Picture(Icons.Star, 190);
        star.Add(Caption("", 64).As(out Label level).Filling());
        var place = Row(Picture(Icons.Trophy, 72), Caption("", 52).As(out Label number));
        var bonuses = Row().Named("Bonuses").Grows(1, 0);
        (window.TxtUserLevel, window.TxtUserRankLevel, window.RankInformer, window.EquipmentIcons) = (level, number, place, bonuses);
        var page = Column(
            Row(star, Column(Caption("", 52).As(out Label name), place)),
            Slot(Picture(Icons.Coin, 72), Text("career_gold").Left().Grows(1, 0), Caption("", 48).As(out Label gold)),
            Slot(Picture(Things.Bolt, 72), Text("career_earning").Left().Grows(1, 0), Caption("", 48).As(out Label earning)),
            bonuses);
        (window.TxtUserName, window.GoldText, window.EarningText) = (name, gold, earning);
        return Page(page, "Stats");
    }

    static SceneObject Glory(WindowCareerFusemark window)
    {
        var page = Column(Text("career_glory_text"), Caption("", 44).As(out Label collected));
        for (var i = 0; i < Shelves; i++)
        {
            var shelf = Row().Named("Shelf");
            window.Shelves.Add(shelf);
            page.Add(Slot(shelf).AtLeast(-1, 190));
        }
        window.TxtCollectedAmounts = collected;
        return Page(page, "Glory");
    }

    static SceneObject Settings(WindowCareerFusemark window)
    {
        SceneObject rate = RateButton(), restore = RestoreButton();
        var noAds = SettingButton("settings_no_ads", Icons.Film).Runs<WindowCareerFusemark>(static career => career.OnRemoveADS());
        var page = Column(
            Field("career_name", limit: 20).As(out TextField field),
            SoundSwitch(),
            MusicSwitch(),
            LanguageButton(),
            rate,
            restore,
            noAds,
            Row(Text("career_id", 32), Text("", 32).As(out Label id), Text("", 32).As(out Label version)));
        field.Submitted.Runs<WindowCareerFusemark>(static (career, _) => career.OnFinishEdit());
        (window.InputFieldLogin, window.ButtonRateUs, window.ButtonRestore, window.RemoveADSPlace) = (field, rate, restore, noAds);
        (window.TxtPlayerId, window.TxtAppVersion) = (id, version);
        return Page(page, "Settings");
    }

    static SceneObject Page(SceneObject column, string name) => column.Named(name).Spread().Grows();
}
