/*
 * Checks who drowns: a unit set into the water, a player who wades at the edge of a town's basin,
 * and a driver whose car falls in. On the Street water is a trigger box with a WaterComponent. The
 * tests move somebody and read his lives some seconds later.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class WaterTests : IDisposable
{
    readonly Street street = new();

    public void Dispose() => street.Dispose();

    [Fact]
    public void Who_falls_into_the_water_drowns_by_himself()
    {
        street.Game.Add(
            new SceneObject("water", new(0, 0, 20)) { new WaterComponent(), new BoxCollider { IsTrigger = true, Size = new(10, 4, 10) } });
        // Null until a death is reported, so a match with the unit proves both that he died and
        // that the event names him as his own killer.
        UnitComponent? killer = null;
        UnitComponent.OnDeath.Add((_, by, _) => killer = by);
        var unit = street.Add("unit", default, Weapons.Knife);
        street.Game.Seconds(0.5);
        Assert.Equal(100, unit.Lives);
        unit.Transform.Position = new(0, 0, 20);
        street.Game.Seconds(0.6);
        Assert.Equal(unit, killer);
    }

    [Fact]
    public void At_the_edge_of_a_basin_one_wades_and_can_turn_back()
    {
        var basin = Towns.Saltwick.Blocks.First(block => block.Kind == BlockKind.Water).Middle;
        // Starts 4 units short of the basin's near edge, in a game of its own apart from the
        // Street.
        using var walk = new Walk(at: basin - new Vector3(0, 0, Town.BlockSize / 2 + 4), town: Towns.Saltwick.Scene);
        var me = walk.Me.Get<UnitComponent>()!;
        walk.Game.Hold(Key.W);
        walk.Game.Seconds(0.55);
        walk.Game.Release(Key.W);
        walk.Game.Seconds(1);
        Assert.Equal(100, me.Lives);
        Assert.Equal(-BlockBuilder.WadingDepth, me.Transform.Position.Y, 0.05f);
        // 0.6 seconds back undo the 0.55 forward; the 1.6 forward after that lead beyond where one
        // can wade.
        walk.Game.Hold(Key.S);
        walk.Game.Seconds(0.6);
        walk.Game.Release(Key.S);
        walk.Game.Seconds(0.3);
        Assert.Equal(0, me.Transform.Position.Y, 0.05f);
        walk.Game.Hold(Key.W);
        walk.Game.Seconds(1.6);
        Assert.True(me.Lives <= 0);
    }

    [Theory]
    [InlineData(-1.2f, false)]
    [InlineData(8, true)]
    public void Only_who_drives_into_the_water_drowns_and_not_who_drives_along_it(float place, bool drowns)
    {
        // The quay ends at x = 0 with its top at y = 0, and the water beyond reaches up to -0.4. A
        // car at -1.2 rests on the quay close to the edge, one at 8 drops in. The driver was put
        // at -30, far from the water, so it is through the car that he drowns.
        street.Game.Add(new SceneObject("quay", new(-20, -2, 0)) { new BoxCollider { Size = new(40, 4, 40) } });
        street.Game.Add(new SceneObject("bottom", new(20, -3.5f, 0)) { new BoxCollider { Size = new(40, 1, 40) } });
        street.Game.Add(new SceneObject("water", new(20, -1.9f, 0))
        {
            new WaterComponent(),
            new BoxCollider { IsTrigger = true, Size = new(40, 3, 40) },
        });
        var driver = street.Add("driver", new(-30, 0, 0), Weapons.Knife);
        var car = CityCar.Parked(0).Put(new(place, 0.2f, 0));
        car.Get<CarComponent>()!.Driver = driver;
        street.Game.Add(car);
        street.Game.Seconds(3);
        Assert.Equal(drowns, driver.Lives <= 0);
    }
}
