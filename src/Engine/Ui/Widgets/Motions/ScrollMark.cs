using System.Numerics;

namespace Fairground.Engine;

/// <summary>Shows at the right side which part of a list is to be seen. Rows leave room for it only where there are more of them.</summary>
public sealed class ScrollMark : Element
{
    const float Width = 10;
    const float Room = 28;
    const float Shortest = 48;

    static readonly BoxLook look = new(Color.White) { Radius = float.MaxValue };

    /// <summary>Where that part begins, from 0 to 1, and how large it is.</summary>
    Vector2 shown;

    public ScrollView? View { get; set; }

    protected internal override void OnLateUpdate()
    {
        if (View is not { Content: { } content })
            return;
        Set(ref shown, new Vector2(View.Position.Y, View.Rect.Height / MathF.Max(1, content.Height)));
        if (content.Get<LayoutGroup>() is { } rows)
            rows.Padding = rows.Padding with { Right = IsNeeded ? Room : 0 };
    }

    bool IsNeeded => shown.Y is > 0 and < 1;

    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color)
    {
        if (!IsNeeded)
            return;
        var length = MathF.Max(Shortest, size.Y * shown.Y);
        var corner = new Vector2(size.X - Width, (size.Y - length) * Math.Clamp(shown.X, 0, 1));
        painting.Box(Matrix3x2.CreateTranslation(corner) * place, new Vector2(Width, length), look, color);
    }
}
