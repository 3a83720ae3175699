/*
 * Walks the gallery's windows by mouse, finger and back key and checks which page the hub stands
 * on afterwards. The constructor enters the gallery with a new game and Dispose ends it, so each
 * test has a game of its own. A test acts, lets game time run so that a window can open or close,
 * and then reads Present or the labels in the scene.
 */
using Fairground.Runtime;

namespace Fairground.Gallery;

/// <summary>Goes through all windows as a player does.</summary>
public sealed class VisitTests : IDisposable
{
    readonly TestGame game = new();

    public VisitTests() => GalleryGame.Enter(game);

    /// <summary>
    /// An exhibit without a Leave path has nothing to press, so it is left out here; the label test
    /// below opens it all the same.
    /// </summary>
    public static TheoryData<string> Names => [.. GalleryGame.Exhibits.Where(exhibit => exhibit.Leave is not null).Select(exhibit => exhibit.Name)];

    static Page Present => BehaviourBase.UI!.CurrentPage;

    public void Dispose() => game.Dispose();

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_window_opens_and_closes_by_mouse_and_by_finger_and_by_the_back_key(string name)
    {
        var exhibit = GalleryGame.Exhibits.Single(known => known.Name == name);
        List<(string Way, Action<string> Press)> ways = [("mouse", game.Click), ("finger", game.Tap)];
        // A window that wants an answer isn't tried with the back key. For the others Escape is
        // pressed whatever the path, after opening by mouse.
        if (!exhibit.WantsAnswer)
            ways.Add(("back key", path => game.Press(Key.Escape)));
        foreach (var (way, press) in ways)
        {
            if (way == "finger")
                game.Tap($"to {name}");
            else
                game.Click($"to {name}");
            game.Seconds(1);
            Assert.True(Present != Page.Base, $"{name} doesn't open by {way}.");
            press(exhibit.Leave!);
            game.Seconds(1);
            Assert.True(Present == Page.Base, $"{name} doesn't close by {way}: the page is {Present}.");
        }
    }

    [Fact]
    public void Every_label_follows_the_language()
    {
        // A text that reads the same in both languages could not be told from an untranslated one,
        // so it isn't searched for.
        var texts = ((Localization)BehaviourBase.Localizator!).LocalizedItems.Values
            .Select(item => (English: item.LocalizedValues[SystemLanguage.English].Value, Russian: item.LocalizedValues[SystemLanguage.Russian].Value))
            .Where(text => text.English != text.Russian).Select(text => text.English).ToHashSet();
        BehaviourBase.Localizator.SetSystemLanguage(SystemLanguage.Russian);
        var left = new HashSet<string>();
        foreach (var exhibit in GalleryGame.Exhibits)
        {
            exhibit.Open();
            game.Seconds(0.5);
            left.UnionWith(Scenes.All<Label>().Select(label => label.Text).Where(texts.Contains).Select(text => $"{exhibit.Name}: {text}"));
        }
        Assert.Empty(left);
    }

    [Fact]
    public void What_wants_to_pop_up_waits_for_its_turn()
    {
        foreach (var (priority, page) in new[] { (0, Page.VIP), (10, Page.UpdateInfo), (9, Page.RateUs) })
            BehaviourBase.EventsQueue!.AddToQueue(StaticType.UI, Message.RequestPage, immediate: false, priority, page, "label_version_caption");
        // The three wait in the queue until Base is asked for. The larger number goes first, so
        // the order is 10, 9, 0, and leaving one page lets the next one in.
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Seconds(0.5);
        var seen = new List<Page>();
        foreach (var leave in (string[])["news_ok", "offer_later", "VIP/Close"])
        {
            seen.Add(Present);
            game.Click(leave);
            game.Seconds(0.5);
        }
        Assert.Equal([Page.UpdateInfo, Page.RateUs, Page.VIP, Page.Base], seen.Append(Present));
    }
}
