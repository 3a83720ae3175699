/*
 * Tells Changes where canvases in the world make a picture out of date, and paints them on a
 * stage. Show walks the list that Tell last made, so Tell has to run first.
 */
namespace Fairground.Engine;

/// <summary>The canvases that stand in the world, and where they stood in the last picture.</summary>
sealed class WorldSheets
{
    readonly List<(Canvas Canvas, Bounds Place)> shown = [];

    public void Tell(Changes changes)
    {
        foreach (var (canvas, place) in shown)
        {
            // Old places are reported before the list is cleared, as nothing else here remembers
            // them.
            if (!canvas.IsSheet || !canvas.Painting.IsShown || PlaceOf(canvas) != place)
                changes.Add(place);
        }
        shown.Clear();
        foreach (var canvas in Canvases.Sheets)
        {
            if (canvas.Root.Place != CanvasPlace.World)
                continue;
            var place = PlaceOf(canvas);
            shown.Add((canvas, place));
            if (!canvas.Painting.IsShown)
                changes.Add(place);
        }
    }

    public void Show(Stage stage, LayerMask layers)
    {
        foreach (var (canvas, _) in shown)
        {
            if (layers.Has(canvas.Object.Layer))
                stage.Paint(canvas.Painting, canvas.ToWorld);
        }
    }

    // Shadows and texts may stand out a bit.
    static Bounds PlaceOf(Canvas canvas)
    {
        var sheet = canvas.Root.Rect;
        // A sheet of 300 by 400 grows by 50. This happens before the transform, so the margin
        // scales with the canvas.
        var (local, margin) = (sheet.Local, sheet.Size.Length() / 10);
        return new Bounds(new(local.Position, 0), new(local.Right, local.Top, 0)).Grow(margin).Transform(sheet.Matrix);
    }
}
