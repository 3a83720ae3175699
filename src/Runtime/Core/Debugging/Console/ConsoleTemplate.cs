/*
 * Builds the console piece by piece from rects, boxes and labels, without the layout widgets.
 * Console puts RealtimeConsole above a closed panel; Panel makes the history and hint windows and
 * takes the command row from CommandRow. The labels and the text field are made before the tree,
 * because ConsolePanel needs references to the same objects that are placed in it. Between and
 * Filling do the placing for all of them.
 */
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The console lies over the upper quarter of the window. All lengths are in pixels.</summary>
static class ConsoleTemplate
{
    const float Margin = 5;
    const float RowHeight = 30;
    /// <summary>
    /// The command field leaves room for two buttons of this width, each with a margin: 2 * (95 +
    /// 5) = 200 pixels.
    /// </summary>
    const float ButtonWidth = 95;
    const int AboveEverything = 10_000;

    static readonly Color edge = Color.Hex(0x5B6478);
    static readonly BoxLook window = new(Color.Hex(0x10131C, 0.9f)) { Radius = 6, Border = 1, BorderColor = edge };
    static readonly BoxLook field = new(Color.Hex(0x05070C)) { Radius = 4, Border = 1, BorderColor = edge };
    static readonly BoxLook button = new(Color.Hex(0x4A566E), Color.Hex(0x38425A)) { Radius = 4, Lip = 2 };

    [Template("SystemInstantiator/Console")]
    static SceneObject Console()
    {
        var panel = Panel();
        // Closed at first, as IsOpen says. RealtimeConsole is outside the panel, so it still runs
        // and can open it.
        panel.Active = false;
        return [new RealtimeConsole { Panel = panel }, panel];
    }

    static SceneObject Panel()
    {
        var lines = Text("", VerticalAlign.Bottom);
        var hints = Text("", VerticalAlign.Top);
        var (row, command) = CommandRow();
        // Its upper edge is 40 pixels below three quarters of the height, just where the history
        // window ends (-35 - 5).
        var hintWindow = new SceneObject("hints")
        {
            Between(new(0, 0.75f), new(0, 0.75f), new(15, -140), new(15, -40)),
            new Box { Look = window },
            Filling("title", Text("HINTS", VerticalAlign.Top), Margin, Margin),
            Filling("words", hints, Margin + 20, Margin),
        };
        // The history keeps 25 pixels free above for the title and 40 below: the row reaches from
        // 5 to 35, and 5 remain as a gap.
        return new("panel")
        {
            new Canvas { Order = AboveEverything },
            new ConsolePanel { Lines = lines, Command = command, HintWindow = hintWindow, Hints = hints },
            new SceneObject("window")
            {
                Between(new(0, 0.75f), Vector2.One, new(Margin, -35 - Margin), new(-Margin, -Margin)),
                new Box { Look = window },
                Filling("title", Text("Realtime Console 0.1", VerticalAlign.Top), Margin, Margin),
                Filling("lines", lines, Margin + 20, RowHeight + 2 * Margin),
                row,
            },
            hintWindow,
        };
    }

    /// <summary>
    /// Returns the field along with the row, since ConsolePanel listens to it and writes the
    /// completed command back.
    /// </summary>
    static (SceneObject Row, TextField Command) CommandRow()
    {
        var label = Text("", VerticalAlign.Middle);
        var (caret, selection) = (Mark(Color.White), Mark(edge));
        var command = new TextField { Label = label, Caret = caret.Rect, Selection = selection.Rect };
        // The label and both marks lie in a strip 4000 pixels wide behind a mask, so that a long
        // command is cut at the field's edge instead of being fitted into it.
        SceneObject row = new("row")
        {
            Between(Vector2.Zero, Vector2.UnitX, new(Margin), new(-Margin, Margin + RowHeight)),
            new SceneObject("command")
            {
                Between(Vector2.Zero, Vector2.One, Vector2.Zero, new(-2 * (ButtonWidth + Margin), 0)),
                new Box { Look = field },
                command,
                new SceneObject("text")
                {
                    Between(Vector2.Zero, Vector2.One, new(2 * Margin, Margin), new(-Margin)),
                    new Mask(),
                    new SceneObject { Between(Vector2.Zero, Vector2.UnitY, Vector2.Zero, new(4000, 0)), label, selection, caret },
                },
            },
            Button("Send", 1, console => console.Run()),
            Button("Close", 0, console => console.Switch()),
        };
        return (row, command);
    }

    /// <summary>
    /// The action receives its console at the click, because none exists yet when the buttons are
    /// built.
    /// </summary>
    static SceneObject Button(string text, int placeFromRight, Action<RealtimeConsole> action)
    {
        // Place 0 spans -95 to 0 from the right edge and place 1 spans -195 to -100, which leaves
        // a margin between them and another before the field, which ends at -200.
        var right = -placeFromRight * (ButtonWidth + Margin);
        var pressed = new Button();
        pressed.Clicked.Runs(action);
        var label = Text(text, VerticalAlign.Middle);
        label.Align = TextAlign.Center;
        return new(text)
        {
            Between(Vector2.UnitX, Vector2.One, new(right - ButtonWidth, 0), new(right, 0)),
            new Box { Look = button },
            pressed,
            Filling("label", label, 0, 0),
        };
    }

    /// <summary>
    /// ConsolePanel works out from the same font size how many lines fit the window; another size
    /// here would make that count wrong.
    /// </summary>
    static Label Text(string text, VerticalAlign place) =>
        new() { Text = text, FontSize = ConsolePanel.FontSize, Align = TextAlign.Left, VerticalAlign = place };

    // The caret or the selection of the command.
    static SceneObject Mark(Color color) =>
    [
        new RectTransform { AnchorMin = Vector2.Zero, AnchorMax = Vector2.UnitY, Pivot = Vector2.Zero, SizeDelta = new(2, 0) },
        new Plain { Top = color, Bottom = color },
    ];

    /// <summary>
    /// Top and bottom are distances inwards from the parent's edges, hence the minus for the top.
    /// The mask sits around the label's own object and cuts off text that does not fit.
    /// </summary>
    static SceneObject Filling(string name, Label label, float top, float bottom) => new(name)
    {
        Between(Vector2.Zero, Vector2.One, new(2 * Margin, bottom), new(-2 * Margin, -top)),
        new Mask(),
        new SceneObject { Between(Vector2.Zero, Vector2.One, Vector2.Zero, Vector2.Zero), label },
    };

    /// <summary>
    /// Offsets count from the anchors: the first for the lower left corner, the second for the
    /// upper right. Where the anchors coincide, the difference of the offsets is the size.
    /// </summary>
    static RectTransform Between(Vector2 anchorMin, Vector2 anchorMax, Vector2 offsetMin, Vector2 offsetMax) =>
        new() { AnchorMin = anchorMin, AnchorMax = anchorMax, Pivot = Vector2.UnitY, OffsetMin = offsetMin, OffsetMax = offsetMax };
}
