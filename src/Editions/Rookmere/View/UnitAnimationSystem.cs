namespace Fairground.Rookmere;

/// <summary>Shows every shot, throw and blow on who does it.</summary>
public sealed class UnitAnimationSystem : BehaviourBase
{
    protected override void OnEnable() => UnitComponent.OnShotDone.Add(OnUnitShotDone);

    protected override void OnDisable() => UnitComponent.OnShotDone.Remove(OnUnitShotDone);

    static void OnUnitShotDone(UnitComponent unit, UnitSlotComponent slot) => unit.PController?.AnimatorSystem.Shoot();
}
