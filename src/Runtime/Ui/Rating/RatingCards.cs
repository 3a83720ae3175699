/*
 * Builds the rating window: a card with a row of stars, two buttons and one animator state per
 * rating. A click on a star hands its number to the window's AnimateStarClick; the state whose
 * "index" equals the count scales up that many lights and calls AnimationActivateStars. States
 * find the lights by path, so the names "Star n" and "Light" must agree in Star and Shine.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

static class RatingCards
{
    const int Stars = 5;

    static readonly Picture empty =
        new Sketch().Solid(Sketch.Star(50, 54, 45, 22), 0xE4DCEF, shade: 5).ToPicture("empty star");

    [Template("UI/Parts/Common/RateUs")]
    static SceneObject RateUs()
    {
        var window = new WindowRateUs { Pages = { Page.RateUs } };
        // Star also adds to window.RateStars. ToArray runs it once per number and in order, so
        // RateStars[0] belongs to star 1.
        var stars = Enumerable.Range(1, Stars).Select(number => Star(number, window)).ToArray();
        var card = Card(860, 0,
            Title("rate_title"),
            Text("rate_text"),
            Row(stars).Named("Stars"),
            MainButton("rate_send").As(out Button send),
            Button("offer_later").As(out Button later));
        card.As(out Animator motions);
        // Ratings 1 to 5 get a state each; 0 has none.
        for (var i = 1; i <= Stars; i++)
            motions.States.Add(Shine(i));
        window.OkButton = send;
        window.CancelButton = later;
        return new() { window, card };
    }

    static SceneObject Star(int number, WindowRateUs window)
    {
        var sound = new ClickSound { Sound = UiLook.Current.Switch };
        var button = new Button();
        // The animator moves the stars, and no pulse beside it.
        button.Clicked.Runs<WindowRateUs>(rating => rating.AnimateStarClick(number));
        var star = new SceneObject($"Star {number}") { button, sound, Picture(empty).Filling() };
        var light = Picture(Icons.Star).Named("Light").Filling().As(out Image image);
        star.Add(light);
        window.RateStars.Add(image);
        return star.Size(136, 136).AtLeast(100, 100);
    }

    /// <summary>The stars light up from left to right.</summary>
    static AnimatorState Shine(int count)
    {
        var state = new AnimatorState($"{count} stars").InLayer(1).When("index", count);
        // Each light starts 0.04 after the one before: the fifth waits 0.2 and is done at 0.5.
        for (var i = 1; i <= count; i++)
            state.Scale(1, 0.3f, from: 0, Ease.OutBack, delay: 0.04f * i, part: $"Star {i}/Light");
        return state.Runs<WindowRateUs>(window => window.AnimationActivateStars(count), at: 0);
    }
}
