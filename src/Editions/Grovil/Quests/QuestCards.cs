/*
 * Builds the quest window and the single quest row as scene objects, each under its own template
 * path. Both builders make pictures, labels and buttons first and then hand them to the component
 * that works with them later: WindowQuestsGrovil for the window, ItemQuest for a row. The window
 * is built without rows; it fills them into the column it gets as ItemsParent. The start, take and
 * drop buttons hold no logic and just call a method of their component.
 */
namespace Fairground.Grovil;

static class QuestCards
{
    /// <summary>
    /// Has to equal QuestsForRainbow in WindowQuestsGrovil, which lights one star per counted quest
    /// and stops counting at nine: with eight stars the row would look full too early, and a tenth
    /// would stay faint.
    /// </summary>
    const int Checks = 9;

    /// <summary>The ground of a quest that waits for its reward to be taken, and of whatever else is chosen.</summary>
    public static BoxLook Done =>
        new(Color.Hex(0xEAF7C8), Color.Hex(0xCBEB94)) { Radius = 28, Border = 4, BorderColor = Color.Hex(0x62C24A) };

    [Template("UI/Parts/Base/Quests")]
    static SceneObject Quests()
    {
        var window = new WindowQuestsGrovil { Pages = { Page.Quests } };
        var checks = Enumerable.Range(1, Checks).Select(static number => Picture(Icons.Star, 40).Named($"Check {number}")).ToArray();
        var marks = Row(checks).Spaced(4);
        var rainbow = Slot(
            Picture(GardenIcons.Rainbow, 130),
            Column(Caption("quests_rainbow_title", 44).As(out Label title), Text("quests_rainbow_text", 30).As(out Label text), marks)
                .Grows(1, 0),
            MainButton("quests_rainbow_start")
                .Size(310, 120)
                .AtLeast(310, 96)
                .AtMost(310, 120)
                .Runs<WindowQuestsGrovil>(static quests => quests.ClaimRainbow())
                .As(out Button start));
        var places = Column().Named("Places").Grows(1, 0);
        // The window makes the pulse, but it sits on the button, so the button swells while the
        // window starts and stops it.
        start.Object.Add(window.RainbowButtonView);
        // They look over the card's edge, one at each side of the title.
        var heading = Row(
            Picture(Resources.Load<Picture>($"{YardPictures.Elements}/dog"), 64).With(window.Dog), Plates.Board("quests_title"),
            Picture(GardenIcons.Cat, 64).With(window.Cat));
        var card = Card(1040, 0, heading, places, rainbow, CloseButton());
        (window.ItemsParent, window.RainbowTitle, window.RainbowText, window.RainbowButton) = (places, title, text, start);
        // Keeps the order of the row, because the window lights the stars by their position in
        // this list.
        window.Checkers.AddRange(checks.Select(static check => check.Get<Image>()!));
        return new() { window, card };
    }

    [Template("UI/Items/ItemType/ItemQuest")]
    static SceneObject Quest()
    {
        var ground = UiLook.Current.Slot.Box!;
        // This and the waiting row below share one slot as the two faces of a quest; ItemQuest
        // gets both, so neither has to be built later.
        var task = Row(
            Picture(null, 130).As(out Image icon),
            Column(
                Text("", 34).Grows(1, 0).As(out Label text),
                Bar(0, " ").As(out BarGauge bar).As(out Label progress),
                Row(
                    Picture(Icons.Gem, 52), Caption("", 36).As(out Label gems), Picture(Icons.Star, 52),
                    Caption("", 36).As(out Label stars))).Grows(1, 0),
            Column(
                Small(MainButton("quests_take")).Runs<ItemQuest>(static quest => quest.Collect()).As(out Button take),
                Small(Button("quests_other")).Runs<ItemQuest>(static quest => quest.Drop())).Spaced(8)).Grows(1, 0);
        var waiting = Row(Picture(GardenIcons.Clock, 100), Text("quests_new", 36), Caption("", 48).As(out Label time)).Grows(1, 0);
        var row = Slot(task, waiting).AtLeast(904, 224).OnPanel().As(out Box box);
        box.Look = ground;
        return row.With(new ItemQuest
        {
            Bgr = box,
            Icon = icon,
            Text = text,
            Val1 = gems,
            Val2 = stars,
            Bar = bar,
            BarValue = progress,
            ButtonAction = take,
            Task = task,
            NewQuest = waiting,
            Time = time,
        });
    }

    /// <summary>As wide beside a short task as beside a long one.</summary>
    static SceneObject Small(SceneObject button) => button.Size(310, 96).AtLeast(310, 96).AtMost(310, 96);
}
