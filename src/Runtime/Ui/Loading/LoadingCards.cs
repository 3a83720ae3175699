using System.Numerics;
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>What the player sees while the game isn't ready for him.</summary>
public static class LoadingCards
{
    [Template("UI/Parts/Loading/LoadingScreen")]
    static SceneObject Start() => Of(new WindowLoadingScreen());

    /// <summary>The game's emblem and name and a bar below them, for a window that may lead on in a way of its own.</summary>
    /// <param name="words">Below the bar, for one that also tells how far it is.</param>
    public static SceneObject Of(WindowLoadingScreen window, SceneObject? words = null)
    {
        var emblem = Edition.EmblemInPlay is { } picture ? Picture(picture, 420) : null;
        var front = Screen(Spacer(), emblem, Caption("", 200).As(out Label title), Progress(out var slider), words, Spacer());
        title.Text = Edition.TitleInPlay;
        window.Pages.AddRange([Page.LoadingScreen, Page.PrivacyPolicy]);
        window.EnableEsc = false;
        window.LoadingProgressSlider = slider;
        var curtain = Curtain.Of(Widgets.Background(), front).As(out Curtain part);
        window.Curtain = part;
        return new SceneObject { window, curtain }.Filling();
    }

    /// <summary>Between two scenes: the name and the picture of the next one, and a tip where there are any.</summary>
    public static SceneObject Of(WindowPreLoadingScreen window)
    {
        var front = Screen(
            Spacer(),
            Caption("", 120).As(out Label name),
            Picture(null, 480).As(out Image picture),
            Progress(out var slider),
            Text("", 44).Size(860, 200).As(out Label tip),
            Spacer());
        window.Pages.Add(Page.Loading);
        window.MapName = name;
        window.BackImage = picture;
        window.LoadingProgressSlider = slider;
        window.HelperMessage = tip;
        window.AlignToScreenSize = true;
        window.EnableEsc = false;
        return new SceneObject { window, new Canvas { Order = CanvasOrder.Curtain }, Widgets.Background(), front }.Filling();
    }

    [Template("UI/Parts/Common/Loading")]
    static SceneObject Between() => Of(new WindowPreLoadingScreen());

    [Template("UI/Parts/Loading/PrivacyPolicy")]
    static SceneObject Consent()
    {
        var card = Card(800, 0,
            Title("privacy_title"),
            Picture(Icons.Lock, 160),
            Text("privacy_text"),
            MainButton("privacy_agree", Icons.Check).With(new EnterKey()).As(out Button agree),
            Button("privacy_read", Icons.Globe).As(out Button read));
        return new()
        {
            new WindowPrivatePolicy
            {
                Pages = { Page.PrivacyPolicy },
                ButtonAgree = agree,
                ButtonUrl = read,
                EnableEsc = false,
                PageOnClose = Page.None,
            },
            new Canvas { Order = CanvasOrder.Questions },
            card,
        };
    }

    /// <summary>A slider that only shows how far something has come.</summary>
    internal static SceneObject Progress(out Slider slider)
    {
        const float height = 48, inset = 6, drop = height - 2 * inset;
        var look = UiLook.Current;
        var fill = new SceneObject("Fill") { new Box { Look = look.Fill with { Top = look.Accent.Lighter(0.25f), Bottom = look.Accent } } };
        (fill.Rect!.AnchorMin, fill.Rect.AnchorMax, fill.Rect.Pivot) = (Vector2.Zero, Vector2.UnitY, Vector2.Zero);
        // The first drop is round already.
        fill.Rect.SizeDelta = new Vector2(drop, 0);
        var way = new SceneObject("Way") { fill }.Filling(inset);
        way.Rect!.OffsetMax = new Vector2(-inset - drop, -inset);
        slider = new Slider { Fill = fill.Rect, Haste = 12, Interactable = false };
        var bar = new SceneObject("Progress") { slider, new Box { Look = look.Sunken.Box! }, way };
        return bar.Size(560, height).AtLeast(200, height).Grows(0, 0);
    }
}
