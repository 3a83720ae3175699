namespace Fairground.Valdren;

/// <summary>Fades while the hero falls, who would end behind it.</summary>
public sealed class FallingSight : UIBase
{
    /// <summary>Below the ground from which he fell.</summary>
    const float Depth = 2;

    const float Haste = 14;

    LevelValdren? level;

    CanvasGroup Group => field ??= Get<CanvasGroup>()!;

    protected override void OnUpdate()
    {
        level ??= Scenes.First<LevelValdren>();
        if (level?.Battle is not { } battle)
            return;
        var isFalling = battle.Hero.Y < battle.Course.TopNear(battle.Hero.Last) - Depth;
        Group.Alpha = Easing.Towards(Group.Alpha, isFalling ? 0 : 1, Haste);
    }
}
