using Fairground.Engine;

namespace Fairground.Harness;

/// <summary>Something that can be seen on a canvas, in canvas units.</summary>
/// <param name="Area">What it covers; of a text, where its letters are.</param>
/// <param name="Seen">The part that no mask and no edge of the screen cuts off.</param>
/// <param name="Scale">How much larger or smaller than it was made it appears.</param>
sealed record PagePart(Component What, Rect Area, Rect Seen, float Scale)
{
    public static string NameOf(Component what) => $"{what.GetType().Name} '{PathOf(what.Object)}'";

    public override string ToString() => NameOf(What);

    public bool Hangs(PagePart below)
    {
        for (var thing = What.Object; thing is not null; thing = thing.Parent)
        {
            if (thing == below.What.Object)
                return true;
        }
        return false;
    }

    static string PathOf(SceneObject thing) =>
        thing.Parent is { } parent && parent.Get<Canvas>() is null ? $"{PathOf(parent)}/{thing.Name}" : thing.Name;
}

/// <summary>Finds all that can be seen on the screen's canvases, in drawing order.</summary>
static class PageParts
{
    public static List<PagePart> Find()
    {
        var found = new List<PagePart>();
        foreach (var sheet in Canvases.Sheets)
        {
            var paper = new Paper(sheet);
            Collect(sheet.Object, Surround.Above(sheet.Object, paper), paper, found);
        }
        return found;
    }

    static void Collect(SceneObject thing, Surround around, in Paper paper, List<PagePart> found)
    {
        var within = around.With(thing, paper);
        if (within.Alpha <= 0)
            return;
        foreach (var component in thing.Components)
        {
            if (component is Element or Control && component.IsRunning)
                found.Add(PartOf(component, within.Clip, paper));
        }
        foreach (var child in thing.Children)
        {
            if (CanvasParts.Include(child))
                Collect(child, within, paper, found);
        }
    }

    static PagePart PartOf(Component component, Rect clip, in Paper paper)
    {
        var area = component is Label label
            ? label.Written.Bounds.Transform(paper.MatrixOf(label.Transform))
            : paper.BoundsOf(component.Rect);
        return new PagePart(component, area, area.Cut(clip), component.Transform.WorldScale.X);
    }
}
