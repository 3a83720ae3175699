/*
 * Builds the looks of the tasks: the window with today's list, the notice that drops in from the
 * top, and the single row that stands for one task. Each method makes the visible parts first and
 * then hands them to the component that fills them, so a part left out here would be missing
 * there. Done calls Item directly, so a change to the row shows in the notice too. The animation
 * names come from the static using.
 */
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Noxhall;

static class TaskCards
{
    [Template("UI/Parts/Base/Tasks")]
    static SceneObject Tasks()
    {
        // Rows starts empty and is handed to the window as the parent for its items; the timer's
        // caption is likewise blank until it is written.
        var (rows, refresh) = (Column().Named("Rows").Spaced(10), Button("tasks_refresh", Icons.Restart).Named("Refresh"));
        var card = Card(1060, 0, Title("tasks_title"), rows, Row(Caption("", 36).As(out Label timer), Spacer(), refresh), CloseButton());
        return new()
        {
            new WindowQuestsNoxhall { Pages = { Page.Quests }, ItemsParent = rows, Timer = timer, ButtonRefresh = refresh.Get<Button>()! },
            card,
        };
    }

    [Template("UI/Parts/Base/TaskDone")]
    static SceneObject Done()
    {
        var row = Row();
        var alert = new QeltView
        {
            Superposition = Superposition.Break,
            Sets =
            {
                new QeltAnimation(Open)
                    .Fade(1, 0.2f, from: 0)
                    .Move(new(0, -300), 0.35f, from: new(0, 120), ease: Ease.OutBack)
                    .Fade(1, 2.4f),
                new QeltAnimation(Close).Fade(0, 0.3f),
            },
        };
        var item = Item();
        // Starts wholly transparent, so the notice can't be seen before it is opened.
        var line = new CanvasGroup { Alpha = 0, LetsPointerThrough = true };
        row = new SceneObject("Alert") { alert, line, new Button(), item.At(Spot.Middle) }.Size(980, 116);
        // Both anchors lie at the middle of the upper edge, so the heights in the animation are
        // measured from the top of the window, whatever its size.
        row.Rect!.AnchorMin = row.Rect.AnchorMax = new(0.5f, 1);
        var window = new WindowQuestsAlertNoxhall
        {
            EnableEsc = false,
            Pages = { Page.Base, Page.UnitInfo },
            QuestItem = item.Get<ItemQuestNoxhall>()!,
            ViewItem = alert,
            Line = line,
            Button = row.Get<Button>()!,
        };
        return new SceneObject { window, new Canvas { Order = CanvasOrder.Notices }, row }.Filling();
    }

    [Template("UI/Items/ItemType/ItemQuest")]
    static SceneObject Item()
    {
        var bar = new BarGauge
        {
            Track = new(GameLooks.Deep) { Radius = 11, Border = 2, BorderColor = GameLooks.Blue },
            Fill = new(Theme.Amber.Lighter(0.2f), Theme.Amber) { Radius = 8 },
        };
        // Of take, skip and the check mark at most one is shown after ItemQuestNoxhall.UpdateUI:
        // they belong to the states completed, started and collected. That is why they can share
        // the end of the row.
        var take = MainButton("tasks_take").Named("Take").Size(190, 84).AtLeast(170, 84);
        // A film brings another task, not this one's reward.
        var skip = IconButton(Icons.Film).Named("Skip").Size(84, 84).AtLeast(84, 84);
        skip.Add(Picture(Icons.Restart, 40).At(Spot.BottomRight, -4, -4));
        var done = Picture(Icons.Check, 76).Named("Done");
        var progress = Row(new SceneObject("Bar") { bar }.Size(320, 24).Grows(1, 0), Caption("", 28).As(out Label value).Size(90, 36));
        // The only part of the row that is told to grow here, so long wording gets the room that
        // buttons and reward leave over.
        var text = Column(Caption("", 32).Left().As(out Label words), progress).Grows(1, 0).Spaced(4);
        var reward = Row(Picture(null, 54).As(out Image coin), Caption("", 34).As(out Label amount)).Named("Reward").Spaced(6);
        var row = Row(
            Picture(null, 84).As(out Image icon), Caption("", 40).As(out Label difficulty).Size(56, 60), text, reward, take, skip, done)
            .Padded(new(20, 10)).Spaced(16);
        var item = new ItemQuestNoxhall
        {
            Icon = icon,
            Bar = bar,
            IconComplete = done,
            RewardBgr = reward,
            RewardIcon = coin,
            RewardAmount = amount,
            Value = value,
            Difficulty = difficulty,
            Text = words,
            ButtonReward = take.Get<Button>()!,
            ButtonSkip = skip.Get<Button>()!,
        };
        // The component sits on the row itself: Done fetches it from there, and its DestroySelf
        // takes the whole row along. Select is played when a reward was collected, Custom1 when
        // skip was pressed.
        return row.With(new Box { Look = GameLooks.Plate with { Radius = 24, Shadow = 0 } }).With(item)
            .With(new QeltView
            {
                Superposition = Superposition.Break,
                Sets =
                {
                    new QeltAnimation(Select).Scale(1.04f, 0.1f).Scale(1, 0.15f),
                    new QeltAnimation(Custom1).Scale(0.96f, 0.08f).Scale(1, 0.12f),
                },
            }).AtLeast(960, 106);
    }
}
