/*
 * Builds the career window with its three tabs, and the small items shown in it: a parameter, a
 * bonus and an award. Career creates the window component first and passes it to Stats, Glory and
 * Settings, which build their pages and store in it the parts it must reach later. The tabs are
 * made last, since each needs its finished page. Rows for numbers, bonuses and awards are left
 * empty here.
 */
namespace Fairground.Fusemark;

static class CareerCards
{
    /// <summary>
    /// Glory makes this many rows and adds each to the window's Shelves from top to bottom, so an
    /// index there is also the place on the page.
    /// </summary>
    const int Shelves = 4;

    [Template("UI/Parts/Base/WindowCareer")]
    static SceneObject Career()
    {
        // The enum is written as Runtime.Page because Page alone means this class's own method.
        var window = new WindowCareerFusemark { Pages = { Runtime.Page.Career }, Type = WindowType.Menu };
        // These calls also fill the window's properties, so the window has to exist before them.
        var (stats, glory, settings) = (Stats(window), Glory(window), Settings(window));
        var tabs = Tabs(
            Tab("career_stats", stats).As(out Toggle first),
            Tab("career_glory", glory).As(out Toggle second),
            Tab("career_settings", settings).As(out Toggle last));
        (window.StatsToggle, window.SettingsToggle) = (first, last);
        // Stands beside the card and after it, not inside, so it is no part of the card's column.
        var bubble = DescriptionBubble.Of(Pieces.Bubble);
        (window.GloryToggle, window.GloryPage, window.Bubble) = (second, glory, bubble.Get<DescriptionBubble>());
        return new() { window, Card(960, 1100, Title("career_title"), tabs, stats, glory, settings, CloseButton()), bubble };
    }

    [Template("UI/Items/ItemType/ItemParamView")]
    static SceneObject Parameter()
    {
        // The button is set on the item here and added to the row below: both must be the same
        // object, or the item would listen to one that nobody can press.
        var item = new ItemParameterViewFusemark { Button = new() };
        var row = Slot(
            Picture(null, 72).As(out Image icon),
            Text("").Left().As(out Label caption).Grows(1, 0),
            Text("", 36).As(out Label extra),
            Caption("", 48).As(out Label value));
        (item.Icon, item.TextCaption, item.AdditionalText, item.TextValue) = (icon, caption, extra, value);
        return row.With(item.Button).With(new QeltView()).With(item);
    }

    [Template("UI/Items/ItemType/ItemEquipmentIcon")]
    static SceneObject Bonus()
    {
        // Shared in the same way: the slot carries this button and the item keeps a reference to
        // it.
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
        // Sits on the whole column, so what the item sets on it holds for the trophy and the
        // number together.
        var group = new CanvasGroup();
        return Column(Picture(Icons.Trophy, 110), Caption("", 38).As(out Label place)).Spaced(0)
            .With(group).With(new ItemAwardFusemark { Place = place, Cup = group });
    }

    static SceneObject Stats(WindowCareerFusemark window)
    {
        // Made here but placed by Rank, beside the player's name. The window keeps it as
        // RankInformer and its label as TxtUserRankLevel.
        var place = Row(Picture(Icons.Trophy, 64), Caption("", 48).As(out Label number)).Spaced(8);
        // Both start without children; the window gets them as CtrParams and EquipmentIcons.
        var (numbers, bonuses) = (Column().Named("Numbers").Spread().Grows(1, 0), Row().Named("Bonuses").Grows(1, 0));
        (window.TxtUserRankLevel, window.RankInformer, window.CtrParams, window.EquipmentIcons) = (number, place, numbers, bonuses);
        return Page(Column(Rank(place), numbers, bonuses), "Stats");
    }

    /// <summary>Who the player is, and how far he has come on the way to the next rank.</summary>
    static SceneObject Rank(SceneObject place)
    {
        var star = Picture(Icons.Star, 170);
        // The label is a child that fills the star, so the level is written over the picture and
        // takes no room in the row. The bar below carries its text in the same way.
        star.Add(Caption("", 60).As(out Label level).Filling());
        var bar = Bar(0).As(out BarGauge progress).Size(460, 52).Grows(1, 0);
        bar.Add(Caption("", 32).As(out Label done).Filling());
        return Row(star, Column(Row(Caption("", 48).Left().As(out Label name).Grows(1, 0), place), bar).Grows(1, 0)).Grows(1, 0)
            .With(new ItemExperienceFusemark { UserLevelText = level, UserName = name, Slider = progress, ExpText = done });
    }

    static SceneObject Glory(WindowCareerFusemark window)
    {
        var page = Column(Text("career_glory_text"), Caption("", 44).As(out Label collected));
        for (var i = 0; i < Shelves; i++)
        {
            var shelf = Row().Named("Shelf");
            window.Shelves.Add(shelf);
            // The slot keeps a height of at least 190, so a shelf with nothing on it does not
            // collapse.
            page.Add(Slot(shelf).AtLeast(-1, 190));
        }
        window.TxtCollectedAmounts = collected;
        return Page(page, "Glory");
    }

    static SceneObject Settings(WindowCareerFusemark window)
    {
        // No action is attached to these two here; the window receives them as ButtonRateUs and
        // ButtonRestore.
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
            Row(
                Text("career_id", 32), Text("", 32).As(out Label id),
                Button("career_copy").Size(210, 96).AtLeast(210, 96).Grows(0, 0)
                    .Runs<WindowCareerFusemark>(static career => career.OnCopyIdButtonClick()),
                Text("", 32).As(out Label version)));
        // The handler drops the second argument and calls OnFinishEdit without it; the window has
        // the field itself as InputFieldLogin.
        field.Submitted.Runs<WindowCareerFusemark>(static (career, _) => career.OnFinishEdit());
        (window.InputFieldLogin, window.ButtonRateUs, window.ButtonRestore, window.RemoveADSPlace) = (field, rate, restore, noAds);
        (window.TxtPlayerId, window.TxtAppVersion) = (id, version);
        return Page(page, "Settings");
    }

    /// <summary>
    /// Gives the three tabs' pages the same spread and growth, so a change here alters all of them.
    /// </summary>
    static SceneObject Page(SceneObject column, string name) => column.Named(name).Spread().Grows();
}
