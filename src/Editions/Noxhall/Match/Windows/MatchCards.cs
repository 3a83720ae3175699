/*
 * Builds three match windows in code: the countdown, the question about leaving and the escape
 * chance. Each method makes the visible parts first, then a window script that holds references to
 * them, and returns one object with both. The scripts drive the parts through these references, so
 * a part that has to change at run time must be assigned to its window here.
 */
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Noxhall;

/// <summary>What stands before, in the middle and at the end of a match.</summary>
static class MatchCards
{
    [Template("UI/Parts/Battle/Start")]
    static SceneObject Start()
    {
        var count = Caption("", 300).As(out Label number);
        // WindowStartBattleNoxhall plays Open once for each number. The longest step takes 0.4
        // seconds, so it is over before the next number comes a second later.
        var view = new QeltView
        {
            Superposition = Superposition.Break,
            Sets = { new QeltAnimation(Open).Fade(1, 0.1f, from: 0).Scale(1, 0.4f, from: 1.8f, ease: Ease.OutBack) },
        };
        var window = new WindowStartBattleNoxhall
        {
            Pages = { Page.StartBattle },
            EnableEsc = false,
            PageOnClose = Page.None,
            CounterText = number,
            ViewCounter = view,
        };
        var words = Caption("", 64).As(out Label message);
        var keys = Caption("", 58).As(out Label lesson);
        lesson.Tint = Theme.Amber;
        (window.MessageText, window.Keys) = (message, lesson);
        return new SceneObject
        {
            window,
            Edges(
                words.At(Spot.Middle, 0, -200),
                keys.At(Spot.Middle, 0, -290),
                count.With(view).With(new CanvasGroup()).At(Spot.Middle, 0, 250)),
        }.Filling();
    }

    [Template("UI/Parts/Battle/Exit")]
    static SceneObject Exit()
    {
        // The window below takes the Button component out of each, so both have to be objects that
        // carry one.
        SceneObject leave = Button("exit_leave").Named("Leave"), stay = MainButton("exit_stay").Named("Stay").With(new EnterKey());
        var window = new WindowExitBattle
        {
            Pages = { Page.ExitMenu },
            PageOnClose = Page.GameMode,
            ToHangarButton = leave.Get<Button>()!,
            HideButton = stay.Get<Button>()!,
        };
        return new()
        {
            window, new Canvas { Order = CanvasOrder.Questions },
            Card(860, 0, Title("exit_match"), Text("exit_match_text"), Row(leave, stay)),
        };
    }

    [Template("UI/Parts/Battle/Chance")]
    static SceneObject Chance()
    {
        // The bar and the captions share this width; the panel is 90 wider, which leaves 45 on
        // each side.
        const float width = 820;
        var bar = new SceneObject("Bar") { new Box { Look = new(GameLooks.Deep) { Radius = 24 } } }.Put(0, -10, width, 60);
        var fill = new Image { Picture = strip, FillDirection = FillDirection.Right, FillAmount = 0, Tint = Theme.Amber };
        bar.Add(new SceneObject("Fill") { fill }.Filling(6));
        // The mark is anchored to the left edge of the bar, because WindowEscapeChance sets its X
        // as a distance from there. At 92 high it stands out 16 above and below the bar of 60.
        var mark = new SceneObject("Mark") { new Box { Look = new(GameLooks.Green) { Radius = 6 }, IsSolid = false } }.Put(0, 0, 12, 92);
        var text = Caption("", 48).As(out Label value).Put(0, 74, 160, 60);
        (mark.Rect!.AnchorMin, mark.Rect.AnchorMax) = (new(0, 0.5f), new(0, 0.5f));
        // As a child of the mark, the percentage moves along with it.
        mark.Add(text);
        bar.Add(mark);
        var window = new WindowEscapeChance
        {
            Pages = { Page.EscapeChance },
            EnableEsc = false,
            PageOnClose = Page.None,
            ViewPanel = GameLooks.Panel(),
            FillBgr = bar.Rect!,
            Fill = fill,
            Val = value,
            Target = mark.Rect,
        };
        return new SceneObject
        {
            window,
            new SceneObject("Panel")
            {
                window.ViewPanel, new CanvasGroup(), new Box { Look = GameLooks.Plate },
                Caption("game_chance", 48).Put(0, 118, width, 70),
                Caption("game_chance_mark", 36).Put(0, -108, width, 54),
                bar,
            }.Put(0, -200, width + 90, 330),
        }.Filling();
    }

    /// <summary>
    /// Drawn in white, so that the tint of the image gives the colour.
    /// </summary>
    static readonly Picture strip = new Sketch(800, 48).Flat(Sketch.Box(0, 0, 800, 48, 20), 0xFFFFFF).ToPicture("chance");
}
