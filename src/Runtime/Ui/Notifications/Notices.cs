using System.Numerics;
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>How a game speaks to its player in passing. None of it keeps a finger from the game.</summary>
static class Notices
{
    const string Folder = "UI/Parts/Common";

    /// <summary>Over the windows, and below the curtain between two scenes.</summary>
    const int Order = 50;

    static UiLook Look => UiLook.Current;

    static AnimatorStates Gently => new()
    {
        new AnimatorState("Open").Fade(1, 0.2f, from: 0).Scale(1, 0.3f, from: 0.9f, Ease.OutCubic),
        new AnimatorState("Close").Fade(0, 0.25f).Calls(static line => line.Object.Active = false),
    };

    [Template($"{Folder}/Notifications")]
    static SceneObject Toasts()
    {
        var toast = Pill(Look.Panel, Picture(null, 88).As(out Image icon), Text("", 40).As(out Label text));
        var (start, end) = (Place(-200), Place(150));
        toast.At(Spot.Top);
        return Layer(
            new GameInformerPanel { Root = toast.Rect, Image = icon, Text = text, StartPosition = start.Rect, EndPosition = end.Rect },
            start, end, toast);
    }

    [Template($"{Folder}/WarningLine")]
    static SceneObject Line()
    {
        var line = Pill(Look.Sunken, Picture(Icons.Question, 64), Text("", 40).As(out Label text));
        line.Add(new Animator { States = Gently, IsUnscaled = true });
        line.At(Spot.Bottom);
        (line.Rect!.AnchorMin, line.Rect.AnchorMax) = (new Vector2(0.5f, 0.2f), new Vector2(0.5f, 0.2f));
        return Layer(new PanelWarning { SelfRect = line.Rect, WarningText = text }, line);
    }

    [Template($"{Folder}/Warning")]
    static SceneObject Window()
    {
        var card = Card(720, 0,
            Title("warning_title").As(out Label header),
            Picture(Icons.Lock, 160).As(out Image icon),
            Text("").As(out Label text),
            MainButton("warning_ok").As(out Button ok));
        var around = new Button();
        card.Child("Dim")!.Add(around);
        return new()
        {
            new WindowWarning
            {
                // It belongs to no page, and leads to none.
                Pages = { Page.None },
                PageOnClose = Page.None,
                Header = header,
                Icon = icon,
                WarningText = text,
                AceptButtonText = ok.GetBelow<Label>(alsoInactive: true),
                OkButton = ok,
                MissKlickButton = around,
            },
            card,
        };
    }

    static SceneObject Layer(Component panel, params SceneObject[] parts) => new SceneObject
    {
        panel, new Canvas { Order = Order }, new CanvasGroup { LetsPointerThrough = true }, Edges(parts),
    }.Filling();

    static SceneObject Pill(UiSurface surface, SceneObject icon, SceneObject text)
    {
        var pill = Row(icon, text.Grows(1, 0)).With(new Box { Look = surface.Box! with { Radius = float.MaxValue } }).With(new CanvasGroup());
        pill.Get<LineLayout>()!.Padding = new Margins(32, 16, 48, 16 + surface.Box!.Lip);
        var label = text.Get<Label>()!;
        (label.Tint, label.Look, label.Weight) = (surface.Text, surface.Lettering, FontWeight.Bold);
        return pill.Named("Pill").Size(760, 128);
    }

    static SceneObject Place(float below) => new SceneObject("Place").At(Spot.Top, 0, below);
}
