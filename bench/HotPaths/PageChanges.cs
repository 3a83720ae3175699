/*
 * Times the change from one page to the next in a hub with 20 windows, each with a list of 20
 * offers. Measure builds them under one canvas and plays a frame before the timing starts; each
 * round then requests the next page and plays one frame.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Bench;

/// <summary>A window that comes late is felt at once. As many as in a large game's menu hear of each new page.</summary>
static class PageChanges
{
    const int Windows = 20;
    const int MostRounds = 100;

    public static double Measure(int rounds)
    {
        Game.Reset();
        var hub = new UIMain { PathToLoading = "", PathToBase = "None", PathToCommon = "None" };
        Scenes.Main.Add(new SceneObject("Canvas") { new Canvas(), hub, Enumerable.Range(0, Windows).Select(Window) });
        Rounds.PlayFrame();
        var next = 0;
        // With 100 rounds, Rounds.Time runs the action 200 times, as the warm-up takes as many
        // again, so each window has its turn ten times.
        return Rounds.Time(Math.Min(rounds, MostRounds), () =>
        {
            hub.Reaction(Message.RequestPage, PageOf(next++ % Windows));
            Rounds.PlayFrame();
        });
    }

    static Page PageOf(int window) => Page.Main + window;

    static SceneObject Window(int number) => new($"{PageOf(number)}")
    {
        new WindowBase { Pages = { PageOf(number) } },
        Card(800, 1200,
            Title("Shop"),
            Text("What is to be had here today."),
            List([.. Enumerable.Range(1, 20).Select(Offer)]),
            CloseButton()),
    };

    static SceneObject Offer(int number) =>
        Slot(Picture(Icons.Gem), Text($"{number} gems").Left(), Button($"{number * 50}", Icons.Coin));
}
