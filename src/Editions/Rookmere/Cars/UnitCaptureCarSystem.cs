namespace Fairground.Rookmere;

/// <summary>Hears who runs into whom. A car isn't taken that way: one gets in.</summary>
public sealed class UnitCaptureCarSystem : SceneSystem
{
    protected override void Join() => Hear(UnitComponent.OnCollide, OnUnitCollde);

    static void OnUnitCollde(UnitComponent unit, Contact contact) { }
}
