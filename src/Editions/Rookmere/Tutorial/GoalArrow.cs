using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Leads a newcomer to what his lesson asks for: at the edge of the screen, and right over the thing once he sees it.</summary>
public sealed class GoalArrow : EdgeArrow
{
    const float Lift = 150, Hop = 18, HopsPerSecond = 1.6f;

    static readonly Color toGun = Color.Hex(0xFFC52E), toCar = Color.Hex(0xFF5D7A);

    protected override void OnLateUpdate()
    {
        var goal = TutorialSystem.Goal;
        DirectionalArrow.Object.Active = goal is not null && MainCamera is not null;
        if (goal is null || MainCamera is not { } view)
            return;
        DirectionalArrow.Tint = goal.Object.Get<CarComponent>() is null ? toGun : toCar;
        var (place, isAway) = PointTo(goal.Position, view, Lift);
        var hop = Hop * MathF.Abs(MathF.Sin((float)Time.Now * MathF.PI * HopsPerSecond));
        Transform.LocalScale = new Vector3(1 + hop / 200);
        if (isAway)
            return;
        Rotator.LocalEulerAngles = new(0, 0, 180);
        Rect.AnchoredPosition = place + new Vector2(0, hop);
    }

    public static SceneObject Make()
    {
        var pointer = HudCards.Pointer(120, out var arrow);
        return pointer.With(new GoalArrow { DirectionalArrow = arrow, Rotator = arrow.Rect, Margin = new(150) });
    }
}
