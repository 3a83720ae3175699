/*
 * Builds sample interfaces out of the widget functions, for tests that lay them out, paint them
 * and let them rest. Page fills a screen and Card is a window to put on top of it. Both build a
 * new tree at each call, so no test sees what another did to its copy.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Engine.Tests;

/// <summary>A page with every widget on it, to be looked at in all shapes of windows.</summary>
static class Gallery
{
    /// <summary>
    /// Different states stand next to each other on purpose: bars partly and wholly full, an empty
    /// slot beside filled ones, one switch on and one off, and a list of 20 rows.
    /// </summary>
    [Template("Gallery/Page")]
    public static SceneObject Page() => new()
    {
        new Canvas(),
        Background(),
        Screen(
            Row(Counter(Icons.Coin, 48_200), Counter(Icons.Gem, 120), Spacer(), IconButton(Icons.Menu).Named("Menu")),
            Halves(
                Panel(
                    Title("Treasure hunt"),
                    Text("The longer you dig, the better the things that come to light. Some of them glitter."),
                    Row(Ring(0.7f, Picture(Icons.Trophy, 88)), Column(Bar(0.66f, "8 / 12"), Bar(0.2f), Bar(1)).Grows(1, 0)),
                    Grid(4, 130, 130, Thing(Icons.Heart), Thing(Icons.Star), Thing(Icons.Lock), Thing(null)),
                    MainButton("Dig on", Icons.Play)),
                Panel(
                    Tabs(Tab("Sound"), Tab("Prizes"), Tab("Friends")),
                    Toggle("Music", isOn: true),
                    Toggle("Vibration"),
                    Slider("Volume", 0.6f),
                    List([.. Enumerable.Range(1, 20).Select(Prize)]))),
            Row(
                IconButton(Icons.Home, "Home"),
                IconButton(Icons.Cart, "Shop"),
                IconButton(Icons.Levels, "Levels"),
                IconButton(Icons.Settings, "Options"))),
    };

    /// <summary>
    /// The call needs its "Widgets." in front: inside this class the plain name Card means this
    /// very method, which takes no arguments.
    /// </summary>
    [Template("Gallery/Card")]
    public static SceneObject Card() => Widgets.Card(760, 640,
        Title("Welcome back!"),
        Text("Your ships earned while you were away"),
        Row(Picture(Icons.Coin), Caption("48.2k", 72)),
        Row(Button("Collect"), MainButton("Twice", Icons.Film)),
        CloseButton());

    /// <summary>
    /// Null makes an empty slot, as in the last cell of the page's grid.
    /// </summary>
    static SceneObject Thing(Picture? icon) => Slot(icon is null ? null : Picture(icon, 90));

    static SceneObject Prize(int number) =>
        Slot(Picture(Icons.Star, 72), Text($"Prize {number}").Left(), Button($"Take {number}").Size(200, 96).Grows(0, 0));
}
