/*
 * Builds lists that scroll down or to the sides. List and SideList anchor their content to the
 * edge where it begins, then Scrolling wraps it with a mask and a fade. The ScrollView needs its
 * Content before that, since Scrolling adds that object as a child.
 */
using System.Numerics;

namespace Fairground.Engine;

partial class Widgets
{
    /// <summary>Rows to scroll through. Further ones go below its <see cref="ScrollView.Content"/>.</summary>
    public static SceneObject List(params SceneObject?[] rows)
    {
        var content = Column(rows).Named("Rows").Padded(new(0, 8, 0, 16));
        // The anchors set below span the view's width, so only the height still follows the rows.
        content.Get<ContentFitter>()!.FitsWidth = false;
        var rect = content.Rect!;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.SizeDelta) = (new Vector2(0, 1), Vector2.One, new Vector2(0.5f, 1), Vector2.Zero);
        var view = new ScrollView { Content = rect };
        var list = Scrolling("List", view).Size(600, 280).AtLeast(200, 200).Grows();
        list.Add(new SceneObject("Mark") { new ScrollMark { View = view, Tint = Look.Ink.WithAlpha(0.35f) } }.Filling());
        return list;
    }

    /// <summary>The same to the sides, for whatever stands in a row. It begins at the left.</summary>
    public static SceneObject SideList(SceneObject content)
    {
        var rect = content.GetOrAdd<LayoutElement>().Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.UnitY, new(0, 0.5f));
        // Here the anchors span the height instead.
        content.Get<ContentFitter>()?.FitsHeight = false;
        return Scrolling("SideList", new ScrollView { Content = rect, Horizontal = true, Vertical = false });
    }

    /// <summary>
    /// The clear Plain is solid so that the pointer also meets the list between its rows.
    /// </summary>
    static SceneObject Scrolling(string name, ScrollView view) => new(name)
    {
        view,
        new Mask(),
        new Plain { Top = Color.Clear, Bottom = Color.Clear, IsSolid = true },
        view.Content!.Object,
        new SceneObject("Fade") { new ScrollFade { View = view } }.Filling(),
    };
}
