namespace Fairground.Rookmere;

/// <summary>Hears of everybody who comes. What slots will ask for beyond things has its place here. No game uses it yet.</summary>
public sealed class UnitSlotsSystem : SceneSystem
{
    protected override void Join() => UnitComponent.OnAddEvent += OnAddUnit;

    protected override void OnDisable()
    {
        base.OnDisable();
        UnitComponent.OnAddEvent -= OnAddUnit;
    }

    static void OnAddUnit(UnitComponent unit) { }
}
