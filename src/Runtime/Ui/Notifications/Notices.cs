/*
 * Builds the scene objects through which the game tells its player something: two passing pills,
 * the strip for failed saving, and two cards with a button. Each template method lays out its
 * widgets, catches those that change with As(out ...), and hands them to the component that drives
 * them later, such as PanelWarning or WindowWarning. That component sits on the root, while what
 * it shows and hides lies below. Layer and Pill hold what the two pills have in common, and Gently
 * the animation of the warning line and the strip.
 */
using System.Numerics;
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>How a game speaks to its player in passing. None of it keeps a finger from the game.</summary>
static class Notices
{
    const string Folder = "UI/Parts/Common";

    const float LongestLine = 640;
    const float TwoLines = 104;

    static UiLook Look => UiLook.Current;

    /// <summary>
    /// PanelWarning and SavingNotice ask for these states by name, with Play("Open") and
    /// Fire("Close"), so the names must stay. Closing ends with the object switched off, which is
    /// why both switch it on again before they play "Open".
    /// </summary>
    static AnimatorStates Gently => new()
    {
        new AnimatorState("Open").Fade(1, 0.2f, from: 0).Scale(1, 0.3f, from: 0.9f, Ease.OutCubic),
        new AnimatorState("Close").Fade(0, 0.25f).Calls(static line => line.Object.Active = false),
    };

    [Template($"{Folder}/Notifications")]
    static SceneObject Toasts()
    {
        var toast = Pill(Look.Panel, Picture(null, 88).As(out Image icon), Text("", 40).As(out Label text));
        // Two empty places mark where the toast starts and ends: 150 - (-200) puts the end 350
        // units below the start.
        var (start, end) = (Place(-200), Place(150));
        toast.At(Spot.Top);
        return Layer(
            new GameInformerPanel { Root = toast.Rect, Image = icon, Text = text, StartPosition = start.Rect, EndPosition = end.Rect },
            start, end, toast);
    }

    [Template($"{Folder}/WarningLine")]
    static SceneObject Line()
    {
        var line = Pill(Look.Sunken, Picture(Icons.Attention, 64), Text("", 40).As(out Label text));
        line.Add(new Animator { States = Gently, IsUnscaled = true });
        line.At(Spot.Bottom);
        (line.Rect!.AnchorMin, line.Rect.AnchorMax) = (new Vector2(0.5f, 0.2f), new Vector2(0.5f, 0.2f));
        // SelfRect is the pill and not the layer: PanelWarning switches it off on waking, and must
        // itself stay active to show the next warning.
        return Layer(new PanelWarning { SelfRect = line.Rect, WarningText = text }, line);
    }

    /// <summary>In the margin that every screen keeps free at its edges: it may stay for long, and covers nothing.</summary>
    [Template("SystemInstantiator/SavingNotice")]
    static SceneObject Saving()
    {
        var text = new Label { Key = "saving_fails", FontSize = 26, Weight = FontWeight.Bold, Tint = Color.White };
        // SavingNotice looks for the animator on this very object, and does nothing without one.
        var strip = new SceneObject("Strip")
        {
            new Plain { Top = Look.Deep, Bottom = Look.Deep },
            new CanvasGroup(),
            new Animator { States = Gently, IsUnscaled = true },
            new SceneObject("Text") { text }.Filling(),
        }.At(Spot.Bottom);
        (strip.Rect!.AnchorMin, strip.Rect.AnchorMax, strip.Rect.SizeDelta) = (Vector2.Zero, Vector2.UnitX, new Vector2(0, Look.Margin));
        return new()
        {
            new SavingNotice { Line = strip.Rect },
            new Canvas { Order = CanvasOrder.Notices },
            new CanvasGroup { LetsPointerThrough = true },
            new SceneObject("Inside") { new SafeArea(), strip },
        };
    }

    [Template("SystemInstantiator/DamageNotice")]
    static SceneObject Damage()
    {
        var card = Card(760, 0,
            Title("damage_title"),
            Text("").Named("What").As(out Label text),
            MainButton("warning_ok").With(new EnterKey { Keys = { Key.Escape } }).Runs<DamageNotice>(static notice => notice.Close()));
        return new()
        {
            new DamageNotice { Card = card, Text = text },
            new Canvas { Order = CanvasOrder.Notices },
            card,
        };
    }

    [Template($"{Folder}/Warning")]
    static SceneObject Window()
    {
        var card = Card(720, 0,
            Title("").Named("Header").As(out Label header),
            Picture(null, 160).As(out Image icon),
            Text("").Named("Message").As(out Label text),
            MainButton("warning_ok").As(out Button ok));
        var around = new Button();
        // Card has to bring a child named "Dim", else this throws. A click on it closes the
        // warning just as the OK button does.
        card.Child("Dim")!.Add(around);
        return new()
        {
            new WindowWarning
            {
                PageOnClose = Page.None,
                Header = header,
                Icon = icon,
                WarningText = text,
                AceptButtonText = ok.GetBelow<Label>(alsoInactive: true),
                OkButton = ok,
                MissKlickButton = around,
            },
            new Canvas { Order = CanvasOrder.Notices },
            card,
        };
    }

    static SceneObject Layer(Component panel, params SceneObject[] parts) => new SceneObject
    {
        panel, new Canvas { Order = CanvasOrder.Notices }, new CanvasGroup { LetsPointerThrough = true }, Edges(parts),
    }.Filling();

    /// <summary>
    /// As wide as its text, which goes on in a second line before it comes near the edges. Below two lines an announcement has its place.
    /// </summary>
    static SceneObject Pill(UiSurface surface, SceneObject icon, SceneObject text)
    {
        // A copy, so the box that belongs to the look keeps its own radius.
        var box = surface.Box! with { Radius = float.MaxValue };
        var pill = Row(icon, text.AtMost(LongestLine, TwoLines)).With(new Box { Look = box }).With(new CanvasGroup());
        // The lip takes room at the bottom, so it is added there: with a Lip of 6 the padding is
        // 20 above and 26 below.
        pill.Padded(new(36, 20, 56, 20 + box.Lip));
        var label = text.Get<Label>()!;
        (label.Tint, label.Look, label.Weight, label.Align) = (surface.Text, surface.Lettering, FontWeight.Bold, TextAlign.Left);
        return pill.Named("Pill");
    }

    static SceneObject Place(float below) => new SceneObject("Place").At(Spot.Top, 0, below);
}
