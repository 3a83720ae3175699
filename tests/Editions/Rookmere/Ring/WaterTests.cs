namespace Fairground.Rookmere.Tests;

public sealed class WaterTests : IDisposable
{
    readonly Street street = new();

    public void Dispose() => street.Dispose();

    [Fact]
    public void Who_falls_into_the_water_drowns_by_himself()
    {
        street.Game.Add(new SceneObject("water", new(0, 0, 20)) { new WaterComponent(), new BoxCollider { IsTrigger = true, Size = new(10, 4, 10) } });
        UnitComponent? killer = null;
        UnitComponent.OnDeath.Add((_, by, _) => killer = by);
        var unit = street.Add("unit", default, Weapons.Knife);
        street.Game.Seconds(0.5);
        Assert.Equal(100, unit.Lives);
        unit.Transform.Position = new(0, 0, 20);
        street.Game.Seconds(0.6);
        Assert.Equal(unit, killer);
    }
}
