using System.Numerics;

namespace Fairground.Valdren;

/// <summary>The boss's chest: it falls where he stood, and three stars rise from it.</summary>
public sealed class Prize : Component
{
    /// <summary>Between the middles of the outer stars.</summary>
    public const float Width = 4;

    const int Stars = 3;
    const float FallHeight = 7, FirstStar = 0.75f, BetweenStars = 0.2f;

    double born;

    internal static SceneObject Make(Vector3 at)
    {
        // Before whatever grows there.
        var prize = new SceneObject("Prize", at with { Z = -1.4f }) { new Prize(), Theme.Standing("Chest", Things.GoldChest, 2.4f, 3) };
        // Behind the hero, who jumps up among them if he has won close by.
        for (var star = 0; star < Stars; star++)
            prize.Add(new SceneObject("Star") { new SpriteDrawer { Picture = Icons.Star, Height = star == 1 ? 2 : 1.6f, Order = 4 } });
        return prize;
    }

    protected override void OnStart() => born = Time.Now;

    protected override void OnLateUpdate()
    {
        var age = (float)(Time.Now - born);
        Object.ChildAt(0).Transform.LocalPosition = new(0, FallHeight * (1 - Easing.At(Ease.OutBounce, Math.Min(1, 2.4f * age))), 0);
        for (var star = 0; star < Stars; star++)
            Show(Object.ChildAt(star + 1), star - 1, age - FirstStar - star * BetweenStars);
    }

    static void Show(SceneObject star, int side, float age)
    {
        var risen = Easing.At(Ease.OutBack, Math.Clamp(2.4f * age, 0, 1));
        var place = new Vector3(Width / 2 * side, 4.6f - 0.6f * Math.Abs(side) + 0.12f * MathF.Sin(3 * age + side), -0.4f);
        star.Transform.LocalPosition = Vector3.Lerp(Vector3.UnitY, place, risen);
        star.Transform.LocalScale = new(Math.Max(0.01f, risen));
    }
}
