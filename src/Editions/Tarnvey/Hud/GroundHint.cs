namespace Fairground.Tarnvey;

/// <summary>Speaks up when somebody wants to set something up where it can't stand, and leaves him a moment to read.</summary>
public sealed class GroundHint : BehaviourBase
{
    const float Haste = 16, SecondsToRead = 2;

    double shownUntil;

    CanvasGroup Group => field ??= Get<CanvasGroup>()!;

    protected override void OnUpdate()
    {
        var held = GameManager?.Current?.WeaponSwitcher?.CurrentWeapon as WeaponBehavior;
        if (held?.Weapon is SpawnerWeapon { IsAimed: true, CanUse: true } kit)
            shownUntil = kit.HasPlace ? 0 : Time.Now + SecondsToRead;
        Group.Alpha = Easing.Towards(Group.Alpha, Time.Now < shownUntil ? 1 : 0, Haste);
    }
}
