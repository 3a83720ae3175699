/*
 * Builds a column of icon buttons that open the game's pages, and the templates for the settings
 * card and the sale button. All is the way in: it puts buttons into places of one fixed size and
 * hangs a checker on most of them, which is handed the button it deals with. The checker sits on
 * the place and not on the button, so it can switch the button and leave the place standing.
 * VIPChecker goes further and also switches its own place.
 */
namespace Fairground.Fusemark;

/// <summary>What opens in the course of the game.</summary>
static class SideButtons
{
    const float ClosedAlpha = 0.5f;

    public static SceneObject All() => Column(
        Place(IconButton(Icons.Settings).Named("ButtonSettings").Opens(Page.Settings)),
        Vip(),
        Opening(IconButton(Things.Quests).Named("ButtonQuests").Opens(Page.Quests), "features.quests"),
        Opening(IconButton(Things.Wheel).Named("ButtonRoulette").Opens(Page.Roulette), "features.roulette"),
        Opening(IconButton(Things.Hourglass).Named("ButtonTimeWarps").Opens(Page.BoostShop), "features.timeWarps"),
        Tops(),
        Sale()).Spaced(14);

    [Template("UI/Parts/Base/Settings")]
    static SceneObject Settings() => SettingsCards.Of(SoundSwitch(), MusicSwitch(), LanguageButton());

    static SceneObject Sale()
    {
        // Special registers its template under this same path and hangs on the component that is
        // fetched here, so the path and the component have to change in both methods together.
        var special = Resources.Load<SceneObject>("UI/Items/ItemType/ItemSpecButton")!;
        return Place(special.Opens(Page.GemShop)).With(new SaleChecker { Special = special.Get<ItemSpecButtonFusemark>() });
    }

    [Template("UI/Items/ItemType/ItemSpecButton")]
    static SceneObject Special()
    {
        var button = IconButton(Icons.Gem).Named("ButtonSale");
        button.Colored(Pieces.Orange).Add(Caption("", 28).As(out Label left).At(Spot.Bottom, 0, -6));
        return button.With(new ItemSpecButtonFusemark { Icon = button.GetBelow<Image>(), Text = left, Button = button.Get<Button>() });
    }

    /// <summary>The button keeps its place while it isn't there.</summary>
    static SceneObject Opening(SceneObject button, string feature) =>
        Place(button).With(new FeatureChecker { DataId = feature, GameObjectActivate = button });

    static SceneObject Vip()
    {
        var button = IconButton(Things.Crown).Named("ButtonVIP").Opens(Page.VIP);
        return Place(button).With(new VIPChecker { GameObjectActivate = button });
    }

    static SceneObject Tops()
    {
        // Two buttons lie on top of each other in one place, and TopChecker gets both.
        var open = IconButton(Icons.Trophy).Named("ButtonTournament").Opens(Page.Tournament);
        open.Add(Caption("", 30).As(out Label place).At(Spot.Bottom, 0, -6));
        var preview = IconButton(Icons.Trophy).Named("TopPreview");
        // Only the face is dimmed. The star with the level is added to the button itself, outside
        // this group, and so keeps its full strength.
        preview.Child("Face")!.With(new CanvasGroup { Alpha = ClosedAlpha });
        var rank = Picture(Icons.Star, 58).At(Spot.BottomRight, -8, -4);
        rank.Add(Caption("", 26).As(out Label level).Filling());
        preview.Add(rank);
        preview.Add(new TopPreview { LevelIcon = rank.Rect, Level = level, Button = preview.Get<Button>() });
        return Place(open, preview)
            .With(new TopChecker
            {
                DataId = "features.tops",
                FinalTransf = open,
                PreviewTransf = preview,
                CaptionText = place,
                LevelText = level,
            });
    }

    /// <summary>
    /// All buttons go to the middle, so several share one place instead of standing side by side.
    /// </summary>
    static SceneObject Place(params SceneObject[] buttons)
    {
        var place = new SceneObject("Place").Size(112, 112);
        foreach (var button in buttons)
            place.Add(button.At(Spot.Middle));
        return place;
    }
}

/// <summary>Is there while the player could still become a VIP.</summary>
public sealed class VIPChecker : UIBase
{
    /// <summary>
    /// The comparison is strict: at step 1 the button is still hidden, at step 2 it shows.
    /// </summary>
    const long StepBefore = 1;

    public SceneObject? GameObjectActivate { get; set; }

    protected override void OnStart()
    {
        if (Records.Vip.Data is { } vip)
            Listen(vip.OnChangedItem, OnChanged);
        if (DataTutorial is { } tutorial)
            Listen(tutorial.OnChangedItem, OnChanged);
        // The listeners only report later changes, so the first state has to be set here.
        OnChanged();
    }

    void OnChanged()
    {
        // To a VIP it never comes back, so the others close up.
        Object.Active = Records.Vip.Data is { Count: < 1 };
        // Hides the button but not its place. With no tutorial data the button shows.
        GameObjectActivate?.Active = DataTutorial is null or { Step: > StepBefore };
    }
}
