namespace Fairground.Rookmere;

/// <summary>
/// Hears who runs into whom, and does nothing about it on purpose: a car isn't taken by running into it. One gets in,
/// and that is up to <see cref="TopDownPController"/>.
/// </summary>
public sealed class UnitCaptureCarSystem : SceneSystem
{
    protected override void Join() => Hear(UnitComponent.OnCollide, OnUnitCollde);

    static void OnUnitCollde(UnitComponent unit, Contact contact) { }
}
