/*
 * Builds the console from ready-made widgets: a window with history, command field and two
 * buttons, and a second one for hints. RealtimeConsole sits on the outer object and the panel
 * below it, where ConsolePanel and the buttons look for it.
 */
using System.Numerics;
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>The console lies over the upper quarter of the window, and over everything that a game shows there.</summary>
static class ConsoleCards
{
    static readonly BoxLook dark = new(Color.Hex(0x10131C, 0.9f)) { Radius = 16 };

    [Template("SystemInstantiator/Console")]
    static SceneObject Console()
    {
        var window = Dark(
            Lines("Realtime Console 0.1"),
            Lines("").Named("lines").As(out Label lines).AtLeast(0, 0).Grows(),
            Row(
                Field("command").As(out TextField command),
                Button("Send").Runs<RealtimeConsole>(console => console.Run()).Size(200, 104).Grows(0, 0),
                Button("Close").Runs<RealtimeConsole>(console => console.Switch()).Size(200, 104).Grows(0, 0)));
        // The anchors give this window its size, not its contents. The hint window keeps its
        // fitter, because its anchors coincide and give it none.
        window.Get<ContentFitter>()!.Enabled = false;
        Place(window, new Vector2(0, 0.72f), Vector2.One);
        var hintWindow = Dark(Lines("HINTS"), Lines("").As(out Label hints));
        // Both anchors are the history window's lower left corner, from which the hints hang down.
        Place(hintWindow, new Vector2(0, 0.72f), new Vector2(0, 0.72f));
        var panel = new SceneObject("panel")
        {
            new Canvas { Order = CanvasOrder.Console },
            new ConsolePanel { Lines = lines, Command = command, HintWindow = hintWindow, Hints = hints },
            window,
            hintWindow,
        };
        // The panel starts closed, in step with IsOpen; RealtimeConsole stays active outside it
        // and can hear the key that opens it.
        panel.Active = false;
        return [new RealtimeConsole { Panel = panel }, panel];
    }

    static SceneObject Lines(string text) => new SceneObject("text")
    {
        new Label { Text = text, FontSize = ConsolePanel.FontSize, Align = TextAlign.Left, VerticalAlign = VerticalAlign.Bottom },
    }.Grows(1, 0);

    static SceneObject Dark(params SceneObject[] parts) => Column(parts).With(new Box { Look = dark }).Padded(new(20, 12)).Spaced(12);

    static void Place(SceneObject window, Vector2 lowerLeft, Vector2 upperRight)
    {
        // The pivot is the upper left corner, so a window that grows does so to the right and
        // downwards.
        var rect = window.Rect!;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (lowerLeft, upperRight, Vector2.UnitY);
        rect.SizeDelta = rect.AnchoredPosition = Vector2.Zero;
    }
}
