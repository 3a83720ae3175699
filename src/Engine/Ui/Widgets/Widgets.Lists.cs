using System.Numerics;

namespace Fairground.Engine;

partial class Widgets
{
    /// <summary>Rows to scroll through. Further ones go below its <see cref="ScrollView.Content"/>.</summary>
    public static SceneObject List(params SceneObject?[] rows)
    {
        var content = Column(rows).Named("Rows").Padded(new(0, 8, 28, 16));
        content.Get<ContentFitter>()!.FitsWidth = false;
        var rect = content.Rect!;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.SizeDelta) = (new Vector2(0, 1), Vector2.One, new Vector2(0.5f, 1), Vector2.Zero);
        var view = new ScrollView { Content = rect };
        return new SceneObject("List")
        {
            view,
            new Mask(),
            new Plain { Top = Color.Clear, Bottom = Color.Clear, IsSolid = true },
            content,
            new SceneObject("Fade") { new ScrollFade { View = view } }.Filling(),
            new SceneObject("Mark") { new ScrollMark { View = view, Tint = Look.Ink.WithAlpha(0.35f) } }.Filling(),
        }.Size(600, 280).AtLeast(200, 200).Grows();
    }
}
