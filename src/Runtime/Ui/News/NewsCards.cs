/*
 * Builds the cards for two windows: the news of a version, and the choice between the server's
 * progress and the local one. Each template creates its widgets, hands the labels and buttons to
 * the window component and returns component and card in one object. For the choice, Progress runs
 * once for each side and fills that side's DataView, with Value adding the labels to it.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>What the game has to tell or to ask of its own accord.</summary>
public static class NewsCards
{
    const float Half = 400;

    static readonly Picture present = new Sketch()
        .Solid(Sketch.Box(16, 44, 68, 46, 7), 0x4FBDF5)
        .Solid(Sketch.Box(10, 32, 80, 19, 7), 0x7AD0FA, shade: 4)
        .Solid("M42 32H58V90H42Z", 0xFF7A8A, shade: 4)
        .Solid("M50 32C28 33 16 15 28 10C39 6 47 20 50 32C53 20 61 6 72 10C84 15 72 33 50 32Z", 0xFF7A8A, shade: 3)
        .Light("M24 58V76")
        .ToPicture("present");

    [Template("UI/Parts/Common/UpdateInfo")]
    static SceneObject NewVersion()
    {
        // Caption and message start empty, because WindowUpdates fills them from the keys in its
        // request whenever it is shown.
        var card = Card(840, 0,
            Title("").As(out Label caption),
            Picture(present, 240),
            Text("").As(out Label message),
            MainButton("news_ok", Icons.Check).As(out Button ok));
        return new()
        {
            new WindowUpdates { Pages = { Page.UpdateInfo }, CaptionText = caption, MessageText = message, OkButton = ok },
            card,
        };
    }

    [Template("UI/Parts/Common/ServerData")]
    static SceneObject ServerData()
    {
        // Created before the card, since Progress puts buttons, marks, labels and icons into its
        // views and lists.
        var window = new WindowServerData { Pages = { Page.ServerData }, EnableEsc = false };
        var card = Card(960, 0,
            Title("progress_title"),
            Text("progress_text"),
            Row(
                Progress("progress_server", Icons.Globe, window, window.ServerView),
                Progress("progress_local", Icons.Home, window, window.LocalView)));
        return new() { window, card };
    }

    static SceneObject Progress(string key, Picture icon, WindowServerData window, DataView view)
    {
        // DataView.Set pairs values with labels by position, so the order of these calls matters:
        // the first value goes to the line without an icon, the second beside the star, the third
        // beside the gem.
        var name = Value(null, view);
        var (level, hard) = (Value(Icons.Star, view), Value(Icons.Gem, view));
        // The gem is the initial picture; with an account present, WindowServerData puts the icon
        // of its hard currency here.
        window.HardIcons.Add(hard.GetBelow<Image>(alsoInactive: true)!);
        var further = Row(Picture(Icons.Trophy, 48), Caption("progress_further", 36));
        var card = Column(
            Picture(icon, 120),
            Text(key, 36),
            name,
            Row(level, hard),
            // Both buttons stand at one level, with the mark or without.
            new SceneObject("Mark") { further.At(Spot.Middle) }.Size(200, 56),
            Spacer(),
            Button("progress_take").As(out Button take));
        (view.Button, view.Mark) = (take, further);
        // Neither looks like the better choice for its longer name.
        return Slot(card.Grows()).Size(Half, -1).Grows();
    }

    // What a server says is shown as it is.
    static SceneObject Value(Picture? icon, DataView view)
    {
        var value = Caption("", 44).As(out Label label);
        label.IsPlain = true;
        view.DataTexts.Add(label);
        return icon is null ? value : Row(Picture(icon, 56), value);
    }
}
