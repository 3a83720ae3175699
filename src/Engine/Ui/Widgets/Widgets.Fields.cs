/*
 * Builds a one-line text field from a mask with the hint and the written text inside, and connects
 * them to a TextField component. Mark makes the caret and the selection, which lie below the
 * written text's object and so move along with it.
 */
using System.Numerics;

namespace Fairground.Engine;

partial class Widgets
{
    const float CaretWidth = 5;

    /// <summary>A line of text that the player writes. The key names what belongs there while it is empty.</summary>
    public static SceneObject Field(string key, int limit = 0)
    {
        var (caret, selection) = (Mark("Caret", Look.Active), Mark("Selection", Look.Active.WithAlpha(0.35f)));
        var written = new Label { IsPlain = true, Tint = Look.Slot.Text, FontSize = 44, Align = TextAlign.Left };
        var text = new SceneObject("Written") { written, selection, caret }.Filling();
        // With the pivot at the left edge, a change of width leaves the text's beginning where it
        // is.
        text.Rect!.Pivot = new Vector2(0, 0.5f);
        var faint = Look.Slot.Text.WithAlpha(0.5f);
        var wanted = new Label { Key = key, Tint = faint, FontSize = 44, SmallestSize = 28, Align = TextAlign.Left };
        var hint = new SceneObject("Hint") { wanted }.Filling();
        var inside = new SceneObject("Inside") { new Mask(), hint, text };
        // Longer text is cut here, 24 units inside the box's edges.
        inside.Rect!.Stretch(24);
        return new SceneObject(key)
        {
            new TextField { Limit = limit, Label = written, Placeholder = hint, Caret = caret.Rect, Selection = selection.Rect },
            new Box { Look = Look.Slot.Box! },
            new FocusMotion { Idle = Look.Slot.Box, Focused = Look.Slot.Box! with { Border = 6, BorderColor = Look.Active } },
            inside,
        }.Size(480, Touchable + 8).AtLeast(240, Touchable).Grows(1, 0);
    }

    static SceneObject Mark(string name, Color color)
    {
        var mark = new SceneObject(name) { new Plain { Tint = color } };
        (mark.Rect!.AnchorMax, mark.Rect.AnchorMin, mark.Rect.Pivot) = (new Vector2(0, 1), Vector2.Zero, new Vector2(0, 0.5f));
        // The anchors already span the parent's height, so 0 adds nothing to it; only the width is
        // fixed.
        mark.Rect.SizeDelta = new Vector2(CaretWidth, 0);
        return mark;
    }
}
